import { EventCtrl } from '../../core/base/EventCtrl';
import type { StartTables } from '../../core/config/StartTables';
import { ConstValue } from '../../core/enums/ConstValue';
import { ROLE_SETTING_TYPE } from '../../core/enums/Role';
import { ChannelAgent } from '../../core/host/ChannelAgent';
import { RoleCtrl } from '../../core/model/RoleCtrl';
import { RoleData } from '../../core/model/RoleData';
import { LH } from '../../core/text/LH';
import type { Vec } from '../../engine/geometry';
import { clamp } from '../../engine/math';
import { Time } from '../../engine/Time';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { ViewLayer } from '../../ui/view/ViewLayer';
import { UiComponent } from '../../uikit/UiComponent';
import { UiObject } from '../../uikit/UiObject';
import type { HeroObj } from '../board/HeroObj';
import { BattleView } from '../hud/BattleView';
import { BattleScene } from '../scene/BattleScene';
import { CELL_WIDTH } from '../state/BattleConst';
import { BattleCtrl } from '../state/BattleCtrl';
import { BattleData } from '../state/BattleData';
import { BattleEventType } from '../state/BattleEvents';
import { borrow } from './borrow';
import { type Cell, cellOf, cellsOf, isAt } from './cells';
import { GuideFinger } from './GuideFinger';

type Step = StartTables['CfgBattleGuide']['step'][number];

/** What a step asks for. */
enum Kind {
  Swap = 1,
  Discard,
  Take,
  Fight,
  Speed,
}

/** Seconds until the first step. */
const START = 0.5;
/** Before these steps the player may look at what the last one has done. */
const CALM_STEPS: readonly number[] = [2, 3, 4];
const CALM = 1;
/** How often it is looked whether the board has come to rest. */
const LOOK = 0.05;

/**
 * Leads a new player through the first battle, one step after the other. Everything is dark but the place to act at; a
 * finger shows what to do there, and doing it brings the next step. The battle's board takes no other move meanwhile.
 */
@BaseView.registView
export class BattleGuideView extends BaseView {
  override readonly viewRegcfg = {
    UIPackName: 'BattleGuide',
    ViewName: 'BattleGuideView',
    LayerType: ViewLayer.Normal + 5,
  };
  override readonly viewNode = nodes({ Block: UiComponent, Lifted: UiObject, Word: UiComponent, ShouZhi: GuideFinger });
  override readonly extendsCfg = [{ ResName: 'GuideFinger', ExtendsClass: GuideFinger }];
  private next = 0;
  private step: Step | undefined;
  private timer = 0;
  /** The last step is done; whoever leaves before begins anew. */
  private isOver = false;
  /** Puts back what the present step has changed. */
  private undo: (() => void)[] = [];

  private readonly show: Readonly<Record<Kind, (step: Step) => void>> = {
    [Kind.Swap]: (step) => this.showMove(step),
    [Kind.Discard]: (step) => this.showMove(step),
    [Kind.Take]: () => this.showCard(),
    [Kind.Fight]: () => this.showSteps(),
    [Kind.Speed]: () => this.showSpeed(),
  };

  override InitData(): void {
    BattleData.Inst().guideStepIndex = 0;
  }

  override OpenCallBack(): void {
    const events = EventCtrl.Inst();
    events.on(BattleEventType.Swap, this.onSwap, this);
    events.on(BattleEventType.Discard, this.onDiscard, this);
    events.on(BattleEventType.SetSelectSkill, this.CheckStep, this);
    // Not before: opening has made the view visible.
    this.Hide(true);
    this.timer = Time.I.after(START, () => this.CheckStep());
  }

  override CloseCallBack(): void {
    const data = BattleData.Inst();
    if (this.isOver) this.SetGuideFlag();
    data.SetGuide(false);
    this.leaveStep();
    data.battleInfo.isGuiding = false;
    const events = EventCtrl.Inst();
    events.off(BattleEventType.Swap, this.onSwap, this);
    events.off(BattleEventType.Discard, this.onDiscard, this);
    events.off(BattleEventType.SetSelectSkill, this.CheckStep, this);
  }

