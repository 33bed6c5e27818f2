/*
 * Sells the supply card, shows its effects in battles and lets the owner claim pieces once a hero
 * is picked. What depends on the card, such as the claim button and the time left, is drawn by
 * FlushInfo; the picked hero is drawn by FlushChoice. Each listens to its own field of the shared
 * data, so a pick made in the reward window redraws just the reward button. A claim goes out
 * through SevenDayHeroCtrl, and the view changes when the server's answer reaches the data.
 */
import { ICON_TYPE } from '../../../core/enums/Icons';
import { RechargeType } from '../../../core/enums/Orders';
import { Mod } from '../../../core/mod/Mod';
import { Views } from '../../../core/mod/Views';
import { HeroData } from '../../../core/model/HeroData';
import { Language } from '../../../core/text/Language';
import { Format } from '../../../core/text/TextHelper';
import { TimeFormatType } from '../../../core/util/TimeFormat';
import { UISpineShow } from '../../../ui/effect/UISpineShow';
import { BaseItem } from '../../../ui/list/BaseItem';
import { EGLoader } from '../../../ui/res/EGLoader';
import { ResPath } from '../../../ui/res/ResPath';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { TimeMeter } from '../../../ui/view/TimeMeter';
import { BoardData } from '../../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../../uikit/UiButton';
import { UiList } from '../../../uikit/UiList';
import { UiObject } from '../../../uikit/UiObject';
import { UiText } from '../../../uikit/UiText';
import { payButton } from '../../orders/payButton';
import { NO_CHOICE } from '../ChoiceData';
import { ChoiceButton } from '../ChoiceView';
import { SevenDayHeroCtrl } from './SevenDayHeroCtrl';
import { SevenDayHeroData } from './SevenDayHeroData';

/**
 * Counts from 1, as the names of the pictures do.
 */
type Perk = 1 | 2 | 3;

/** What the card does in battles: the speed, then two bonuses in per cent. */
class SevenDayHeroViewShowItem extends BaseItem {
  override readonly viewNode = nodes({
    Bg: EGLoader,
    IconBg: EGLoader,
    Icon: EGLoader,
    ArrowShow: UiObject,
    NumShow: UiText,
    DescShow: UiText,
  });

  /**
   * The index picks the pictures, the text and the form of the number: a value of 20 reads 20 with
   * an arrow for index 1, but +20% for index 2 or 3.
   */
  override SetData({ index, value }: { index: Perk; value: number }): void {
    const { Bg, IconBg, Icon, ArrowShow, NumShow, DescShow } = this.viewNode;
    UH.SpriteName(Bg, 'SevenDayHero', `bg${index}`);
    UH.SpriteName(IconBg, 'SevenDayHero', `bgi${index}`);
    UH.SpriteName(Icon, 'SevenDayHero', `icon${index}`);
    ArrowShow.visible = index === 1;
    UH.SetText(NumShow, index === 1 ? value : `+${value}%`);
    UH.SetText(DescShow, Format(Language.SevenDayHero.DescShow[index], value));
  }
}

