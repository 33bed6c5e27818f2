/*
 * Sets up the windows and overlays of a battle, one exported function per picture. Every scene
 * starts from battle(), which enters a new fight and returns when the board is at rest. The scenes
 * then write into the shared battle data or open a view on top. The closing waits choose the
 * moment that is seen, so their lengths are part of the result.
 */
import { PB_SCBattleReport, PB_SCBattleReward } from '#proto';
import { BattleHarmShowIconType } from '../../src/battle/fight/BattleHarmShowIconType';
import { BattleActBtnData } from '../../src/battle/hud/BattleActBtn';
import { BattleFinishView } from '../../src/battle/hud/BattleFinishView';
import { BattleFreeBoxView } from '../../src/battle/hud/BattleFreeBoxView';
import { BattleFreeSpeedView } from '../../src/battle/hud/BattleFreeSpeedView';
import { BattleHarmInfoView } from '../../src/battle/hud/BattleHarmInfoView';
import { BattlePauseView } from '../../src/battle/hud/BattlePauseView';
import { BattleReliveView } from '../../src/battle/hud/BattleReliveView';
import { BattleSaveSkillView } from '../../src/battle/hud/BattleSaveSkillView';
import { BattleSpCellInfoView2 } from '../../src/battle/hud/BattleSpCellInfoView2';
import { BattleStartFightTip } from '../../src/battle/hud/BattleStartFightTip';
import { BattleView } from '../../src/battle/hud/BattleView';
import { BattleScene } from '../../src/battle/scene/BattleScene';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleState, MonsterHarmType } from '../../src/battle/state/BattleEnums';
import { PauseReason } from '../../src/battle/state/BattlePause';
import { SelectSkillAction } from '../../src/battle/state/SelectSkillAction';
import { Cfg } from '../../src/core/config/Cfg';
import { SceneType } from '../../src/core/enums/Battle';
import { TopLayerView } from '../../src/features/home/top/TopLayerView';
import { TaskData } from '../../src/features/task/TaskData';
import { ViewManager } from '../../src/ui/view/ViewManager';
import { open, wait } from '../../tools/look/views';

const data = () => BattleData.Inst();

/** A battle of the main line with its board at rest. */
async function battle(stage = 1, type = SceneType.Main): Promise<BattleScene> {
  BattleCtrl.Inst().ExitBattle(false);
  BattleCtrl.Inst().EnterBattle(stage, type);
  // At most 600 rounds of 0.1 s, about a minute, before the scene gives up with an error.
  for (let i = 0; i < 600; i++) {
    await wait(0.1);
    const scene = BattleCtrl.Inst().battleScene;
    const there = scene instanceof BattleScene && scene.isLoaded && ViewManager.Inst().IsOpened(BattleView);
    // The first board may have opened a box.
    const [entry] = data().GetSelectSkillList() ?? [];
    // Takes the first entry on offer, since an open choice would keep the board from coming to
    // rest.
    if (there && entry) BattleCtrl.Inst().PushAction(SelectSkillAction.Create(entry));
    if (there && scene.board.acceptsMove) return scene;
  }
  throw new Error('The board does not come to rest.');
}

/**
 * Ids without a config row are dropped, so the result can be shorter than the list. Repeated ids
 * stay: 1, 1, 5 gives the first entry twice.
 */
const entries = (...ids: number[]) => ids.flatMap((id) => data().GetSkillCfg(id) ?? []);

function damage(): void {
  // Spreads four amounts over the first four heroes in battle. A place without a hero falls back
  // to hero 1, so that nothing is lost in a small line-up.
  [38200, 1250, 90410, 16700].forEach((value, i) =>
    data().AddRecordAttackValue(data().battleInfo.in_battle_heros[i] ?? 1, value),
  );
}

export const hudMerge = async () => {
  await battle();
  data().otherInfo.skillAddStep = 3;
  await wait(0.3);
};

export const hudFewSteps = async () => {
  await battle();
  data().battleInfo.SetStepNum(4);
  data().CenterStepTip({ x: 300, y: 700 }, 2);
  await wait(0.2);
};

