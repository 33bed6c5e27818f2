/*
 * Fills the neighbour window and starts visits from it. Opening subscribes to FlushNeighbourInfo
 * and asks the server; the answer comes back through TerritoryData as one list of numbers and
 * roles. The kind of each entry chooses its component, and the class tied to that component draws
 * it. A cooldown in server time holds back the request for other neighbours, and FlushTime brings
 * the button and the clock in line with it.
 */
import { PB_SCTerritoryNeighbourRole } from '#proto';
import { Views } from '../../core/mod/Views';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { TimeCtrl } from '../../core/time/TimeCtrl';
import { TimeFormatType } from '../../core/util/TimeFormat';
import { GuideCtrl } from '../../ui/guide/GuideCtrl';
import { BaseItem } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { TimeMeter } from '../../ui/view/TimeMeter';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { playerName } from '../../ui/widget/cell/avatars';
import { HeadItem } from '../../ui/widget/cell/HeadItem';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiText } from '../../uikit/UiText';
import { showHead, showResource } from './shown';
import { NeighborType } from './TerritoryConfig';
import { TerritoryCtrl } from './TerritoryCtrl';
import { TerritoryData } from './TerritoryData';

class TerritoryNeighbourViewTitleItem extends BaseItem {
  override readonly viewNode = nodes({ TitleShow: UiText });

  override SetData(type: NeighborType.neighbour | NeighborType.enemy): void {
    super.SetData(type);
    // The two title types are 0 and 1, so the type itself is the index of its text.
    UH.SetText(this.viewNode.TitleShow, Language.Territory.Neighbour.TitleShow[type]);
  }
}

class TerritoryNeighbourViewEmptyItem extends BaseItem {
  override readonly viewNode = nodes({ EmptyShow: UiText });

  override SetData(type: NeighborType): void {
    super.SetData(type);
    // Shifts the negative types to an index from 0: empty_nei gives -2 + 2 = 0 and empty_en gives
    // -1 + 2 = 1.
    UH.SetText(this.viewNode.EmptyShow, Language.Territory.Neighbour.EmptyShow[type - NeighborType.empty_nei]);
  }
}

class TerritoryNeighbourViewResItem extends BaseItem {
  override readonly viewNode = nodes({ IconSp: EGLoader, LevelShow: UiText });

  override SetData(seq: number): void {
    super.SetData(seq);
    // The neighbour message names resources by the seq of their row, not by item id, hence this
    // lookup.
    showResource(this.viewNode.IconSp, this.viewNode.LevelShow, TerritoryData.Inst().GetItemInfoBySeq(seq));
  }
}

/** A neighbour, and what lies in the territory. */
class TerritoryNeighbourViewShowItem extends BaseItem {
  override readonly viewNode = nodes({ NameShow: UiText, HeadShow: HeadItem, ShowList: UiList, BtnGo: UiButton });
  /**
   * Renewed by SetData. The click handler is attached once, in onConstruct, and reads this field
   * at the click, so it follows the neighbour shown at that moment.
   */
  private roleId = 0;

  override onConstruct(): void {
    super.onConstruct();
    this.viewNode.BtnGo.onClick(() => {
      TerritoryCtrl.Inst().SendTerritoryReqInfo(this.roleId);
      Views.Inst().CloseView('TerritoryNeighbourView');
    });
  }

  override SetData(neighbour: PB_SCTerritoryNeighbourRole): void {
    super.SetData(neighbour);
    const { NameShow, HeadShow, ShowList, BtnGo } = this.viewNode;
    // Without role info the id is 0, for which SendTerritoryReqInfo asks for the player's own
    // territory.
    this.roleId = neighbour.roleInfo?.roleId ?? 0;
    UH.SetText(NameShow, Format(Language.Territory.Neighbour.NameShow, playerName(neighbour.roleInfo)));
    showHead(HeadShow, neighbour.roleInfo);
    ShowList.SetData(neighbour.itemSeq);
    // The guide knows the button by its place in the whole list, titles included, so the first
    // neighbour is 1 and not 0. The search goes by identity: an entry that is not from the current
    // message would give -1.
    const place = TerritoryData.Inst().GetNeighbourShowList().indexOf(neighbour);
    GuideCtrl.Inst().AddGuideUi(`TerritoryNeighbourViewBtnGo${place}`, BtnGo);
  }
}

/** Whom the player can visit: the neighbours, and those who have robbed the player. */
@BaseView.registView
export class TerritoryNeighbourView extends BaseView {
  override readonly viewRegcfg = popup('TerritoryNeighbour');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    BtnFlush: UiButton,
    TimeShow: TimeMeter,
    ShowList: UiList,
  });
  /**
   * These names must match both the components of the layout and the strings that itemProvider
   * returns.
   */
  override readonly extendsCfg = [
    { ResName: 'ItemShow', ExtendsClass: TerritoryNeighbourViewShowItem },
    { ResName: 'ItemTitle', ExtendsClass: TerritoryNeighbourViewTitleItem },
    { ResName: 'ItemEmpty', ExtendsClass: TerritoryNeighbourViewEmptyItem },
    { ResName: 'ItemRes', ExtendsClass: TerritoryNeighbourViewResItem },
  ];

  override InitData(): void {
    const { Board, BtnFlush, TimeShow } = this.viewNode;
    Board.SetData(new BoardData(this));
    // No message comes when the cooldown ends, so the clock itself has to bring the button back to
    // its normal look.
    TimeShow.SetCallBack(() => this.FlushTime());
    // The cooldown is checked again at the click; while it lasts, the player is told so and
    // nothing is sent.
    BtnFlush.onClick(() => {
      if (isCooling()) Views.Inst().Center(Language.Territory.Neighbour.ColdTime);
      else TerritoryCtrl.Inst().SendTerritoryReqRefreshNeighbour();
    });
    // Subscribed before the request goes out, so that its answer cannot slip by unseen.
    this.AddSmartDataCare(TerritoryData.Inst().FlushData, () => this.FlushList(), 'FlushNeighbourInfo');
    TerritoryCtrl.Inst().SendTerritoryReqNeighbour();
  }

  /**
   * Sets the button and the clock from the data already stored, without waiting for the answer.
   */
  override InitUI(): void {
    this.FlushTime();
  }

  private FlushList(): void {
    const { ShowList } = this.viewNode;
    const entries = TerritoryData.Inst().GetNeighbourShowList();
    // Set before SetData, so that the list has the matching provider when it gets its entries. An
    // object is a neighbour, a number below 0 an empty line, and 0 or 1 a title. The function
    // holds the same array that the list receives, so index and entry agree.
    ShowList.itemProvider = (index) => {
      const entry = entries[index];
      return typeof entry !== 'number' ? 'ItemShow' : entry < 0 ? 'ItemEmpty' : 'ItemTitle';
    };
    ShowList.SetData(entries);
    this.FlushTime();
  }

  private FlushTime(): void {
    const { BtnFlush, TimeShow } = this.viewNode;
    // The button is grey exactly while the clock is visible. The clock is stamped with the end of
    // the cooldown, and its text is cleared once there is none.
    BtnFlush.grayed = TimeShow.visible = isCooling();
    if (isCooling()) TimeShow.StampTime(TerritoryData.Inst().NeighbourRefreshTime, TimeFormatType.TYPE_TIME_0);
    else TimeShow.SetTime('');
  }
}

/**
 * Measured by the server's clock, as the neighbours' time comes from the server. At the refresh
 * time itself the cooldown is over: 1600 > 1600 is false.
 */
const isCooling = (): boolean => TerritoryData.Inst().NeighbourRefreshTime > TimeCtrl.Inst().ServerTime;
