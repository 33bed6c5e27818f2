import type { Fields, PB_RoleInfo } from '#proto';
import { ICON_TYPE } from '../../core/enums/Icons';
import { RoleData } from '../../core/model/RoleData';
import { DataHelper } from '../../core/text/DataHelper';
import { LH } from '../../core/text/LH';
import { BaseItem } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { AvatarData } from '../../ui/widget/cell/avatars';
import { HeadItem } from '../../ui/widget/cell/HeadItem';
import { UiText } from '../../uikit/UiText';
import { ArenaData } from './ArenaData';

type RoleInfo = Fields<PB_RoleInfo> | null | undefined;

/** A player as matches and reports name one. */
export interface Contender {
  readonly roleInfo?: RoleInfo;
  readonly rank: number;
  readonly rankOrder: number;
}

export const nameOf = (info: RoleInfo): string => (info?.name ? DataHelper.BytesToString(info.name) : '');

export function ownContender(): Contender {
  const { rank, rankOrder } = ArenaData.Inst();
  return { roleInfo: RoleData.Inst().InfoRoleInfo, rank, rankOrder };
}

/** A player's head, name and tier. */
export class ArenaPlayer extends BaseItem {
  override readonly viewNode = nodes({ Head: HeadItem, Name: UiText, RankIcon: EGLoader, RankName: UiText });

  override SetData({ roleInfo, rank, rankOrder }: Contender): void {
    const { Head, Name, RankIcon, RankName } = this.viewNode;
    const tier = ArenaData.Inst().GetRankCfg(rank, rankOrder);
    const { headPicId, level, headChar, headFrame } = roleInfo ?? {};
    Head.SetData(new AvatarData(headPicId ?? 0, level ?? 0, headChar ?? '', headFrame ?? 0));
    UH.SetText(Name, nameOf(roleInfo));
    UH.SetIcon(RankIcon, tier?.rank_icon, ICON_TYPE.ARENA_RANK_SAMLL);
    UH.SetText(RankName, tier && LH.GetLangCfgStrById(tier.rank_describe));
  }
}

export const PLAYER_EXTENSION = { ResName: 'Player', ExtendsClass: ArenaPlayer };
