/*
 * Shows a player's head, name and tier wherever one is named. A `Contender` carries the data;
 * `ownContender` builds it for the player from the live models, and `ArenaPlayer` turns it into a
 * display by looking the tier up in the tables.
 */
import { ICON_TYPE } from '../../core/enums/Icons';
import { RoleData } from '../../core/model/RoleData';
import { LH } from '../../core/text/LH';
import { BaseItem } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { avatarOf, type PlayerInfo, playerName } from '../../ui/widget/cell/avatars';
import { HeadItem } from '../../ui/widget/cell/HeadItem';
import { UiText } from '../../uikit/UiText';
import { ArenaData } from './ArenaData';

/** A player as matches and reports name one. */
export interface Contender {
  readonly roleInfo?: PlayerInfo;
  /**
   * Names a tier only together with `rankOrder`; the table is searched for both.
   */
  readonly rank: number;
  readonly rankOrder: number;
}

export function ownContender(): Contender {
  const { rank, rankOrder } = ArenaData.Inst();
  return { roleInfo: RoleData.Inst().InfoRoleInfo, rank, rankOrder };
}

/** A player's head, name and tier. */
export class ArenaPlayer extends BaseItem {
  override readonly viewNode = nodes({ Head: HeadItem, Name: UiText, RankIcon: EGLoader, RankName: UiText });

  override SetData({ roleInfo, rank, rankOrder }: Contender): void {
    const { Head, Name, RankIcon, RankName } = this.viewNode;
    // An unknown pair yields the table's first tier, so `tier` is missing only when there are no
    // rows.
    const tier = ArenaData.Inst().GetRankCfg(rank, rankOrder);
    Head.SetData(avatarOf(roleInfo));
    UH.SetText(Name, playerName(roleInfo));
    UH.SetIcon(RankIcon, tier?.rank_icon, ICON_TYPE.ARENA_RANK_SAMLL);
    UH.SetText(RankName, tier && LH.GetLangCfgStrById(tier.rank_describe));
  }
}

export const PLAYER_EXTENSION = { ResName: 'Player', ExtendsClass: ArenaPlayer };
