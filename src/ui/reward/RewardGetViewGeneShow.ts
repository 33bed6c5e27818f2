import { ICON_TYPE } from '../../core/enums/Icons';
import { HeroData } from '../../core/model/HeroData';
import { ItemData } from '../../core/model/ItemData';
import { Language } from '../../core/text/Language';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { EGLoader } from '../res/EGLoader';
import { UH } from '../res/UIHelper';
import { nodes } from '../view/nodes';
import { PopItem } from './PopItem';

/** A gene that was won: the newest ones stand at the end of the bag. */
export class RewardGetViewGeneShow extends PopItem {
  override readonly viewNode = nodes({
    GpShow: UiObject,
    Icon: EGLoader,
    AttrIcon: EGLoader,
    Bg: EGLoader,
    Lv: UiText,
    AttrNum1: UiText,
    AttrNum2: UiText,
  });

  override SetData(card: number): void {
    super.SetData(card);
    const heroes = HeroData.Inst();
    const gene = heroes.GetGeneInfoIndex(heroes.GetGeneNum() - card - 1);
    const item = gene && ItemData.GetConfig(gene.geneId);
    if (!item) return;
    const { Icon, AttrIcon, Bg, Lv, AttrNum1, AttrNum2 } = this.viewNode;
    UH.SetText(Lv, `Lv.${item.item_level ?? 0}`);
    UH.SpriteName(Bg, 'CommonAtlas', `TuBiaoDi${item.color ?? 0}`);
    const hero = heroes.GetGeneCfg(gene.geneId)?.hero_id;
    if (hero) UH.SetIcon(AttrIcon, hero, ICON_TYPE.HEROSMALL);
    else UH.SpriteName(AttrIcon, 'CommonAtlas', 'HeroAttr1');
    UH.SetIcon(Icon, item.icon_id, ICON_TYPE.ITEM);
    const rolled = String(item.fixed_att ?? '').split('|')[gene.randAttr - 1];
    UH.SetText(AttrNum1, attribute(item.unfixed_type ?? 0, item.unfixed_att ?? 0));
    UH.SetText(AttrNum2, attribute(gene.randAttr, Number(rolled) || 0));
  }
}

/** Attack is an amount, everything else hundredths of a percent. */
function attribute(type: number, value: number): string {
  const names: Readonly<Record<number, string>> = Language.Hero.fixedType;
  return `${names[type] ?? ''}：${type === 1 ? value : `${value / 100}%`}`;
}