  /** The screen has another shape: the light must follow what it falls on. */
  override WindowSizeChange(): void {
    const { step } = this;
    if (!step || this.view.alpha === 0) return;
    this.leaveStep();
    this.Hide(true);
    // The garden and the HUD move, too, some of them after this view.
    this.timer = Time.I.after(LOOK, () => this.HandleStep(step));
  }

  // From step to step

  private CheckStep(): void {
    this.leaveStep();
    // However that step ends, the battle goes on.
    if (this.step?.guide_id === Kind.Fight) this.release();
    const data = BattleData.Inst();
    const step = data.GetGuideStepCfg(this.next);
    if (!step) {
      console.log('指引结束');
      this.isOver = true;
      this.closeView();
      return;
    }
    const event = ConstValue.BehaveTypeToGuide[step.seq];
    if (event) ChannelAgent.Inst().Behaveious(event);
    data.guideStepIndex = this.next;
    this.next += 1;
    this.step = step;
    const moves = step.guide_id === Kind.Swap || step.guide_id === Kind.Discard;
    if (moves) this.whenCalm(CALM_STEPS.includes(step.seq) ? CALM : 0, () => this.HandleStep(step));
    else this.HandleStep(step);
  }

  private HandleStep(step: Step): void {
    const { Block, Word } = this.viewNode;
    this.Hide(false);
    Block.setPage('show', step.guide_id);
    UH.SetText(Word, LH.GetLangCfgStrById(step.word));
    this.placeWord(cellOf(step.word_pos));
    this.show[step.guide_id as Kind]?.(step);
  }

  private leaveStep(): void {
    Time.I.cancel(this.timer);
    for (const back of this.undo.splice(0).reverse()) back();
  }

  private Hide(hide: boolean): void {
    this.view.alpha = hide ? 0 : 1;
  }

  /** Shows nothing until the pieces lie still, so that the finger points at the right ones. */
  private whenCalm(atLeast: number, then: () => void): void {
    this.Hide(true);
    const from = Time.I.now + atLeast;
    this.timer = Time.I.every(LOOK, () => {
      if (Time.I.now < from || !this.scene?.board.acceptsMove) return;
      Time.I.cancel(this.timer);
      then();
    });
  }

  // Moves on the board

  private showMove({ step_param_1, step_param_2, step_param_3 }: Step): void {
    const from = cellOf(step_param_1);
    const to = cellOf(step_param_2);
    const { x, y } = this.placeOf(from);
    const end = this.placeOf(to);
    const rect = this.viewNode.Block.getChild('Rect');
    if (rect) {
      const upright = from.column === to.column;
      rect.setSize(CELL_WIDTH * (upright ? 1 : 2), CELL_WIDTH * (upright ? 2 : 1));
      const middle = this.view.fromWorld((x + end.x) / 2, (y + end.y) / 2);
      rect.setPosition(middle.x - rect.width / 2, middle.y - rect.height / 2);
    }
    for (const cell of cellsOf(step_param_3)) this.lift(cell);
    this.viewNode.ShouZhi.ShowShouZhi(x, y, [to.column - from.column, to.row - from.row]);
  }

  /** Brings a piece into the light until the step is over. */
  private lift({ row, column }: Cell): void {
    const hero = this.scene?.GetHero(row, column);
    const home = hero?.node.parent;
    if (!hero || !home) return;
    const { node, initPos } = hero;
    this.viewNode.Lifted.node.adopt(node);
    node.touch = 'none';
    this.undo.push(() => {
      // Merged by now, it is on its way out.
      if (!node.isValid || node.parent !== this.viewNode.Lifted.node) return;
      home.addChild(node);
      node.setPosition(initPos.x, initPos.y);
      if (this.scene?.GetHero(hero.i, hero.j) === hero) node.touch = 'self';
    });
  }

