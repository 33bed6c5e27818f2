/*
 * Runs the profile popup, where the player previews a picture or a frame and puts it on. choicesOf
 * turns the role's data and config into the cells of one tab, and InitUI redraws everything from
 * the tab, the two selected ids and those choices. Taps on tabs and cells change only these fields
 * and redraw; BtnUse and ButtonCut send a request, and the new state shows when the role's data
 * report a change.
 */
import { ICON_TYPE } from '../../core/enums/Icons';
import { Views } from '../../core/mod/Views';
import { heroName, heroRow } from '../../core/model/heroRows';
import { RoleCtrl } from '../../core/model/RoleCtrl';
import { RoleData } from '../../core/model/RoleData';
import { Language } from '../../core/text/Language';
import { LH } from '../../core/text/LH';
import { Format } from '../../core/text/TextHelper';
import { BaseItemGB } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { AvatarData } from '../../ui/widget/cell/avatars';
import { HeadItem } from '../../ui/widget/cell/HeadItem';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';

/**
 * The values are indexes into BtnTitleList, whose selectedIndex is assigned to `tab` as it is; a
 * new order of the tabs needs the same order here.
 */
enum Tab {
  Icons,
  Frames,
}

/** A picture that a hero unlocks. */
const BY_HERO = 0;
/** Stands for the player's own picture at the host. */
const OWN_PICTURE = 0;

/**
 * One cell of either grid. The picture is kept apart from the id because a frame's image has its
 * own res_id, while a head picture uses its head_id for both.
 */
interface Choice {
  readonly id: number;
  readonly picture: number;
  readonly inUse: boolean;
  readonly isUnlocked: boolean;
  /** What unlocks it. */
  readonly condition: string;
}

class BtnHeadIcon extends BaseItemGB {
  override readonly viewNode = nodes({ Icon: EGLoader, GpUse: UiObject, Lock: UiObject });
  /**
   * Read in SetData and not while the object is built, so a frame cell uses the value of its
   * subclass, which is assigned after this one.
   */
  protected readonly kind: ICON_TYPE = ICON_TYPE.HEADICON;

  /**
   * Sets alpha and both marks in either direction, since a cell of a virtual list can be given
   * another choice later.
   */
  override SetData(choice: Choice): void {
    super.SetData(choice);
    const { Icon, GpUse, Lock } = this.viewNode;
    UH.SetIcon(Icon, choice.picture, this.kind);
    Icon.alpha = choice.isUnlocked ? 1 : 0.5;
    GpUse.visible = choice.inUse;
    Lock.visible = !choice.isUnlocked;
  }
}

class BtnHeadFrame extends BtnHeadIcon {
  protected override readonly kind = ICON_TYPE.HEADFRAME;
}

/**
 * `||` and not `??`, because a stored 0 also has to count as frame 1.
 */
const frameInUse = (): number => RoleData.Inst().InfoRoleHeadFrame || 1;

/**
 * Builds the choices anew at each call, in the order of the config. The tap handler looks up an
 * index in a fresh result, so two calls must agree on the order. A true result of the two IsLock
 * calls goes into isUnlocked: here it means that the choice can be used.
 */
function choicesOf(tab: Tab): Choice[] {
  const role = RoleData.Inst();
  if (tab === Tab.Frames) {
    return role.GetRoleHeadFrameCfg().map(({ head_id, res_id, describe }) => ({
      id: head_id,
      picture: res_id,
      inUse: head_id === frameInUse(),
      isUnlocked: role.GetRoleHeadFrameIsLock(head_id),
      condition: LH.GetLangCfgStrById(describe),
    }));
  }
  // Only pictures that a hero unlocks get a condition; for the other types the text stays empty.
  return role.GetRoleHeadIconCfg().map(({ head_id, unlock_type, param1 }) => ({
    id: head_id,
    picture: head_id,
    inUse: head_id === role.InfoRoleHeadPicId,
    isUnlocked: role.GetRoleHeadIconIsLock(head_id),
    condition: unlock_type === BY_HERO ? Format(Language.RoleInfo.unlockType4, heroName(heroRow(param1))) : '',
  }));
}

