import { CfgManager } from '../../core/config/CfgManager';
import { LogWxError } from '../../core/log/Debugger';
import { Views } from '../../core/mod/Views';
import { NodePools } from '../../core/pool/NodePools';
import { Language } from '../../core/text/Language';
import type { Component } from '../../engine/Component';
import type { Node } from '../../engine/Node';
import { Time } from '../../engine/Time';
import { ViewManager } from '../../ui/view/ViewManager';
import { SceneEffect } from '../fight/SceneEffect';
import type { BaseBattleScene } from '../state/BaseBattleScene';
import { BattleAction } from '../state/BattleAction';
import type { StartData } from '../state/battleClasses';
import { BattleCtrl } from '../state/BattleCtrl';
import type { CfgWaves } from '../state/rows';
import { RunningBattle } from '../state/RunningBattle';

/** Seconds under the cover after which something will not come any more. */
const PATIENCE = 40;

/**
 * Begins a battle: covers the screen, loads the stage's waves and what it is played on side by side, and binds them
 * when both are there. Whoever leaves the battle meanwhile is not brought back by what arrives late.
 */
export abstract class LoadBattle extends BattleAction {
  private waves: CfgWaves | undefined;
  private scene: BaseBattleScene | undefined;
  private covered = false;

  constructor(readonly data: StartData) {
    super();
  }

  override Execute(): void {
    this.takeStage();
    SceneEffect.Inst().PlayLoadScene(
      () => this.LoadScene(),
      () => this.settled,
    );
    let left = PATIENCE;
    const watch = Time.I.every(1, () => {
      left -= 1;
      if (!this.settled && left > 0) return;
      Time.I.cancel(watch);
      if (!this.settled) this.fail();
    });
  }

  /** The battle can be seen, or will never be. */
  private get settled(): boolean {
    return !this.wanted || this.scene?.isLoaded === true;
  }

  /** Tells the sides which stage they play; no other battle can begin from then on. */
  protected takeStage(): void {
    const { battleInfo } = RunningBattle.Inst().data;
    battleInfo.sceneType = this.data.sceneType;
    battleInfo.sceneId = this.data.sceneId;
  }

  /** Loads the templates, and calls `BindScene` when they are there. */
  protected abstract loadNodes(): void;
  /** The scene, once all that belongs to it has been loaded. */
  protected abstract readonly ready: BaseBattleScene | undefined;
  /** Places the scene, starts it and opens its HUD. */
  protected abstract begin(scene: BaseBattleScene, waves: CfgWaves): void;

  protected LoadScene(): void {
    if (this.covered || !this.wanted) return;
    this.covered = true;
    const views = ViewManager.Inst();
    if (views.IsOpened('LoginView')) views.CloseView('LoginView');
    views.ShowBattle(true);
    const { sceneId, sceneType } = this.data;
    CfgManager.Inst().GetWaves(
      sceneId,
      sceneType,
      (waves) => {
        this.waves = waves;
        this.BindScene();
      },
      () => this.fail(),
    );
    this.loadNodes();
  }

  protected BindScene(): void {
    const { waves, ready } = this;
    if (this.isDone || !this.wanted || !waves || !ready) return;
    this.isDone = true;
    this.scene = ready;
    this.begin(ready, waves);
  }

  /** Makes a node from a template while the battle is still wanted. */
  protected load(path: string, message: string, done: (make: () => Node) => void): void {
    NodePools.Inst()
      .load(path)
      .then(
        (make) => {
          if (this.wanted) done(make);
        },
        (error: unknown) => {
          LogWxError(message, path, error);
          this.fail();
        },
      );
  }

  /** False once the player has left, or another battle has begun. */
  protected get wanted(): boolean {
    return RunningBattle.Inst().headAction === this;
  }

  /** Back to the home screen: the battle would wait for ever. */
  private fail(): void {
    if (!this.wanted) return;
    BattleCtrl.Inst().ExitBattle(false);
    Views.Inst().Center(Language.BreakLIne.noNet);
  }
}

/** The scene on a node that was made for it. */
export function sceneOn<T extends Component & BaseBattleScene>(node: Node, Scene: new () => T): T {
  return node.get(Scene) ?? node.add(Scene);
}
