import { Cfg } from '../../core/config/Cfg';
import type { CfgSkillData } from '../../core/config/rows';
import { FunOpen } from '../../core/mod/FunOpen';
import { Mod } from '../../core/mod/Mod';
import { MathHelper } from '../../core/util/MathHelper';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { SceneEffect } from '../scene/SceneEffect';
import { SceneEffectConfig } from '../scene/SceneEffectConfig';
import { SceneBoxIsHero } from '../state/BattleConst';
import { OfferType } from '../state/BattleEnums';
import { RandomSkillListAction } from '../state/RandomSkillListAction';
import type { CfgStageData } from '../state/rows';
import { RunningBattle } from '../state/RunningBattle';
import type { BattleBoard } from './BattleBoard';
import type { HeroObj } from './HeroObj';

type GroupOf = (stage: CfgStageData) => number;

/** The green, the blue and the purple box: how each opens, and which entries are in it. */
const BOXES = [
  { effect: SceneEffectConfig.Box1, group: (({ green_entry_id }) => green_entry_id) satisfies GroupOf as GroupOf },
  { effect: SceneEffectConfig.Box2, group: (({ blue_entry_id }) => blue_entry_id) satisfies GroupOf as GroupOf },
  { effect: SceneEffectConfig.Box3, group: (({ purple_entry_id }) => purple_entry_id) satisfies GroupOf as GroupOf },
];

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
    const box = this.boxList.pop();
    if (box) this.OpenBox(box);
    else this.board.CheckSanXiao();
  }

  private OpenBox(box: HeroObj): void {
    const { board } = this;
    const { scene } = board;
    scene._isCanCtrl = false;
    const quality = box.stage >= 2 && box.stage <= 3 ? box.stage : 1;
    const kind = BOXES[quality - 1] ?? BOXES[0];
    if (!kind) return;
    const group = kind.group(scene.dataModel.curStage.data);
    AudioManager.Inst().Play(AudioTag.baoxiangdan);
    SceneEffect.Inst().Play(
      kind.effect,
      undefined,
      { x: box.node.worldX, y: box.node.worldY },
      () => board.RemoveHero(box),
      () => this.offer(quality, group),
    );
  }

  private offer(quality: number, group: number): void {
    const { scene } = this.board;
    if (!scene.node.isValid) return;
    const { data, sceneType } = scene.battleInfo;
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
    if (!FunOpen.Inst().GetFunIsOpen(Mod.BattleFreeSpeed.BoxSkill).is_open) return undefined;
    if (!MathHelper.RandomResult(rule.rates)) return undefined;
    return data.RandomSkillList([0], rule.entry_group_type)[0];
  }
}
