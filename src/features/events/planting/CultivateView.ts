/*
 * Builds the planting window and two of its three tabs, the quests and the shop; the board tab
 * comes from its own module. Each panel sets its currencies and text once, then redraws its list
 * whenever `FlushInfo` flips. Rows call the controller with a chain or a `seq`, and the server's
 * next info brings the new state back. The window itself only keeps the title, the picture and the
 * time left.
 */
import { ACTIVITY_TYPE } from '../../../core/enums/Activity';
import { Language } from '../../../core/text/Language';
import { LH } from '../../../core/text/LH';
import { TimeFormatType } from '../../../core/util/TimeFormat';
import { UISpineShow } from '../../../ui/effect/UISpineShow';
import { BasePanel } from '../../../ui/list/BasePanel';
import { type Exchange, ExchangeItem } from '../../../ui/quest/Exchange';
import type { Quest } from '../../../ui/quest/Quest';
import { QuestItem, showQuests } from '../../../ui/quest/QuestItem';
import { ResPath } from '../../../ui/res/ResPath';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { CommonBoard1 } from '../../../ui/widget/board/CommonBoard1';
import { CurrencyShow } from '../../../ui/widget/currency/CurrencyShow';
import { UiList } from '../../../uikit/UiList';
import { UiText } from '../../../uikit/UiText';
import { ActivityData } from '../../activity/ActivityData';
import { showTimeLeft, TIME_NODES } from '../screen';
import { CultivateCtrl } from './CultivateCtrl';
import { CultivateData } from './CultivateData';
import { CultivateViewMainPanel } from './CultivateViewMainPanel';

/** A chain's step: its bar makes way for the button once it is done. */
class TaskCell extends QuestItem {
  /**
   * Runs after the base class has filled the row, because it overrides what that shows. At 3 of 5
   * the bar is visible and the button hidden; at 5 of 5 it is the other way round.
   */
  protected override show(quest: Quest): void {
    super.show(quest);
    const isDone = quest.value >= quest.target;
    this.showBar(!isDone);
    this.viewNode.BtnGet.visible = isDone;
  }
}

/** A good that is sold out keeps its button, in grey; the server says why it brings nothing. */
class ExchangeCell extends ExchangeItem {
  /**
   * The base class goes first, and its choice between button and sold-out mark is then replaced.
   */
  override SetData(exchange: Exchange): void {
    super.SetData(exchange);
    const { BtnBuy, Geted } = this.viewNode;
    Geted.visible = false;
    BtnBuy.visible = true;
    // Grey is only a look here: the button is not disabled, so a tap can still reach the server.
    BtnBuy.grayed = exchange.left <= 0;
  }
}

class CultivateViewTaskPanel extends BasePanel {
  override readonly viewNode = nodes({
    ItemNum1: CurrencyShow,
    ItemNum2: CurrencyShow,
    Desc: UiText,
    ShowList: UiList,
  });
  /**
   * The name must equal the row's name in the layout, or the list would not use this class.
   */
  override readonly extendsCfg = [{ ResName: 'TaskCell', ExtendsClass: TaskCell }];

  override InitPanelData(): void {
    // The defaults cover a table that is not loaded: ids of 0 and an empty text key.
    const { cultivate_item_id = 0, shop_item_id = 0, mis_des = '' } = CultivateData.Inst().GetOther() ?? {};
    this.viewNode.ItemNum1.SetCurrency(cultivate_item_id, true);
    this.viewNode.ItemNum2.SetCurrency(shop_item_id, true);
    UH.SetText(this.viewNode.Desc, LH.GetLangCfgStrById(mis_des));
    this.AddSmartDataCare(CultivateData.Inst().FlushData, () => this.InitPanel(), 'FlushInfo');
  }

  override InitPanel(): void {
    // There is one row per chain, so `mission_type` serves as the quest's `seq`, and the claim
    // callback receives the chain, not the step. A finished chain is already left out of the list,
    // which is why `isFetch` can be false for every row.
    const quests = CultivateData.Inst()
      .GetTaskListCfg()
      .map(({ row, value, target }): Quest => ({
        seq: row.mission_type,
        word: row.describe,
        value,
        target,
        isFetch: false,
        rewards: row.item,
      }));
    // A claim names only the chain; which step it pays for is left to the server.
    showQuests(this.viewNode.ShowList, quests, (chain) => CultivateCtrl.Inst().SendFetchTaskReward(chain));
  }
}

class CultivateViewExchangePanel extends BasePanel {
  override readonly viewNode = nodes({ ItemNum: CurrencyShow, Desc: UiText, ShowList: UiList });
  /**
   * Swaps in the subclass that keeps the button of sold-out goods in view.
   */
  override readonly extendsCfg = [{ ResName: 'ExchangeCell', ExtendsClass: ExchangeCell }];

  override InitPanelData(): void {
    const { shop_item_id = 0, reward_des = '' } = CultivateData.Inst().GetOther() ?? {};
    this.viewNode.ItemNum.SetCurrency(shop_item_id, true);
    UH.SetText(this.viewNode.Desc, LH.GetLangCfgStrById(reward_des));
    this.AddSmartDataCare(CultivateData.Inst().FlushData, () => this.InitPanel(), 'FlushInfo');
  }

  override InitPanel(): void {
    // Purchases are indexed by the good's `seq`, and a missing entry counts as none: a limit of 3
    // with 1 bought leaves 2.
    const { shopBuyCount } = CultivateData.Inst().Info;
    const entries = CultivateData.Inst()
      .GetShopList()
      .map(({ seq, buy_num, money_item, reward_item }): Exchange => ({
        goods: reward_item[0],
        price: money_item[0],
        left: buy_num - (shopBuyCount[seq] ?? 0),
        leftText: Language.Cultivate.TimesShow,
        // Sends a single piece, the default count, without checking the price or the limit first.
        buy: () => CultivateCtrl.Inst().SendShopItem(seq),
      }));
    this.viewNode.ShowList.SetData(entries);
  }
}

@BaseView.registView
export class CultivateView extends BaseView {
  override readonly viewRegcfg = popup('Cultivate');
  override readonly viewNode = nodes({ Board: CommonBoard1, SpineShow: UISpineShow, ...TIME_NODES });
  /**
   * Titles are matched by position, so the order of the tabs must follow that of
   * `Language.Cultivate.title`. A tab without a title gets an empty one.
   */
  override readonly boardCfg = {
    TabberCfg: [
      { panel: CultivateViewTaskPanel, viewName: 'CultivateViewTaskPanel' },
      { panel: CultivateViewMainPanel, viewName: 'CultivateViewMainPanel' },
      { panel: CultivateViewExchangePanel, viewName: 'CultivateViewExchangePanel' },
    ].map((tab, at) => ({ ...tab, titleName: Language.Cultivate.title[at] ?? '' })),
  };

  override InitData(): void {
    this.viewNode.Board.setName(LH.GetLangCfgStrById(CultivateData.Inst().GetOther()?.act_tittle ?? ''));
    this.viewNode.SpineShow.LoadSpine(ResPath.Spine('gengzhongri/gengzhongri_top'));
    // The time left is worked out again with each new info, while the title and the picture are
    // set only once.
    this.AddSmartDataCare(CultivateData.Inst().FlushData, () => this.InitUI(), 'FlushInfo');
  }

  override InitUI(): void {
    const end = ActivityData.Inst().GetEndStampTime(ACTIVITY_TYPE.Cultivate);
    // The label is empty and the format differs from the default, as the layout gives the time
    // just 176 of width.
    showTimeLeft(this.viewNode, end, '', TimeFormatType.TYPE_TIME_7);
  }
}