export const hudDay = async () => {
  await battle();
  // The round is set before GetViewRountInfo is asked, so that the tip is made with round 9 in
  // place.
  data().battleInfo.roundProgerss = 9;
  data().AddRountTip(data().GetViewRountInfo());
  await wait(1.2);
};

export const hudOffer = async () => {
  await battle();
  // Replaces the offer directly, without playing up to one. The waits that follow add up to 1.1 s,
  // while hudOfferTurning stops 0.02 s after the same call.
  data().SetSelectSkillList(entries(1, 45, 750));
  await wait(0.8);
  await wait(0.3);
};

/** Entries that are made for one hero have the longest texts. */
export const hudOfferNames = async () => {
  await battle();
  data().SetSelectSkillList([26, 27, 530].flatMap((id) => data().MakeSkill(id, 1) ?? []));
  await wait(0.8);
  await wait(0.3);
};

/** And so have these, of the heroes' own. */
export const hudOfferLong = async () => {
  await battle();
  data().SetSelectSkillList(entries(398, 373, 549));
  await wait(0.8);
  await wait(0.3);
};

/** What new players do not see yet: adverts, and the supply card. */
export const hudOffers = async () => {
  await battle(21);
  const hud = ViewManager.Inst().getView(BattleView);
  if (!hud) return;
  const { FreeSpeedBtn } = hud.GetViewNode();
  // The button is forced into view and moved by hand, whatever the rules of the game say about
  // showing it.
  FreeSpeedBtn.visible = true;
  FreeSpeedBtn.Show();
  FreeSpeedBtn.x = 140;
  await wait(0.3);
};

export const hudRedraw = async () => {
  // Builds on the finished offer, so the redraw button appears beside cards that have already been
  // dealt.
  await hudOffer();
  const hud = ViewManager.Inst().getView(BattleView);
  if (hud) hud.GetViewNode().FlushBtn.visible = true;
};

export const hudSupplyCard = async () => {
  await battle();
  const hud = ViewManager.Inst().getView(BattleView);
  if (!hud) return;
  const { ActApeedBtn } = hud.GetViewNode();
  ActApeedBtn.visible = true;
  ActApeedBtn.x = 35;
  ActApeedBtn.SetData(new BattleActBtnData('card/card'));
  await wait(0.3);
};

export const hudOfferTurning = async () => {
  await battle();
  data().SetSelectSkillList(entries(3, 8, 13));
  await wait(0.02);
};

export const hudTaken = async () => {
  await battle();
  data().SetSelectSkillList(entries(1, 2, 3));
  await wait(0.8);
  // Picks the middle one of the three through the same handler as a click. The loop does nothing
  // if entry 2 has no config row.
  for (const entry of entries(2)) BattleCtrl.Inst().hud?.OnSkillSelectClick(entry);
  await wait(0.3);
};

export const hudKept = async () => {
  await battle();
  data().SetSelectSkillList(entries(3));
  await wait(0.8);
};

export const hudMonster = async () => {
  const scene = await battle(5);
  // Stage 5 is searched for its first monster of type 2; without one no tip is shown.
  const boss = scene.data.monster_page.find(({ monster_type }) => monster_type === 2);
  if (boss) data().AddMonsterTip(boss);
  await wait(0.8);
};

export const hudFreeBox = async () => {
  await battle();
  data().otherInfo.freeSkill = entries(6)[0];
  await wait(1);
};

/** Every kind of damage, in the middle of its leap. */
export const hudNumbers = async () => {
  const scene = await battle();
  const monster = scene.data.monster_page[0];
  // A numeric enum also lists its names among its values, so the filter keeps the numbers.
  const kinds = Object.values(MonsterHarmType).filter((kind): kind is MonsterHarmType => typeof kind === 'number');
  // The first two numbers go without an icon. After that the icons follow in turn and start over
  // when the list runs out.
  const icons = [undefined, undefined, ...Object.values(BattleHarmShowIconType)];
  kinds.forEach((kind, i) => {
    // Four to a row, with further rows above. Kind 5 lands at x 130 + 190 = 320 and y 1200 - 180 =
    // 1020, and shows 1234.4 + 385 = 1619.4.
    const at = { x: 130 + (i % 4) * 190, y: 1200 - Math.floor(i / 4) * 180 };
    if (monster) data().CenterHarmTip(at, 1234.4 + i * 77, kind, icons[i % icons.length], monster, i);
  });
  await wait(0.2);
  // Holding the pause after 0.2 s freezes the numbers in the air. Nothing here releases it again.
  BattleData.Inst().battleInfo.pause.hold(PauseReason.Dialog);
};

