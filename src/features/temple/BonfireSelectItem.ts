/*
 * Fills a relic's card from its id: LoseTempleData gives the configuration, whose colour picks the
 * frame and whose text ids give the name and effect.
 */
import { ICON_TYPE } from '../../core/enums/Icons';
import { LH } from '../../core/text/LH';
import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { BaseItemGB } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { nodes, optional } from '../../ui/view/nodes';
import { UiText } from '../../uikit/UiText';
import { LoseTempleData } from './LoseTempleData';

/** A relic's card, in the box and among those that are owned. */
export class BonfireSelectItem extends BaseItemGB {
  override readonly viewNode = nodes({
    Frame: EGLoader,
    Icon: EGLoader,
    Name: UiText,
    UIEffectShow: optional(UIEffectShow),
  });

  override SetData(id: number): void {
    super.SetData(id);
    const relic = LoseTempleData.Inst().GetRemainsCfg(id);
    // An id without a configuration leaves the card's pictures and texts as they were.
    if (!relic) return;
    const { Frame, Icon, Name, UIEffectShow } = this.viewNode;
    UH.SetIcon(Icon, id, ICON_TYPE.REMAINS);
    UH.SpriteName(Frame, 'LoseTempleRemains', `XuanZeKuang${relic.color}`);
    UH.SetText(Name, LH.GetLangCfgStrById(relic.remains_name));
    // The effect text goes to the card's own title, apart from the Name node.
    UH.SetText(this, LH.GetLangCfgStrById(relic.remains_effect));
    // The effect node is optional, so a card laid out without one skips this.
    UIEffectShow?.PlayEff(1208077);
  }
}
