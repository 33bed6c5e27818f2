import { clamp } from '../../engine/math';
import { PublicPopupCtrl } from '../../ui/popup/PublicPopupCtrl';
import { BattleScene } from '../scene/BattleScene';
import { BattleCtrl } from '../state/BattleCtrl';
import { BattleData } from '../state/BattleData';
import { BattleModel, BattleState } from '../state/BattleEnums';
import { BattleDebugData } from './BattleDebugData';

/** Something that a tester can do to a battle. */
export interface BattleGMItemData {
  btnText: string;
  /** What is asked for; the answers come in this order. */
  paramList: readonly string[];
  /** The battles that it works in. */
  tags: ReadonlySet<BattleModel>;
  Func: (...values: number[]) => void;
}

const tell = (text: string): void => PublicPopupCtrl.Inst().Center(text);
const info = () => BattleData.Inst().battleInfo;

function mainScene(): BattleScene | undefined {
  const { battleScene } = BattleCtrl.Inst();
  return battleScene instanceof BattleScene ? battleScene : undefined;
}

/** The round that follows the present one is the one that was asked for. */
function jumpTo(round: number): void {
  const scene = BattleCtrl.Inst().GetBattleScene();
  if (!scene) return;
  const side = info();
  // Behind the last round there is none that could end the battle.
  const before = clamp(round - 1, 0, side.roundProgerssMax - 1);
  const rounds = scene.dataModel.curStage.RoundLength();
  side.SetSceneStageIndex(Math.floor(before / rounds));
  side.SetSceneRoundIndex((before % rounds) - 1);
  side.roundProgerss = before;
  tell('下回合将进行指定回合');
}

function addEntry(id: number): void {
  tell(`GM添加词条id ${id}`);
  const data = BattleData.Inst();
  const entry = data.GetSkillCfg(id);
  if (entry) data.AddSkill(entry);
}

/** One piece by its row and column, both counted from 1, or all of a hero. */
function raise(heroId: number, row: number, column: number): void {
  const board = mainScene()?.board;
  if (!board || info().GetBattleState() !== BattleState.SanXiao) {
    tell('三消阶段才可升级英雄');
    return;
  }
  if (row <= 0 || column <= 0) {
    board.HeroUpAll(heroId);
    return;
  }
  const hero = board.GetHero(row - 1, column - 1);
  if (hero && !hero.IsItem() && !hero.IsFull()) board.HeroUpByHero(hero, 1);
}

function loopWaves(count: number): void {
  BattleDebugData.Inst().monsterRoundCount = count;
  mainScene()
    ?.GetRoundActionQueue()
    .SetLoop(count === -1);
}

const item = (
  btnText: string,
  paramList: readonly string[],
  Func: BattleGMItemData['Func'],
  ...more: BattleModel[]
): BattleGMItemData => ({ btnText, paramList, Func, tags: new Set([BattleModel.Normal, ...more]) });

export const BattleGMList: readonly BattleGMItemData[] = [
  item('指定回合', ['回合数'], jumpTo, BattleModel.Defense),
  item('添加词条', ['词条id'], addEntry, BattleModel.Defense),
  item('升级英雄', ['英雄id', '行', '列'], raise),
  item('伤害比例', ['比例'], (factor = 1) => (info().globalAttackScale = factor), BattleModel.Defense),
  item('添加经验', ['经验'], (exp = 0) => info().AddExp(exp), BattleModel.Defense),
  item('秒杀怪物', [], () => mainScene()?.DieAll()),
  item('怪物波数', ['波数'], loopWaves),
];
