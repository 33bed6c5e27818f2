import { EventCtrl } from '../../src/core/base/EventCtrl';
import { SmartDatRouter } from '../../src/core/base/SmartDatRouter';
import { Timer } from '../../src/core/base/Timer';
import { Running } from '../../src/engine/Running';
import { Stage } from '../../src/engine/Stage';
import { Time } from '../../src/engine/Time';
import { Tweens } from '../../src/engine/Tween';

/** What a closed view must not leave behind. */
export function living() {
  let nodes = 0;
  Stage.I.root.walk(() => (nodes += 1));
  return {
    nodes,
    watchers: SmartDatRouter.routerHandles.size,
    timers: Timer.Inst().count,
    delayed: Time.I.waiting,
    subscriptions: EventCtrl.Inst().count,
    tweens: Tweens.I.count,
    components: Running.I.count,
  };
}