export const pause = async () => {
  await battle();
  // Entry 1 is added twice, so that the window has a repeated skill to show.
  for (const entry of entries(1, 1, 5, 8, 45, 22, 47, 304)) data().AddSkill(entry);
  await wait(0.5);
  await open(BattlePauseView);
};

export const pauseEntry = async () => {
  await pause();
  const view = ViewManager.Inst().getView(BattlePauseView);
  view?.viewNode.List.itemAt(1)?.click();
  await wait(0.4);
};

export const harm = async () => {
  await battle();
  // Recorded before the window opens, so that it has amounts to list; harmNone leaves this step
  // out.
  damage();
  await open(BattleHarmInfoView);
};

export const harmNone = async () => {
  await battle();
  await open(BattleHarmInfoView);
};

export const spCells = async () => {
  await battle(21);
  await open(BattleSpCellInfoView2);
  await wait(0.3);
};

export const freeBox = async () => {
  await battle();
  // Set before the view opens, so that the offered skill is there when it is drawn.
  data().otherInfo.freeSkill = entries(6)[0];
  await open(BattleFreeBoxView);
  await wait(0.5);
};

export const freeSpeed = async () => {
  await battle();
  await open(BattleFreeSpeedView);
};

export const relive = async () => {
  await battle();
  await open(BattleReliveView);
};

export const fightTip = async () => {
  await battle();
  await open(BattleStartFightTip);
};

/**
 * Plays no fight: it writes the outcome and a made-up report, then opens the result window. The
 * state and the report are both set from battleResult, so they agree. The rewards are cut to the
 * first few; 5 keeps the whole list, where item 40000 occurs twice, and 0 leaves it empty.
 */
async function finish(battleResult: 0 | 1, rewards = 5): Promise<void> {
  await battle();
  damage();
  data().battleInfo.SetBattleState(battleResult ? BattleState.Win : BattleState.Fail);
  const reward = (itemId: number, num: number) => PB_SCBattleReward.create({ itemId, num });
  const rewardList = [
    reward(40000, 1200),
    reward(40001, 20),
    reward(40004, 30),
    reward(40002, 5),
    reward(40000, 7),
  ].slice(0, rewards);
  data().SetFinishInfo(
    PB_SCBattleReport.create({ battleResult, battleMode: 0, battleRound: 12, battleParam: [1], rewardList }),
  );
  await open(BattleFinishView);
  await wait(1.6);
}

export const finishWin = () => finish(1);
export const finishNote = async () => {
  await finishWin();
  // The top layer is opened before TopInfo is set, so that the note has a place to appear. The row
  // is the fifth mission, and without it the plain result remains.
  await open(TopLayerView);
  const row = Cfg.CfgDailyMissionData?.missions[4];
  if (row) TaskData.Inst().TopInfo = row;
  await wait(0.6);
};
export const finishLoss = () => finish(0);
export const finishEmpty = () => finish(0, 0);

export const keepEntry = async () => {
  await battle();
  for (const entry of entries(1, 5, 8, 45, 22, 47, 304)) data().AddSkill(entry);
  // The list is computed here, after the skills were added, and handed to the window as its
  // parameter.
  await open(BattleSaveSkillView, data().GetShowSkillListData(true));
};

export const keepEntryChosen = async () => {
  await keepEntry();
  ViewManager.Inst().getView(BattleSaveSkillView)?.viewNode.PlayBtn.click();
  // Long enough to see what follows the button, well past the opening of the window.
  await wait(4);
};

export const pauseBeforeSkills = async () => {
  await battle();
  await open(BattlePauseView);
};