/** The player's name and level, and the choice of a picture and its frame. */
@BaseView.registView
export class RoleInfoView extends BaseView {
  override readonly viewRegcfg = popup('RoleInfo');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    HeadShow: HeadItem,
    NameShow: UiText,
    IdShow: UiText,
    BtnName: UiButton,
    BtnTitleList: UiList,
    HeadList: UiList,
    list: UiList,
    LockDesc: UiText,
    UseDesc: UiText,
    BtnUse: UiButton,
    ButtonCut: UiButton,
  });
  override readonly extendsCfg = [
    { ResName: 'BtnHeadIcon', ExtendsClass: BtnHeadIcon },
    { ResName: 'BtnHeadFrame', ExtendsClass: BtnHeadFrame },
  ];
  private tab = Tab.Icons;
  /** The picture and the frame that the preview shows. */
  private selectHeadId = RoleData.Inst().InfoRoleHeadPicId;
  /**
   * Uses the same fallback as the inUse mark, so a player without a stored frame starts with frame
   * 1 selected and marked.
   */
  private selectId = frameInUse();

  override InitData(): void {
    const { Board, BtnName, BtnTitleList, HeadList, list, BtnUse, ButtonCut } = this.viewNode;
    Board.SetData(new BoardData(this));
    BtnName.onClick(() => Views.Inst().OpenView('SettingNameView'));
    BtnTitleList.selectedIndex = this.tab;
    BtnTitleList.events.on('clickItem', () => {
      this.tab = BtnTitleList.selectedIndex;
      this.InitUI();
    });
    // One handler serves both grids, as only the grid of the present tab is visible. An index
    // without a choice gives undefined, which select leaves out.
    for (const one of [HeadList, list])
      one.events.on('clickItem', () => this.select(choicesOf(this.tab)[one.selectedIndex]?.id));
    BtnUse.onClick(() => this.use());
    ButtonCut.onClick(() => {
      // Set before the request, so the redraw that follows the role's change previews the player's
      // own picture. The frame sent along is the one in use, not one that is merely previewed.
      this.selectHeadId = OWN_PICTURE;
      RoleCtrl.Inst().SendRoleUserHead(frameInUse(), OWN_PICTURE);
    });
    // Moves the inUse mark once the role has changed. The redraw leaves the selected ids alone, so
    // a preview outlives changes that have nothing to do with it.
    this.AddSmartDataCare(RoleData.Inst().FlushData, () => this.InitUI(), 'FlushRoleInfo', 'FlushRoleAvater');
  }

  override InitUI(): void {
    const role = RoleData.Inst();
    const { HeadShow, NameShow, IdShow, HeadList, list, LockDesc, UseDesc, BtnUse, ButtonCut } = this.viewNode;
    const { tab, selectHeadId, selectId } = this;
    HeadShow.SetData(new AvatarData(selectHeadId, role.InfoRoleLevel, role.InfoRoleHeadChar, selectId));
    UH.SetText(NameShow, role.InfoRoleName);
    UH.SetText(IdShow, `ID:${role.InfoRoleId}`);
    // Only a host brings a picture of the player's own.
    ButtonCut.visible = tab === Tab.Icons && role.InfoRoleHeadChar !== '';

    HeadList.visible = tab === Tab.Icons;
    list.visible = tab === Tab.Frames;
    const shown = tab === Tab.Icons ? HeadList : list;
    const choices = choicesOf(tab);
    // An id that is not among the choices gives -1; the defaults below then apply: not in use,
    // unlocked and without a condition, so BtnUse shows.
    const place = choices.findIndex(({ id }) => id === (tab === Tab.Icons ? selectHeadId : selectId));
    shown.SetData(choices);
    // Comes after SetData because the index refers to the new choices.
    shown.selectedIndex = place;
    const { inUse = false, isUnlocked = true, condition = '' } = choices[place] ?? {};
    // Button and text exclude each other: an unlocked choice that is not in use gets the button,
    // one in use the text for that, and a locked one the lock text.
    BtnUse.visible = isUnlocked && !inUse;
    UseDesc.visible = !BtnUse.visible;
    UH.SetText(UseDesc, inUse ? Language.RoleInfo.use : Language.FunOpen.lock);
    UH.SetText(LockDesc, condition);
  }

  /**
   * Compares with undefined because 0 is a usable id. The redraw also runs without an id and sets
   * the selection back to the stored one.
   */
  private select(id: number | undefined): void {
    if (id !== undefined) this[this.tab === Tab.Icons ? 'selectHeadId' : 'selectId'] = id;
    this.InitUI();
  }

  /** Only what the present tab has chosen. */
  private use(): void {
    // A request carries frame and picture together, so the half that this tab does not choose is
    // filled with what is in use. A player who previews frame 5 and then uses picture 12 on the
    // other tab sends 12 with the old frame.
    const { tab, selectHeadId, selectId } = this;
    if (tab === Tab.Icons) RoleCtrl.Inst().SendRoleUserHead(frameInUse(), selectHeadId);
    else RoleCtrl.Inst().SendRoleUserHead(selectId, RoleData.Inst().InfoRoleHeadPicId);
  }
}
