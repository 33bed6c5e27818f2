/*
 * Draws the entries of the ranking window and its switch buttons. RankView passes each row a
 * RankEntry; SetData keeps its player for a later tap and fills in head, name, place and value.
 * Arena values are first turned into a rank with its own icon and description, while other
 * rankings show the bare number beside a picture chosen by type.
 */
import { ICON_TYPE } from '../../core/enums/Icons';
import { RANK_TYPE } from '../../core/enums/Rank';
import { Language } from '../../core/text/Language';
import { LH } from '../../core/text/LH';
import { ArenaData } from '../../modes/arena/ArenaData';
import { BaseItem, BaseItemGB } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { nodes, optional } from '../../ui/view/nodes';
import { HeadItem } from '../../ui/widget/cell/HeadItem';
import { UiText } from '../../uikit/UiText';
import { showPlayer, showTeam } from '../levelInfo/players';
import type { RankRow } from './RankData';

export interface RankEntry {
  readonly type: RANK_TYPE;
  /** 0: not ranked. */
  readonly place: number;
  readonly row: RankRow;
}

/** A player on the podium. */
export class RankViewRankItemT extends BaseItem {
  override readonly viewNode = nodes({
    Head: HeadItem,
    Name: UiText,
    Icon: EGLoader,
    Value: UiText,
    Place: optional(UiText),
  });
  private row: RankRow | undefined;

  /** Without an entry it is hidden. */
  override SetData(entry: RankEntry | undefined): void {
    super.SetData(entry);
    // Stored before the early return, so an item that loses its entry also forgets the player it
    // showed before.
    this.row = entry?.row;
    this.visible = entry !== undefined;
    if (!entry) return;
    const { Head, Name, Icon, Value, Place } = this.viewNode;
    const { type, place, row } = entry;
    showPlayer(Head, Name, row.roleInfo);
    // Place 0 is falsy and gives the text for an unranked player; 4 stays 4.
    UH.SetText(Place, place || Language.Rank.NoRank);
    const rank = type === RANK_TYPE.Arena ? arenaRank(row.rankLevel) : undefined;
    // An arena value for which no rank is found takes the other branch too and shows its raw
    // number.
    if (rank) UH.SetIcon(Icon, rank.rank_icon, ICON_TYPE.ARENA_RANK_SAMLL);
    else UH.SpriteName(Icon, 'Rank', `TuBiao${type}`);
    UH.SetText(Value, rank ? LH.GetLangCfgStrById(rank.rank_describe) : row.rankLevel);
  }

  showTeam(): void {
    // A row may come without a player, and a tap on it then does nothing.
    if (this.row?.roleInfo) showTeam(this, this.row.roleInfo);
  }
}

/** A player further down, or the player's own row: the same with the place in figures. */
export class RankViewRankItem extends RankViewRankItemT {}

/** Switches to another ranking. */
export class RankViewButtonMod extends BaseItemGB {
  override SetData(mod: { readonly icon: string; readonly name: string }): void {
    super.SetData(mod);
    UH.SpriteName(this, 'Rank', mod.icon);
    this.text = mod.name;
  }
}

/**
 * 305 is split into 3 and 5. As a const below the classes it can only be called once the module
 * has loaded, which holds for SetData.
 */
const arenaRank = (value: number) => ArenaData.Inst().GetRankCfg(Math.floor(value / 100), value % 100);
