/*
 * Works out how many more pieces each box gives at a level than at level 1, and shows them in
 * nested lists. showGains hands each row a box type and the level; the row subtracts the first
 * level's pieces and passes the differences to its own list, whose cells print them with a plus
 * sign.
 */
import type { ItemNum } from '../../../../config/row';
import { Item } from '../../../core/model/Item';
import { Language } from '../../../core/text/Language';
import { Format } from '../../../core/text/TextHelper';
import { UIEffectShow } from '../../../ui/effect/UIEffectShow';
import { BaseItem } from '../../../ui/list/BaseItem';
import { EGLoader } from '../../../ui/res/EGLoader';
import { UH } from '../../../ui/res/UIHelper';
import { nodes } from '../../../ui/view/nodes';
import { ItemCell } from '../../../ui/widget/cell/ItemCell';
import { UiList } from '../../../uikit/UiList';
import { UiObject } from '../../../uikit/UiObject';
import { UiText } from '../../../uikit/UiText';
import { ShopData } from '../ShopData';

/** A box at a level. */
interface BoxAt {
  readonly type: number;
  readonly level: number;
}

const TWINKLE = 1009000;

/** So many more pieces of one colour. */
class ShopBoxRewardViewAddItem extends BaseItem {
  override readonly viewNode = nodes({ Cell: ItemCell, Num: UiText, Light: UIEffectShow });

  override SetData(gain: ItemNum): void {
    this.viewNode.Cell.SetData(Item.Create(gain, { is_click: false }));
    UH.SetText(this.viewNode.Num, `+${gain.num}`);
    this.viewNode.Light.PlayEff(TWINKLE);
  }
}

/** What a box holds more than at the first level: of its own colour, and of the next better one. */
class ShopBoxRewardViewShowItem extends BaseItem {
  override readonly viewNode = nodes({ Bg: EGLoader, Icon: EGLoader, NoAddShow: UiObject, List: UiList });

  override SetData({ type, level }: BoxAt): void {
    const { Bg, Icon, NoAddShow, List } = this.viewNode;
    const data = ShopData.Inst();
    const first = data.GetBoxPieces(type, 1);
    // Pairs the two levels by position, so both lists must keep the same order. With 12 pieces now
    // and 5 at level 1 the gain is 7; a piece with no partner at level 1 counts in full.
    const gains = data.GetBoxPieces(type, level).map((now, at) => ({ ...now, num: now.num - (first[at]?.num ?? 0) }));
    // Where this box's gains start in the list: type 0 takes entries 0 and 1, types 1 and 2 both
    // take entries 1 and 2.
    const own = Math.min(type, 1);
    UH.SpriteName(Bg, 'ShopTreasureBox', `Di${type}`);
    UH.SpriteName(Icon, 'ShopTreasureBox', `XiangZi${type}`);
    NoAddShow.visible = level <= 1;
    // The first entry stays even at +0, so that a row above level 1 isn't blank; the second has to
    // have grown. At level 1 the list is emptied and the note takes its place.
    List.SetData(level <= 1 ? [] : gains.slice(own, own + 2).filter(({ num }, at) => at === 0 || num > 0));
  }
}

/**
 * The names must match the components exported by the UI package, as they tie each component to
 * its class.
 */
export const GAIN_CELLS = [
  { ResName: 'ShowItem', ExtendsClass: ShopBoxRewardViewShowItem },
  { ResName: 'AddItem', ExtendsClass: ShopBoxRewardViewAddItem },
];

/** Lists all boxes with what they have gained at a level. */
export function showGains({ LevelShow, List }: { LevelShow: UiText; List: UiList }, level: number): void {
  const boxes = ShopData.Inst().GetShopBoxRewardShowList();
  UH.SetText(LevelShow, Format(Language.Hero.lv, level));
  List.SetData(boxes.map(({ box_type }): BoxAt => ({ type: box_type, level })));
}
