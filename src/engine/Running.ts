import type { Component } from './Component';
import { guard, report } from './Errors';
import { Phase, Time } from './Time';
import { only } from './World';

/** Calls `start` and `update` of the components in the running scene, in the order in which they came. */
export class Running {
  static get I(): Running {
    return only(Running);
  }

  private readonly list: (Component | undefined)[] = [];
  private holes = 0;
  /** So many at the list's front have had their `start`. */
  private known = 0;

  constructor() {
    Time.I.onStep(Phase.Components, (dt) => this.step(dt));
  }

  get count(): number {
    return this.list.length - this.holes;
  }

  add(component: Component): void {
    if (component.update || (component.start && !component.started)) this.list.push(component);
  }

  remove(component: Component): void {
    const at = this.list.indexOf(component);
    if (at < 0) return;
    this.list[at] = undefined;
    this.holes += 1;
  }

  /** It is called after all others from now on. */
  moveToEnd(component: Component): void {
    if (!component.running || !component.update) return;
    this.remove(component);
    this.list.push(component);
  }

  private start(one: Component): void {
    one.started = true;
    if (one.start) guard(() => one.start?.(), undefined);
    if (!one.update) this.remove(one);
  }

  /**
   * What is added during a step begins with the next one. Components are of many classes, which makes every look at one
   * slow: the list itself tells who has started and who still runs.
   */
  private step(dt: number): void {
    const { list, known } = this;
    const count = list.length;
    for (let i = 0; i < count; i++) {
      const one = list[i];
      if (!one) continue;
      if (i >= known && !one.started) {
        this.start(one);
        if (!one.running) continue;
      }
      try {
        one.update?.(dt);
      } catch (error) {
        report(error);
      }
    }
    this.known = count;
    if (this.holes > 0) this.closeHoles();
  }

  private closeHoles(): void {
    const { list, known } = this;
    let kept = 0;
    for (let i = 0; i < list.length; i++) {
      if (list[i]) list[kept++] = list[i];
      else if (i < known) this.known -= 1;
    }
    list.length = kept;
    this.holes = 0;
  }
}
