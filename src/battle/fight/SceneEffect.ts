import { Singleton } from '../../core/base/Singleton';
import { Timer } from '../../core/base/Timer';
import { ChannelAgent } from '../../core/host/ChannelAgent';
import { Debugger } from '../../core/log/Debugger';
import { NodePools } from '../../core/pool/NodePools';
import { PackageData } from '../../core/start/PackageData';
import type { Vec } from '../../engine/geometry';
import type { Node } from '../../engine/Node';
import { Time } from '../../engine/Time';
import { UIEffectConf } from '../../ui/effect/UIEffectConf';
import { UISPineConf } from '../../ui/effect/UISPineConf';
import { UISpinePlayData } from '../../ui/effect/UISpinePlayData';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { ResPath } from '../../ui/res/ResPath';
import { UH } from '../../ui/res/UIHelper';
import { ViewLayer } from '../../ui/view/ViewLayer';
import { ViewManager } from '../../ui/view/ViewManager';
import { UiRoot } from '../../uikit/UiRoot';
import { loadingEffect } from '../state/BattleConst';
import { BattleObjTag } from '../state/BattleEnums';
import { RunningBattle } from '../state/RunningBattle';
import { type SceneEffectCfg, SceneEffectConfig } from './SceneEffectConfig';

/** Seconds between two questions whether the cover may lift, and until it is gone. */
const ASK = 0.1;
const OPENING = 1;

/** Plays the short effects of the battlefield, and covers the screen while a battle or its next garden is made. */
export class SceneEffect extends Singleton {
  /**
   * Shows an effect under `parent`, or on the battlefield of a side.
   * @param onGet gets the node first; with true the caller keeps it and gives it back himself.
   * @param onStop is told every time the effect stops.
   */
  Play(
    cfg: SceneEffectCfg,
    parent?: Node,
    worldPos?: Readonly<Vec>,
    onGet?: (node: Node) => boolean | void,
    onStop?: () => void,
    side = BattleObjTag.Player,
  ): void {
    NodePools.Inst().Get(cfg.path, (node) => {
      if (!node) {
        // Nothing is seen, but whoever waits for the end goes on.
        onStop?.();
        return;
      }
      const under = parent ?? RunningBattle.Inst().GetBattleScene(side)?.node;
      if (!under?.isValid) {
        NodePools.Inst().Put(node);
        return;
      }
      if (onGet?.(node)) return;
      under.addChild(node);
      if (worldPos) node.setWorldPosition(worldPos.x, worldPos.y);
      this.start(cfg, node, onStop);
    });
  }

  /** Loads every effect, so that none comes late in a battle whose rules wait for its end. */
  Prepare(done: () => void): void {
    const paths = new Set(Object.values(SceneEffectConfig).map(({ path }) => path));
    let left = paths.size;
    for (const path of paths) {
      NodePools.Inst().Get(path, (node) => {
        if (node) NodePools.Inst().Put(node);
        left -= 1;
        if (left === 0) done();
      });
    }
  }

  /**
   * Covers the screen.
   * @param onCovered is called once nothing can be seen any more.
   * @param isReady is asked from then on; the screen opens again when it says so.
   */
  PlayLoadScene(onCovered: () => void, isReady: () => boolean): void {
    ChannelAgent.FPS = PackageData.Inst().g_UserInfo.gameFPS.battle;
    const path = ResPath.UIEffect(loadingEffect(RunningBattle.Inst().data.battleInfo.sceneType));
    NodePools.Inst().Get(path, (node) => {
      // Without its cover a battle still begins.
      if (!node) {
        onCovered();
        return;
      }
      NodePools.Inst().Put(node);
      this.cover(path, onCovered, isReady);
    });
  }

  private start(cfg: SceneEffectCfg, node: Node, onStop: (() => void) | undefined): void {
    const kind = cfg.isSpine === undefined ? UISPineConf : UIEffectConf;
    const conf = node.get(kind);
    if (!conf) {
      Debugger.LogError(`SceneEffect特效未添加 ${kind.name} 配置组件`, cfg.path);
      return;
    }
    if (!conf.destroyAuto) Debugger.LogError('SceneEffect特效未设置自动销毁', cfg.path);
    conf.SetStopCallback(onStop);
    if (cfg.isSpine === undefined && cfg.animName !== undefined) conf.play(undefined, cfg.animName);
    else if (!conf.playOnAwake) conf.play();
  }

  private cover(path: string, onCovered: () => void, isReady: () => boolean): void {
    const root = UiRoot.I;
    const views = ViewManager.Inst();
    const host = UISpineShow.creat();
    host.setPivot(0.5, 0.5, true);
    host.setPosition(root.width / 2, root.height / 2);
    const order = views.AddOrder(ViewLayer.BgBlock);
    host.sortingOrder = order;
    root.addChild(host);
    host.LoadSpine(path, true, (node) => UH.reSizeByParent(node, { x: 0.5, y: 0.5 }));
    host.setCompFunc(() => {
      host.setCompFunc(undefined);
      onCovered();
      const ask = Timer.Inst().AddRunTimer(() => {
        if (!isReady()) return;
        Timer.Inst().CancelTimer(ask);
        host.play(playing(-1), true);
        Time.I.after(OPENING, () => {
          views.RemoveOrder(order);
          host.dispose();
        });
      }, ASK);
    });
    host.play(playing(1), true);
  }
}

/** Backwards it begins at second 1. */
function playing(timeScale: number): UISpinePlayData {
  const request = new UISpinePlayData();
  request.name = 'in';
  request.timeScale = timeScale;
  if (timeScale < 0) request.start = 1;
  return request;
}
