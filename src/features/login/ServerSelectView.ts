/*
 * Lets the player pick a game server, at login or during play. Tapping a group only changes
 * `currentGroup`; a watcher on that field then fills the list of servers. Tapping a server either
 * notes it for the coming login or, with a session open, leaves the present server and hands the
 * new id to Main. Names, roles and groups come from LoginData, which therefore has to hold the
 * server list before the view opens.
 */
import { CommonEvent } from '../../core/base/CommonEvent';
import { EventCtrl } from '../../core/base/EventCtrl';
import { CreateSMD, smartdata } from '../../core/base/SmartData';
import { COLORS } from '../../core/enums/Colors';
import { GROUP_SIZE, LoginData } from '../../core/login/LoginData';
import { NetManager } from '../../core/net/NetManager';
import type { ServerEntry } from '../../core/start/QueryAnswer';
import { Language } from '../../core/text/Language';
import { Format, TextHelper } from '../../core/text/TextHelper';
import { Base64 } from '../../core/util/Base64';
import { TimeHelper } from '../../core/util/TimeHelper';
import { BaseItemGB } from '../../ui/list/BaseItem';
import { PublicPopupCtrl } from '../../ui/popup/PublicPopupCtrl';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { ViewMask } from '../../ui/view/ViewLayer';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { Main } from './Main';

class ServerSelectViewData {
  /**
   * No group yet. Real groups count from 0, so the first value that `InitUI` sets is a change in
   * any case.
   */
  @smartdata currentGroup = -1;
}

/** By the server's flag. */
const STATES: Readonly<Record<number, readonly [picture: string, color: number]>> = {
  0: ['WeiHu', COLORS.Gray2],
  1: ['XinFu', COLORS.Yellow8],
  2: ['YongJi', COLORS.Yellow8],
  3: ['BaoManDi', COLORS.Yellow8],
  4: ['CeShi', COLORS.Yellow8],
  5: ['WeiHu', COLORS.Gray2],
};

export class ServerSelectViewGroupItem extends BaseItemGB {
  override SetData(text: string): void {
    super.SetData(text);
    UH.SetText(this, text);
  }
}

/**
 * One row of the right list. It keeps its server, so that a tap on the row can be traced back to
 * an id.
 */
export class ServerSelectViewServerItem extends BaseItemGB {
  override readonly viewNode = nodes({
    title: UiText,
    RoleNameShow: UiText,
    MeObj: UiObject,
    StateSp: EGLoader,
    StateShow: UiText,
  });
  private server: ServerEntry | undefined;

  /**
   * The list is virtual, so one row may show different servers in turn. Each node is therefore set
   * in both cases, with and without a role; otherwise the last server's text would remain.
   */
  override SetData(server: ServerEntry): void {
    super.SetData(server);
    this.server = server;
    const { title, RoleNameShow, MeObj, StateSp, StateShow } = this.viewNode;
    const { SeverNameShow1, SeverNameShow2, RoleNameShow: roleText, NoRole, StateShow: states } = Language.Login;
    // Undefined when the player has no role on this server; title, role line and the mark for the
    // player's own servers all depend on it.
    const role = LoginData.Inst().GetServerRoleInfoById(server.id);
    // The role name is stored as Base64 and has to be decoded before it can be shown.
    const name = role && TextHelper.LanguageForamt(Base64.utf8_decode(role.role_name));
    UH.SetText(
      title,
      role
        ? Format(SeverNameShow1, server.id, TimeHelper.Ago(role.last_login_time))
        : Format(SeverNameShow2, server.id),
    );
    UH.SetText(RoleNameShow, role ? Format(roleText, name ?? '', role.level) : NoRole);
    MeObj.visible = role !== undefined;
    // An unknown flag looks like flags 0 and 5: the same picture, in grey.
    const [picture, color] = STATES[server.flag] ?? ['WeiHu', COLORS.Gray2];
    const texts: Readonly<Record<number, string>> = states;
    UH.SpriteName(StateSp, 'SelectServer', picture);
    UH.SetText(StateShow, texts[server.flag], color);
  }

  /**
   * Undefined until `SetData` has run, which `choose` has to allow for.
   */
  GetServerId(): number | undefined {
    return this.server?.id;
  }
}

/** The game servers, in groups of ten, the newest first. */
@BaseView.registView
export class ServerSelectView extends BaseView {
  override readonly viewRegcfg = {
    UIPackName: 'SelectServer',
    ViewName: 'ServerSelectView',
    ViewMask: ViewMask.BgBlock,
  };
  override readonly viewNode = nodes({ Board: CommonBoard3, grouplist: UiList, itemlist: UiList });
  /**
   * The names are those of the exported items in the layout; through them each row gets its class,
   * which `choose` relies on.
   */
  override readonly extendsCfg = [
    { ResName: 'ItemServer', ExtendsClass: ServerSelectViewServerItem },
    { ResName: 'ItemGroup', ExtendsClass: ServerSelectViewGroupItem },
  ];
  private readonly data = CreateSMD(ServerSelectViewData);

  override InitData(): void {
    const { Board, grouplist, itemlist } = this.viewNode;
    Board.SetData(new BoardData(ServerSelectView));
    for (const list of [grouplist, itemlist]) list.setVirtual();
    grouplist.events.on('clickItem', (item) => (this.data.currentGroup = grouplist.indexOf(item)));
    itemlist.events.on('clickItem', (item) => item instanceof ServerSelectViewServerItem && this.choose(item));
    // Taps and `InitUI` both just write the field, and the right list is filled from this one
    // place.
    this.AddSmartDataCare(this.data, () => this.FlushServers(), 'currentGroup');
  }

  override InitUI(): void {
    const { grouplist } = this.viewNode;
    const { RecentLogin, Group } = Language.Login;
    // Group 0 holds the servers played on and has no range of numbers. For the others the upper
    // end is calculated: with a GROUP_SIZE of 10, a start of 11 gives 11-20, even if fewer servers
    // exist.
    const names = Array.from({ length: LoginData.Inst().GetServerGroupCount() }, (_, group) => {
      const { from } = LoginData.Inst().GetServerGroupRange(group);
      return group === 0 ? RecentLogin : Format(Group, `${from}-${from + GROUP_SIZE - 1}`);
    });
    grouplist.SetData(names);
    // Who has never played finds nothing among the servers that were played on.
    const first = LoginData.Inst().GetLastServerList().length > 0 ? 0 : 1;
    // The index marks the group on the left, the data field fills the list on the right; both need
    // the same value.
    grouplist.selectedIndex = first;
    this.data.currentGroup = first;
  }

  private FlushServers(): void {
    this.viewNode.itemlist.SetData(LoginData.Inst().GetShowServerShowListByGroup(this.data.currentGroup));
  }

  /**
   * Three outcomes: without a session the id is just noted, the present server only brings a hint,
   * and another one starts a switch. The view closes after each of them.
   */
  private choose(item: ServerSelectViewServerItem): void {
    const id = item.GetServerId();
    const { ResultData } = LoginData.Inst();
    if (id !== undefined && !NetManager.Inst().hasSession()) ResultData.currentId = id;
    else if (id === ResultData.currentId) PublicPopupCtrl.Inst().Center(Language.Login.Tip2);
    else if (id !== undefined) {
      // The order matters: listeners hear of the switch while the old connection has not yet been
      // told, and `connect` comes last, for the new server.
      EventCtrl.Inst().emit(CommonEvent.NET_BEFORE_SWITCH);
      NetManager.Inst().NetNodeStateSwitch();
      Main.Inst().connect(id);
    }
    this.closeView();
  }
}
