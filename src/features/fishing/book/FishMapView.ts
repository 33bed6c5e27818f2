/*
 * Shows the islands as a map and sends the player to the one that is tapped. InitUI pads the
 * island list with an empty entry at each end and picks a row component by position. Each row
 * works out from the fisher's level whether its island is locked, and the tap handler relies on
 * that result: a locked island explains itself, an open one closes the map and asks the server to
 * enter.
 */
import type { FishRow } from '../../../../config/fish';
import { Views } from '../../../core/mod/Views';
import { Language } from '../../../core/text/Language';
import { LH } from '../../../core/text/LH';
import { Format } from '../../../core/text/TextHelper';
import { BaseItem, BaseItemGB } from '../../../ui/list/BaseItem';
import { EGLoader } from '../../../ui/res/EGLoader';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { loadBackground } from '../../../ui/view/loadBackground';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { UiButton } from '../../../uikit/UiButton';
import { UiList } from '../../../uikit/UiList';
import { UiObject } from '../../../uikit/UiObject';
import { UiText } from '../../../uikit/UiText';
import { FishCtrl } from '../FishCtrl';
import { FishData } from '../FishData';

type Island = FishRow<'island_info'>;

/** Open water before the first island and after the last. */
class FishMapViewShowItemTop extends BaseItem {}

class FishMapViewShowItem extends BaseItemGB {
  override readonly viewNode = nodes({
    MapIcon: EGLoader,
    NameShow: UiText,
    DescShow: UiText,
    LockShow: UiObject,
    SelShow: UiObject,
  });
  private island = 0;

  override onConstruct(): void {
    super.onConstruct();
    this.onClick(() => {
      // DescShow holds the unlock condition exactly when LockShow is visible, as SetData derives
      // both from isLocked. The message is therefore the text already on the card.
      if (this.viewNode.LockShow.visible) return Views.Inst().Center(this.viewNode.DescShow.text);
      Views.Inst().CloseView('FishMapView');
      FishCtrl.Inst().SendRoleFishReqEnterMap(this.island);
    });
  }

  override SetData(island: Island): void {
    super.SetData(island);
    const { MapIcon, NameShow, DescShow, LockShow, SelShow } = this.viewNode;
    const data = FishData.Inst();
    // Reaching the level is enough: with unlock_level 5, level 4 is locked and level 5 is open.
    const isLocked = data.InfoLevel < island.unlock_level;
    const { value, max } = data.GetHandbookProgressInfo(island.island_id);
    const texts = Language.Fish.Map;
    this.island = island.island_id;
    UH.SpriteName(MapIcon, 'FishMap', `Map${island.island_id}`);
    UH.SetText(NameShow, LH.GetLangCfgStrById(island.island_name));
    UH.SetText(
      DescShow,
      isLocked ? Format(texts.LockShow, island.unlock_level) : Format(texts.CollectShow, value, max),
    );
    // LockShow's visibility is also the state that the tap handler tests, so it must keep
    // following isLocked.
    this.grayed = LockShow.visible = isLocked;
    // Marks the island the player is on, which is not the page chosen in the handbook.
    SelShow.visible = island.island_id === data.InfoAreaId;
  }
}

/** The islands, and the way from one to another. */
@BaseView.registView
export class FishMapView extends BaseView {
  override readonly viewRegcfg = popup('FishMap');
  override readonly viewNode = nodes({ bg: EGLoader, BtnReturn: UiButton, ShowList: UiList });
  override readonly extendsCfg = [
    { ResName: 'ShowItemTop', ExtendsClass: FishMapViewShowItemTop },
    { ResName: 'ShowItem0', ExtendsClass: FishMapViewShowItem },
    { ResName: 'ShowItem1', ExtendsClass: FishMapViewShowItem },
  ];

  override InitData(): void {
    const { FlushData } = FishData.Inst();
    // Opening the map counts as having seen its news.
    FlushData.MapRedNum = 0;
    this.viewNode.BtnReturn.onClick(() => this.closeView());
    this.AddSmartDataCare(FlushData, () => this.InitUI(), 'FlushInfo');
  }

  override InitUI(): void {
    const { ShowList } = this.viewNode;
    // The undefined entries at both ends become the spacers.
    const entries = [undefined, ...FishData.Inst().GetMapShowList(), undefined];
    // The provider closes over this entries array, so it is replaced together with the data. With
    // three islands the rows are Top, 1, 0, 1, Top: the first island has index 1 and lies on the
    // left.
    ShowList.itemProvider = (index) => `FishMap/ShowItem${entries[index] ? index % 2 : 'Top'}`;
    ShowList.SetData(entries);
  }

  override DoOpenWaitHandle(): void {
    loadBackground(this, this.viewNode.bg, 'loader/fish/DiBan');
  }
}
