import type { Component } from './Component';
import { guard, report } from './Errors';
import { Phase, Time } from './Time';
import { only } from './World';

/** Calls `start` and `update` of the components in the running scene, in the order in which they came. */
export class Running {
  static get I(): Running {
    return only(Running);
  }

  private list: (Component | undefined)[] = [];
  private holes = 0;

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

  private update(one: Component, dt: number): void {
    try {
      one.update?.(dt);
    } catch (error) {
      report(error);
    }
  }

  /** What is added during a step begins with the next one. */
  private step(dt: number): void {
    const list = this.list;
    const count = list.length;
    for (let i = 0; i < count; i++) {
      const one = list[i];
      if (!one) continue;
      if (!one.started) this.start(one);
      if (one.running) this.update(one, dt);
    }
    if (this.holes > 0) {
      this.list = this.list.filter((one) => one !== undefined);
      this.holes = 0;
    }
  }
}