  /** The pieces have changed places already. */
  private onSwap(atFirst: HeroObj, atSecond: HeroObj): void {
    const { step } = this;
    if (step?.guide_id !== Kind.Swap) return;
    if (isAt(atFirst, cellOf(step.step_param_1)) && isAt(atSecond, cellOf(step.step_param_2))) this.CheckStep();
  }

  /** The battle waits for the offer that comes of it. */
  private onDiscard(hero: HeroObj): void {
    const { step } = this;
    if (step?.guide_id !== Kind.Discard || !isAt(hero, cellOf(step.step_param_1))) return;
    this.leaveStep();
    this.Hide(true);
    BattleData.Inst().battleInfo.isGuiding = true;
  }

  // What the HUD lends

  private showCard(): void {
    const card = this.hud?.SkillSelect.Skill1;
    if (!card) return;
    this.undo.push(borrow(card, this.view, this.viewNode.Word));
    this.point(card);
    this.onceClicked(card, () => {
      this.SetGuideFlag();
      this.CheckStep();
    });
  }

  private showSteps(): void {
    const counter = this.hud?.StepInfo;
    if (!counter) return;
    this.undo.push(borrow(counter, this.view, this.viewNode.Word));
    this.point(counter.getChild('JumpStepBtn') ?? counter);
    this.onceClicked(counter, () => this.CheckStep());
    const { Block } = this.viewNode;
    const around = Block.getChild('Block');
    if (around) this.onceClicked(around, () => this.CheckStep());
  }

  private showSpeed(): void {
    const button = this.hud?.AddSpeedBtn;
    if (!button) return;
    // The hand lies to the right of its tip, and the button at the screen's edge.
    const { x, y } = button.toWorld(button.width * 0.3, button.height * 0.7);
    this.viewNode.ShouZhi.End(x, y, () => this.CheckStep());
    this.onceClicked(button, () => this.CheckStep());
  }

  private release(): void {
    const { scene } = this;
    BattleData.Inst().battleInfo.isGuiding = false;
    // A board that still moves begins the fight itself when it has come to rest.
    if (scene?._isCanCtrl && !scene.board.isMending) scene.CheckStep();
  }

  /** At its lower edge, so that the hand leaves its words free. */
  private point(at: UiObject): void {
    const { x, y } = at.toWorld(at.width * 0.6, at.height * 0.93);
    this.viewNode.ShouZhi.ShowShouZhi(x, y);
  }

  private onceClicked(object: UiObject, done: () => void): void {
    object.onClick(done, this);
    this.undo.push(() => object.offClick(done, this));
  }

  /** From now on the player never begins here again. */
  private SetGuideFlag(): void {
    if (!RoleData.Inst().IsGuide()) return;
    RoleCtrl.Inst().SendRoleSystemSetReq([{ systemSetType: ROLE_SETTING_TYPE.SettingGuide, systemSetParam: 1 }]);
  }

  // Places

  private get scene(): BattleScene | undefined {
    const { battleScene } = BattleCtrl.Inst();
    return battleScene instanceof BattleScene ? battleScene : undefined;
  }

  private get hud(): ReturnType<BattleView['GetViewNode']> | undefined {
    const { hud } = BattleCtrl.Inst();
    return hud instanceof BattleView ? hud.GetViewNode() : undefined;
  }

  private placeOf({ row, column }: Cell): Vec {
    return this.scene?.battleBG.GetWorldPos(row, column) ?? { x: 0, y: 0 };
  }

  /** Around a cell, but always on the screen. */
  private placeWord(cell: Cell): void {
    const { Word } = this.viewNode;
    const { x, y } = this.placeOf(cell);
    const at = this.view.fromWorld(x, y);
    const left = clamp(at.x - Word.width / 2, 0, this.view.width - Word.width);
    Word.setPosition(left, at.y - Word.height / 2);
  }
}
