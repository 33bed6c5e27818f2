/*
 * Shows the main screen of the draw and starts draws from it. `InitPanelData` binds the buttons,
 * and `FlushShow` reads the data and passes it on: a piece id to each `DrawUp`, the count of draws
 * to the text and the bar, a cost to each draw button. A draw itself goes through `askToDraw`, so
 * nothing here sends a request or changes the data.
 */
import { ICON_TYPE } from '../../core/enums/Icons';
import { ItemColor } from '../../core/enums/Items';
import { Views } from '../../core/mod/Views';
import { isHeld } from '../../core/model/BagData';
import type { CfgItem } from '../../core/model/CfgItem';
import { HeroData } from '../../core/model/HeroData';
import { HeroDataModel } from '../../core/model/HeroDataModel';
import { heroName, type HeroRow } from '../../core/model/heroRows';
import { Language, textOf } from '../../core/text/Language';
import { LH } from '../../core/text/LH';
import { Format } from '../../core/text/TextHelper';
import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { BaseItemGB } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { TimeMeter } from '../../ui/view/TimeMeter';
import { showRace } from '../../ui/widget/cell/heroLook';
import { UiButton } from '../../uikit/UiButton';
import { UiProgressBar } from '../../uikit/UiProgressBar';
import { UiText } from '../../uikit/UiText';
import { askToDraw } from './askToDraw';
import { DrawButton } from './DrawButton';
import { DrawCardPanel } from './DrawCardPanel';

const EPIC = 0xff9ef7;
const LESSER = 0x53fffd;

/** A featured hero. A tap shows it fully grown. */
class DrawUp extends BaseItemGB {
  override readonly viewNode = nodes({
    Bg: EGLoader,
    Icon: EGLoader,
    RaceIcon: EGLoader,
    Name: UiText,
    Quality: UiText,
  });
  /**
   * The row shown at present, kept for the tap; undefined when the piece id belongs to no hero.
   */
  private hero: HeroRow | undefined;

  override onConstruct(): void {
    super.onConstruct();
    this.onClick(() => {
      // Read at the tap and not at construction, because `SetData` may have given this cell
      // another hero since.
      const { hero } = this;
      if (hero) Views.Inst().OpenView('HeroInfoView', new HeroDataModel(hero.hero_id, hero.level_max, true));
    });
  }

  override SetData(pieceId: number): void {
    // Stored before the check, so that a cell whose piece has no hero also forgets the former one
    // and its tap opens nothing.
    const hero = (this.hero = HeroData.Inst().GetDebrisHeroCfg(pieceId));
    if (!hero) return;
    const { Bg, Icon, RaceIcon, Name, Quality } = this.viewNode;
    const color: number = hero.hero_color;
    UH.SetIcon(Bg, `bg_${hero.hero_id}`, ICON_TYPE.DrawCard);
    UH.SetIcon(Icon, `icon_${hero.hero_id}`, ICON_TYPE.DrawCard);
    showRace(RaceIcon, hero.hero_race);
    UH.SetText(Name, heroName(hero));
    // The words come from the hero's colour; the tint knows just two cases, one for purple and one
    // for all other colours.
    UH.SetText(
      Quality,
      textOf(Language.Hero.quality, color) + Language.DrawCard.hero,
      color === ItemColor.Purple ? EPIC : LESSER,
    );
  }
}

/** The two featured heroes, the way to the guarantee, and the buttons that draw. */
export class DrawCardViewMainPanel extends DrawCardPanel {
  override readonly viewNode = nodes({
    Title: UiText,
    timer: TimeMeter,
    Light: UIEffectShow,
    DrawUp1: DrawUp,
    DrawUp2: DrawUp,
    BtnChance: UiButton,
    DrawCount: UiText,
    Progress: UiProgressBar,
    BtnOne: DrawButton,
    BtnTen: DrawButton,
  });
  override readonly extendsCfg = [
    { ResName: 'DrawUp', ExtendsClass: DrawUp },
    { ResName: 'ButtonOne', ExtendsClass: DrawButton },
    { ResName: 'ButtonTen', ExtendsClass: DrawButton },
  ];

  override InitPanelData(): void {
    const { Light, BtnChance, BtnOne, BtnTen } = this.viewNode;
    Light.PlayEff(1208042);
    BtnChance.onClick(() => Views.Inst().OpenView('DrawCardChanceView'));
    BtnOne.onClick(() => askToDraw(1));
    BtnTen.onClick(() => askToDraw(10));
  }

  protected FlushShow(): void {
    const { Title, DrawUp1, DrawUp2, DrawCount, Progress, BtnOne, BtnTen } = this.viewNode;
    const { data } = this;
    // The list may hold fewer than two rows; a missing one becomes piece id 0 below.
    const [first, second] = data.GetJackpotUpCfg(1);
    const most = data.GetOtherCfg()?.guarantees_min_num ?? 0;
    UH.SetText(Title, LH.GetLangCfgStrById(data.GetTimeStamp()?.activity_name ?? ''));
    DrawUp1.SetData(first?.itme_id ?? 0);
    DrawUp2.SetData(second?.itme_id ?? 0);
    // The text counts down while the bar fills up: with a guarantee at 50 and 12 draws made, the
    // text gets 38 and 50, and the bar stands at 12 of 50.
    UH.SetText(DrawCount, Format(Language.DrawCard.DrawCount, most - data.DrawCount, most));
    Progress.max = most;
    Progress.value = data.DrawCount;
    showCost(BtnOne, data.GetCost(1));
    showCost(BtnTen, data.GetCost(10));
  }
}

/** With a red dot when the tickets are enough. */
function showCost(button: DrawButton, cost: CfgItem): void {
  button.SetData(cost);
  // The dot takes a number, so enough tickets give 1 and too few give 0.
  button.viewNode.RedPoint.SetNum(Number(isHeld(cost)));
}
