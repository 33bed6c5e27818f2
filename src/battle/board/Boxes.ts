import { Cfg } from '../../core/config/Cfg';
import type { CfgSkillData } from '../../core/config/rows';
import { isModOpen } from '../../core/mod/FunOpen';
import { Mod } from '../../core/mod/Mod';
import { MathHelper } from '../../core/util/MathHelper';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { SceneEffect } from '../fight/SceneEffect';
import { type SceneEffectCfg, SceneEffectConfig } from '../fight/SceneEffectConfig';
import { SceneBoxIsHero } from '../state/BattleConst';
import { OfferType } from '../state/BattleEnums';
import { RandomSkillListAction } from '../state/RandomSkillListAction';
import type { CfgStageData } from '../state/rows';
import { RunningBattle } from '../state/RunningBattle';
import type { BattleBoard } from './BattleBoard';
import type { HeroObj } from './HeroObj';

/** A kind of box: how it opens, and which entries are in it. */
interface Box {
  effect: SceneEffectCfg;
  group: (stage: CfgStageData) => number;
}

const GREEN: Box = { effect: SceneEffectConfig.Box1, group: ({ green_entry_id }) => green_entry_id };
const BOXES: Readonly<Record<number, Box>> = {
  1: GREEN,
  2: { effect: SceneEffectConfig.Box2, group: ({ blue_entry_id }) => blue_entry_id },
  3: { effect: SceneEffectConfig.Box3, group: ({ purple_entry_id }) => purple_entry_id },
};

/** Opens the boxes of the board, one after the other: each offers skill entries. */
export class Boxes {
  private boxList: HeroObj[] = [];

  constructor(private readonly board: BattleBoard) {}

  get count(): number {
    return this.boxList.length;
  }

  /** Remembers a piece that is a box. */
  add(hero: HeroObj): void {
    if (hero.IsItem() && hero.stage > 0) this.boxList.push(hero);
  }

  clear(): void {
    this.boxList = [];
  }

  /** The newest box first; without one the board looks for lines. */
  HandleBoxList(): void {
    // A box may have left the board before its turn, and be another piece by now.
    while (this.boxList.length > 0) {
      const box = this.boxList.pop();
      if (!box?.IsItem() || this.board.GetHero(box.i, box.j) !== box) continue;
      this.OpenBox(box);
      return;
    }
    this.board.CheckSanXiao();
  }

  private OpenBox(box: HeroObj): void {
    const { board } = this;
    const { scene } = board;
    scene._isCanCtrl = false;
    const quality = box.stage in BOXES ? box.stage : 1;
    const { effect, group } = BOXES[quality] ?? GREEN;
    const entries = group(scene.dataModel.curStage.data);
    AudioManager.Inst().Play(AudioTag.baoxiangdan);
    let isTaken = false;
    const take = (): void => {
      // Afterwards it may stand on the board again as another piece.
      if (!isTaken) board.RemoveHero(box);
      isTaken = true;
    };
    SceneEffect.Inst().Play(effect, undefined, { x: box.node.worldX, y: box.node.worldY }, take, () => {
      if (!scene.node.isValid) return;
      // Without its effect it is still there.
      take();
      this.offer(quality, entries);
    });
  }

  private offer(quality: number, group: number): void {
    const { data, sceneType } = this.board.scene.battleInfo;
    const list = data.RandomSkillList([quality, 0, 0], group, SceneBoxIsHero.has(sceneType));
    RunningBattle.Inst().PushAction(RandomSkillListAction.Create(list, OfferType.Box));
    // Nobody will pick anything and let the battle go on.
    if (list.length === 0) this.board.MendMapCell();
  }

  /** The entry that a move with so many passes wins, if it wins one. */
  GetShowFreeSkillBox(passes: number): CfgSkillData | undefined {
    const { battleInfo } = this.board.scene;
    const { data } = battleInfo;
    const rule = Cfg.CfgEntry?.xiaochu_box[0];
    if (!rule || data.otherInfo.freeSkill || passes < rule.lianxiao_times) return undefined;
    if (battleInfo.roundProgerss < rule.round_begin) return undefined;
    if (battleInfo.totalFreeBoxTimes >= rule.round_max_times || battleInfo.freeBoxTimes >= rule.stage_max_times)
      return undefined;
    if (!isModOpen(Mod.BattleFreeSpeed.BoxSkill)) return undefined;
    if (!MathHelper.RandomResult(rule.rates)) return undefined;
    return data.RandomSkillList([0], rule.entry_group_type)[0];
  }
}
