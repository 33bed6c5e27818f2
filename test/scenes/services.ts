/*
 * Shows the windows around the game itself: tasks, mail, profile, settings, invitations, the club,
 * guides, the tester panel and the daily challenge. Simple scenes just open a view. Others send a
 * command or fill a data object first, or act on the view's nodes once it is open. `club`,
 * `guided` and `challenge` return scenes, so each variant below them is one call with its own tab,
 * guide or tap.
 */
import { PB_SCDailyTaskInfo, PB_SCGameCircleInfo, PB_SCRaFriendInfo } from '#proto';
import { Mod } from '../../src/core/mod/Mod';
import { PackageData } from '../../src/core/start/PackageData';
import { EverydayChallengeView } from '../../src/features/challenge/EverydayChallengeView';
import { GameCircleData } from '../../src/features/club/GameCircleData';
import { GameCircleView } from '../../src/features/club/GameCircleView';
import { AddDesktopView } from '../../src/features/extras/AddDesktopView';
import { MainActCollectView } from '../../src/features/extras/MainActCollectView';
import { MainOtherView } from '../../src/features/extras/MainOtherView';
import { QuestionnaireView } from '../../src/features/extras/QuestionnaireView';
import { GMCmdCtrl } from '../../src/features/gm/GMCmdCtrl';
import { GMCmdItem } from '../../src/features/gm/GMCmdItem';
import { MainMenu } from '../../src/features/home/MainMenu';
import { TopLayerView } from '../../src/features/home/top/TopLayerView';
import { InviteFriendData } from '../../src/features/invite/InviteFriendData';
import { InviteFriendView } from '../../src/features/invite/InviteFriendView';
import { MailConfig } from '../../src/features/mail/MailConfig';
import { MailCtrl } from '../../src/features/mail/MailCtrl';
import { MailView } from '../../src/features/mail/MailView';
import { RoleInfoView } from '../../src/features/profile/RoleInfoView';
import { SettingNameView } from '../../src/features/profile/SettingNameView';
import { SettingCommunityView } from '../../src/features/settings/SettingCommunityView';
import { SettingExchangeView } from '../../src/features/settings/SettingExchangeView';
import { SettingView } from '../../src/features/settings/SettingView';
import { TaskChest } from '../../src/features/task/TaskConfig';
import { TaskData } from '../../src/features/task/TaskData';
import { TaskTreasureBoxView } from '../../src/features/task/TaskTreasureBoxView';
import { TaskView } from '../../src/features/task/TaskView';
import { GuideCtrl } from '../../src/ui/guide/GuideCtrl';
import { GuideView } from '../../src/ui/guide/GuideView';
import { ViewManager } from '../../src/ui/view/ViewManager';
import { open, wait } from '../../tools/look/views';

export const lateGame = true;

const send = (key: string, params = '') => GMCmdCtrl.Inst().SendGMCommand(key, params);
const home = async () => {
  await open(MainMenu);
  await wait(1.5);
  // Called after the wait, when the menu has had time to settle; the scenes that start from here
  // open their own window afterwards.
  ViewManager.Inst().ShowSkip();
};

export const tasks = async () => {
  const data = TaskData.Inst();
  // The ids come from the tasks the player already has, and progress is given by position. From
  // the fifth task on it is 0, and the first alone counts as fetched.
  const taskList = data.InfoTaskList.map(({ taskId }, i) => ({
    taskId,
    num: [1, 2, 70, 60][i] ?? 0,
    isFetch: Number(i === 0),
  }));
  data.SetDailyTaskInfo(PB_SCDailyTaskInfo.create({ taskList, adNum: 5, taskNum: 1 }));
  await open(TaskView);
};
export const tasksChest = () => open(TaskTreasureBoxView, TaskChest.AllTasks);
export const mail = async () => {
  // The command goes out before the window opens, so that the test mail can be there for it to
  // list.
  send('mailtest', '2 3 90000');
  await open(MailView);
};
export const mailEmpty = () => open(MailView, { modkey: Mod.Mail.Normal });
export const mailOpen = async () => {
  // No view is opened directly; the scene sends the request for one mail and gives the answer 1.5
  // seconds to take effect.
  MailCtrl.Inst().SendMailReqDetail(MailConfig.MailType.system, 1);
  await wait(1.5);
};
export const more = async () => {
  await home();
  await open(MainOtherView);
};
export const folder = async () => {
  await home();
  await open(MainActCollectView, { pos: { x: 686, y: 1100 }, data: 1 });
};
export const profile = () => open(RoleInfoView);
/**
 * Tabs are counted from zero, so this selects the second. The handler is called directly instead
 * of through a tap.
 */
export const profileFrames = async () => (await open(RoleInfoView)).viewNode.BtnTitleList.OnSelectedItem(1);
export const rename = () => open(SettingNameView);
export const settings = () => open(SettingView);
export const giftCode = () => open(SettingExchangeView);
export const community = () => open(SettingCommunityView);
export const invite = async () => {
  await open(InviteFriendView);
  // The message comes after the window has opened, so the picture depends on the view taking up a
  // later change.
  InviteFriendData.Inst().SetInfo(PB_SCRaFriendInfo.create({ friendCount: 4, rewardFlag: 1 }));
};
const club = (tab: number) => async () => {
  // The tab is selected before the data arrives, so the message has to reach the tab that is
  // already showing.
  (await open(GameCircleView)).viewNode.TabList.OnSelectedItem(tab);
  GameCircleData.Inst().SetInfo(PB_SCGameCircleInfo.create({ likeCount: 2, signCount: 5, signFetch: [false, true] }));
};
export const clubHome = club(0);
export const clubNew = club(1);
export const clubSignIn = club(2);
export const questionnaire = () => open(QuestionnaireView);
export const desktop = () => open(AddDesktopView);
const guided = (id: number) => async () => {
  await home();
  // The guide's view is open before the guide starts. `Start` then runs the guide itself, and two
  // seconds are left for it to reach something to show.
  await open(GuideView);
  GuideCtrl.Inst().Start(id);
  await wait(2);
};
export const guideHero = guided(1);
export const guideChest = guided(2);
export const testers = async () => {
  // The flag is set before the top layer opens, so the layer can take it into account while it is
  // built. If there is no panel, the tap is skipped.
  PackageData.Inst().g_UserInfo.isDebug = true;
  await open(TopLayerView);
  GMCmdItem.debugPanel?.viewNode.BtnToggle.click();
};
/**
 * Without a name the window is shown as it opens. The type limits the names to three nodes, so a
 * misspelt one does not compile.
 */
const challenge = (tap?: 'BtnTips' | 'BtnReward3' | 'CellBg1') => async () => {
  const { Content } = (await open(EverydayChallengeView)).viewNode;
  // The node belongs to the content view inside the window, not to the window's own nodes.
  if (tap) Content.viewNode[tap].click();
  await wait(0.6);
};
export const challengeWindow = challenge();
export const challengeBoss = challenge('BtnTips');
export const challengeRule = challenge('CellBg1');
export const challengeMission = challenge('BtnReward3');