/** Sells the supply card, and hands out its daily pieces. A second card adds its days to those that are left. */
@BaseView.registView
export class SevenDayHeroView extends BaseView {
  override readonly viewRegcfg = popup('SevenDayHero');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    Figure: UISpineShow,
    GpTime: UiObject,
    timer: TimeMeter,
    CoinNum: UiText,
    ShowList: UiList,
    BtnReward: ChoiceButton,
    HeadShowList: EGLoader,
    GpNotActive: UiObject,
    BtnGet: UiButton,
    BtnBuy: UiButton,
  });
  override readonly extendsCfg = [
    { ResName: 'ItemShow', ExtendsClass: SevenDayHeroViewShowItem },
    { ResName: 'ButtonReward', ExtendsClass: ChoiceButton },
  ];
  private readonly data = SevenDayHeroData.Inst();

  override InitData(): void {
    const { Board, BtnReward, BtnGet } = this.viewNode;
    Board.SetData(new BoardData(this));
    BtnReward.onClick(() => this.choose());
    BtnGet.onClick(() => this.claim());
    // The pick is kept in shared data, so without this reset a hero chosen in an earlier visit
    // would still be set.
    this.data.SelSeq = NO_CHOICE;
    this.AddSmartDataCare(this.data.FlushData, () => this.FlushInfo(), 'FlushInfo');
    this.AddSmartDataCare(this.data.FlushData, () => this.FlushChoice(), 'SelSeq');
  }

  override InitUI(): void {
    const { Figure, CoinNum, ShowList, BtnBuy } = this.viewNode;
    const { data } = this;
    // The order is fixed: the place in this array decides which pictures and description each
    // value gets.
    const perks = [
      data.CfgSupplyCardSupplyCardSpeed(),
      data.CfgSupplyCardSupplyCardAttack(),
      data.CfgSupplyCardSupplyCardAttackSpeed(),
    ];
    const price = data.CfgSupplyCardSupplyCardPayPrice();
    Figure.LoadSpine(ResPath.Spine('qiri/qiri'));
    UH.SetText(CoinNum, data.CfgSupplyCardSupplyCardPayPayItemNum());
    // Places start at 0 but perks at 1, so the speed becomes index 1 and the two bonuses 2 and 3.
    ShowList.SetData(perks.map((value, at) => ({ index: at + 1, value })));
    const sale = { type: RechargeType.BUY_TYPE_SEVEN_DAY_HERO, seq: 0, price, name: 12 };
    // No check and no graying are passed, so the card can be bought again while one is still
    // running.
    payButton(BtnBuy, `${Mod.SevenDayHero.View}-1`, sale);
    this.FlushInfo();
    this.FlushChoice();
  }

  /**
   * Draws all that hangs on the card itself. It runs on opening, on each message and when the
   * countdown ends.
   */
  private FlushInfo(): void {
    const { BtnGet, GpNotActive, HeadShowList, GpTime, timer } = this.viewNode;
    const { IsBuy, InfoFetchRewardTimes, InfoHeroId, InfoExpiryTime } = this.data;
    // InfoHeroId is the id of a piece in spite of its name, so it has to be turned into the hero's
    // id before a picture can be loaded.
    const heroId = HeroData.Inst().GetDebrisHeroId(InfoHeroId);
    BtnGet.visible = IsBuy;
    // Gray after today's claim; claim() tests the same count and answers a tap with a tip.
    BtnGet.grayed = InfoFetchRewardTimes > 0;
    GpNotActive.visible = !IsBuy;
    // Hidden until a first claim has been made, as there is no hero to show before it.
    HeadShowList.visible = IsBuy && heroId > 0;
    if (heroId > 0) UH.SetIcon(HeadShowList, heroId, ICON_TYPE.HEROSMALL);
    const { TimeLimit2 } = Language.UiTimeMeter;
    // IsBuy changes with the clock and not by a message, so the callback is needed to swap the
    // claim button for the label when the card runs out.
    GpTime.visible = timer.Until(InfoExpiryTime, TimeFormatType.TYPE_TIME_7, TimeLimit2, () => this.FlushInfo());
  }

  /**
   * With nothing picked no row is found, and the button is given an undefined choice.
   */
  private FlushChoice(): void {
    this.viewNode.BtnReward.SetData({ choice: this.data.GetRewardShowInfoBySeq(this.data.SelSeq) });
  }

  /**
   * Heroes can be picked only while the card runs; others are told to buy it first.
   */
  private choose(): void {
    if (this.data.IsBuy) Views.Inst().OpenView('SevenDayHeroRewardView');
    else Views.Inst().Center(Language.SevenDayHero.BuyTips);
  }

  /**
   * Does not test IsBuy, because FlushInfo hides the button without a card. The claimed check
   * comes first, so a player who is done for today is not asked to pick a hero.
   */
  private claim(): void {
    const { InfoFetchRewardTimes, SelSeq } = this.data;
    // The pick is sent as the seq of its table row, not as a hero's id.
    if (InfoFetchRewardTimes > 0) Views.Inst().Center(Language.SevenDayHero.FetchTips);
    else if (SelSeq === NO_CHOICE) Views.Inst().Center(Language.SevenDayHero.FetchSelTips);
    else SevenDayHeroCtrl.Inst().SendSevenDayHeroReqFetch(SelSeq);
  }
}
