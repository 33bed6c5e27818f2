import { Container } from 'pixi.js';
import { Component } from '../../src/engine/Component';
import { Node } from '../../src/engine/Node';
import { Stage } from '../../src/engine/Stage';
import { Time } from '../../src/engine/Time';
import { newWorld } from '../../src/engine/World';
import { share, work } from '../battles/threads';
import { type Measured, median } from './Measured';

const COUNT = 2000;
const RUNS = 60;
/** The first ones teach the machine what is asked of it. */
const WARM = 20;
/** Each thread compiles the same code anew, and about every fourth one with less luck. */
const THREADS = 7;

class Mover extends Component {
  private turn = 0;

  override update(): void {
    this.turn += 1;
    const { node } = this;
    node.setPosition(this.turn, this.turn * 2);
    node.angle = this.turn;
    node.setScale(1 + (this.turn % 10) / 10);
  }
}

function compare(): number {
  newWorld();
  const field = Stage.I.root.addChild(new Node());
  for (let i = 0; i < COUNT; i++) field.addChild(new Node()).add(Mover);
  const bare = new Container();
  for (let i = 0; i < COUNT; i++) bare.addChild(new Container());
  let turn = 0;
  const moveBare = (): void => {
    turn += 1;
    for (const one of bare.children) {
      one.position.set(turn, turn * 2);
      one.rotation = turn / 57;
      one.scale.set(1 + (turn % 10) / 10);
    }
    for (const one of bare.children) one.updateLocalTransform();
  };
  const moveNodes = (): void => {
    Time.I.step();
    for (const one of field.children) one.view.updateLocalTransform();
  };
  const timed = (work: () => void): number => {
    const start = performance.now();
    for (let i = 0; i < 20; i++) work();
    return performance.now() - start;
  };
  // By turns, so that both meet the same machine.
  const ratios = Array.from({ length: RUNS }, () => timed(moveNodes) / timed(moveBare));
  newWorld();
  return median(ratios.slice(WARM));
}

work(() => Promise.resolve(compare()));

/** A node that is moved, turned and scaled by a component, beside a bare container of the renderer. */
export async function measure(): Promise<Measured[]> {
  const ratios: number[] = [];
  for (let i = 0; i < THREADS; i++) ratios.push(...(await share<number, number>([i + 1], import.meta.url, 1)));
  const value = Math.min(...ratios);
  return [{ what: 'a node with a component, beside a bare container', value, budget: 1.3, unit: '×' }];
}
