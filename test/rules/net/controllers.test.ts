/*
 * Checks how controllers and data objects are brought to life and told of events, with small
 * classes that write each step into an array. The game's real controllers are then held against
 * the order list and against protocol.txt. Each test starts in a fresh world.
 */
import { controllers } from '#controllers';
import { readFileSync } from 'node:fs';
import { beforeEach, expect, test } from 'vitest';
import { BaseCtrl } from '../../../src/core/net/BaseCtrl';
import { CTRL_ORDER, CtrlManager } from '../../../src/core/net/CtrlManager';
import { DataBase } from '../../../src/core/net/DataBase';
import { DataManager } from '../../../src/core/net/DataManager';
import { registerMessages } from '../../../src/core/net/messageIds';
import { Errors } from '../../../src/engine/Errors';
import { NodePlatform } from '../../../src/engine/platform/NodePlatform';
import { setPlatform } from '../../../src/engine/platform/Platform';
import { newWorld, only } from '../../../src/engine/World';

registerMessages();
const errors: unknown[] = [];
beforeEach(() => {
  newWorld();
  setPlatform(new NodePlatform());
  errors.length = 0;
  // Set after newWorld, so that it sits on the Errors object of the world the test runs in.
  only(Errors).handler = (error) => errors.push(error);
});

test('controllers are all made, then started in their fixed order; one that fails stops no other', () => {
  const steps: string[] = [];
  const ctrl = (name: string, start = (): unknown => steps.push(`start ${name}`)): { Inst(): BaseCtrl } =>
    class extends BaseCtrl {
      constructor() {
        super();
        steps.push(`make ${name}`);
      }

      override initCtrl(): void {
        start();
      }
    };
  const fail = (): never => {
    throw new Error('broken');
  };
  // The keys are given as Task, Login, FunOpen but made as FunOpen, Login, Task, so the order does
  // not come from the object. Login throws in its start, which leaves one error and still lets
  // Task start.
  CtrlManager.Inst().Init({ TaskCtrl: ctrl('Task'), LoginCtrl: ctrl('Login', fail), FunOpen: ctrl('FunOpen') });
  expect(steps).toEqual(['make FunOpen', 'make Login', 'make Task', 'start FunOpen', 'start Task']);
  expect(errors).toEqual([new Error('broken')]);
});

test('every controller that the order names is in the game', () => {
  expect(CTRL_ORDER.filter((name) => !(name in controllers))).toEqual([]);
});

test.each(Object.entries(controllers))('%s handles its own messages, all of them', (name, type) => {
  // A line holds an id, a message and, for some, the controller that owns it.
  const own = readFileSync('test/rules/net/protocol.txt', 'utf8')
    .split('\n')
    .map((line) => line.split(' '))
    .filter(([, , owner]) => owner === name)
    .map(([, message]) => message);
  const cfg = only<BaseCtrl>(type).MsgCfg();
  expect(cfg.map(({ msgType }) => msgType.name).sort(), 'those of protocol.txt beside this file').toEqual(own.sort());
});

test('leaving an account reaches every data object that exists', () => {
  const left: string[] = [];
  class First extends DataBase {
    override onSwitch(): void {
      left.push('first');
      throw new Error('broken');
    }
  }
  class Second extends DataBase {
    override onSwitch(): void {
      left.push('second');
    }
  }
  First.Inst();
  // The second call must not enter the object twice, and the error thrown by First must not keep
  // Second from hearing.
  Second.Inst();
  Second.Inst();
  DataManager.Inst().onSwitch();
  expect(left).toEqual(['first', 'second']);
});
