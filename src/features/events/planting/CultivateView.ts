import { Cfg } from '../../../core/config/Cfg';
import { ACTIVITY_TYPE } from '../../../core/enums/Activity';
import { Language } from '../../../core/text/Language';
import { LH } from '../../../core/text/LH';
import { TimeFormatType } from '../../../core/util/TimeFormat';
import { UISpineShow } from '../../../ui/effect/UISpineShow';
import { BasePanel } from '../../../ui/list/BasePanel';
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
import { type Exchange, EXCHANGE_CLASS } from '../Exchange';
import { QUEST_CLASS, showQuests } from '../QuestItem';
import { showTimeLeft, TIME_NODES } from '../screen';
import { CultivateCtrl } from './CultivateCtrl';
import { CultivateData } from './CultivateData';
import { CultivateViewMainPanel } from './CultivateViewMainPanel';

class CultivateViewTaskPanel extends BasePanel {
  override readonly viewNode = nodes({
    ItemNum1: CurrencyShow,
    ItemNum2: CurrencyShow,
    Desc: UiText,
    ShowList: UiList,
  });
  override readonly extendsCfg = [QUEST_CLASS];

  override InitPanelData(): void {
    const { cultivate_item_id = 0, shop_item_id = 0, mis_des = '' } = CultivateData.Inst().GetOther() ?? {};
    this.viewNode.ItemNum1.SetCurrency(cultivate_item_id, true);
    this.viewNode.ItemNum2.SetCurrency(shop_item_id, true);
    UH.SetText(this.viewNode.Desc, LH.GetLangCfgStrById(mis_des));
    this.AddSmartDataCare(CultivateData.Inst().FlushData, () => this.InitPanel(), 'FlushInfo');
  }

  override InitPanel(): void {
    const claim = (chain: number): void => CultivateCtrl.Inst().SendFetchTaskReward(chain);
    showQuests(this.viewNode.ShowList, CultivateData.Inst().GetTaskListCfg(), claim);
  }
}

class CultivateViewExchangePanel extends BasePanel {
  override readonly viewNode = nodes({ ItemNum: CurrencyShow, Desc: UiText, ShowList: UiList });
  override readonly extendsCfg = [EXCHANGE_CLASS];

  override InitPanelData(): void {
    const { shop_item_id = 0, reward_des = '' } = CultivateData.Inst().GetOther() ?? {};
    this.viewNode.ItemNum.SetCurrency(shop_item_id, true);
    UH.SetText(this.viewNode.Desc, LH.GetLangCfgStrById(reward_des));
    this.AddSmartDataCare(CultivateData.Inst().FlushData, () => this.InitPanel(), 'FlushInfo');
  }

  override InitPanel(): void {
    const { shopBuyCount } = CultivateData.Inst().Info;
    const entries = Cfg.CfgCultivate?.shop.map(({ seq, buy_num, money_item, reward_item }): Exchange => ({
      goods: reward_item[0],
      price: money_item[0],
      left: buy_num - (shopBuyCount[seq] ?? 0),
      leftText: Language.Cultivate.TimesShow,
      buy: () => CultivateCtrl.Inst().SendShopItem(seq),
    }));
    this.viewNode.ShowList.SetData(entries ?? []);
  }
}

@BaseView.registView
export class CultivateView extends BaseView {
  override readonly viewRegcfg = popup('Cultivate');
  override readonly viewNode = nodes({ Board: CommonBoard1, SpineShow: UISpineShow, ...TIME_NODES });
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
    this.AddSmartDataCare(CultivateData.Inst().FlushData, () => this.InitUI(), 'FlushInfo');
  }

  override InitUI(): void {
    const end = ActivityData.Inst().GetEndStampTime(ACTIVITY_TYPE.Cultivate);
    showTimeLeft(this.viewNode, end, '', TimeFormatType.TYPE_TIME_7);
  }
}
