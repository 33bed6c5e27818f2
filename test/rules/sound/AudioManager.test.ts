/*
 * Checks which sounds the game starts, limits and silences, without an audio device. listen puts a
 * speaker into the client's platform that records what is started in heard, and stopping a sound
 * just marks its record. So names gives the whole history, while sounding gives what has not been
 * stopped. Clips take time to load, so the tests wait on the client's clock before they look.
 */
import { PB_SCRoleSystemSetInfo } from '#proto';
import { beforeEach, expect, test } from 'vitest';
import { CommonEvent } from '../../../src/core/base/CommonEvent';
import { EventCtrl } from '../../../src/core/base/EventCtrl';
import { RoleData } from '../../../src/core/model/RoleData';
import { Assets } from '../../../src/engine/assets/Assets';
import type { RunningSound } from '../../../src/engine/platform/Platform';
import type { Clip } from '../../../src/engine/sound/Clips';
import { AudioManager } from '../../../src/ui/audio/AudioManager';
import { AudioTag, AudioTagType } from '../../../src/ui/audio/AudioTag';
import { UiSound } from '../../../src/uikit/UiSound';
import { Client, newClient } from '../../support/client';

interface Heard extends RunningSound {
  name: string;
  loop: boolean;
  stopped: boolean;
}

let client: Client;
let heard: Heard[];
const names = (): string[] => heard.map(({ name }) => name);
const sounding = (): string[] => heard.filter(({ stopped }) => !stopped).map(({ name }) => name);

/** What the player hears, in the order in which it begins. */
function listen(channels?: number): void {
  heard = [];
  const play = ({ path }: Clip, volume: number, loop: boolean): RunningSound => {
    // stop changes the very record that lies in heard, so sounding drops it. A sound that runs out
    // by itself stays unmarked.
    const one = { name: path.slice('audio/'.length), volume, loop, stopped: false, stop: () => (one.stopped = true) };
    heard.push(one);
    return one;
  };
  Object.assign(client.platform, { speaker: { play }, soundChannels: channels });
}

/** 1 is off. */
function settings(music: number, sounds: number): void {
  // The place in the array is the type: settings(1, 0) sends type 0 with 1 and type 1 with 0, that
  // is music off and sounds on.
  const systemSetList = [music, sounds].map((systemSetParam, systemSetType) => ({ systemSetType, systemSetParam }));
  RoleData.Inst().SetRoleSystemSetInfo(PB_SCRoleSystemSetInfo.create({ systemSetList }));
}

beforeEach(async () => {
  client = await newClient();
  listen();
});

test('a sound of the battle keeps its distance to itself; a click never does', async () => {
  const audio = AudioManager.Inst();
  audio.PreloadClip(AudioTag.SanXiao);
  audio.PreloadClip(AudioTag.TongYongClick);
  await client.wait(0.1);
  // Calls at 0, 2, 4, 6 and 8 sixtieths of a second give one sound; the call at 12, which is 0.2 s
  // after the first, is heard again.
  for (let i = 0; i < 5; i++) {
    audio.Play(AudioTag.SanXiao);
    await client.wait(2 / 60);
  }
  expect(names()).toEqual(['sanxiao']);
  await client.wait(2 / 60);
  audio.Play(AudioTag.SanXiao);
  expect(names()).toEqual(['sanxiao', 'sanxiao']);

  for (let i = 0; i < 3; i++) audio.PlaySceneAudio(AudioTag.TongYongClick, 0);
  audio.Play(AudioTag.TongYongClick, AudioTagType.UI);
  expect(names().slice(2)).toEqual(Array(4).fill('dianjianniu'));
});

test('more sounds than sources are left out until one ends', async () => {
  // Leaves out the music. The set drops tags of equal value, since a repeated sound could be
  // refused for its distance instead of for the limit.
  const tags = [...new Set(Object.values(AudioTag))].filter((tag) => !/^zhujiemian$|Audio$/.test(tag));
  const audio = AudioManager.Inst();
  for (const tag of tags) audio.PreloadClip(tag);
  await client.wait(0.1);
  for (const tag of tags.slice(0, 30)) audio.Play(tag);
  // 30 calls find 24 sources, so 6 are dropped. They are not kept for later: after 6 s the next 30
  // calls give 24 again, which makes 48.
  expect(heard).toHaveLength(24);
  await client.wait(6);
  for (const tag of tags.slice(30, 60)) audio.Play(tag);
  expect(heard).toHaveLength(48);
});

test('a device with few channels keeps two of them free', async () => {
  // Built by hand, since the channels have to be in the platform before the client starts. Of the
  // 10 calls below, 8 - 2 = 6 are heard.
  client = new Client({});
  listen(8);
  await client.start();
  const audio = AudioManager.Inst();
  audio.PreloadClip(AudioTag.baoxiangquanbu);
  await client.wait(0.1);
  for (let i = 0; i < 10; i++) audio.PlayUIAudio(AudioTag.baoxiangquanbu);
  expect(heard).toHaveLength(6);
});

test('the player turns music and sounds off and on', async () => {
  const audio = AudioManager.Inst();
  audio.PlayBg(AudioTag.ZhuJieMian);
  await client.wait(0.1);
  expect(sounding()).toEqual(['zhujiemian']);
  expect(heard[0]?.loop).toBe(true);

  settings(1, 1);
  expect(sounding()).toEqual([]);
  // The battle begins in silence; the music that was there comes back.
  audio.PlayBg(AudioTag.ZhanDouAudio);
  await client.wait(0.1);
  audio.Play(AudioTag.SanXiao);
  UiSound.I.play(UiSound.I.buttonSound);
  EventCtrl.Inst().emit(CommonEvent.GAME_SHOW);
  await client.wait(0.1);
  expect(sounding()).toEqual([]);

  settings(0, 0);
  UiSound.I.play('Audio/click');
  await client.wait(0.1);
  // What was asked for during the silence is not made up for: the battle's music and sound stay
  // away, and the earlier piece starts afresh.
  expect(sounding()).toEqual(['zhujiemian', 'dianjianniu']);
});

test('of two pieces of music the one asked for last plays, and again after a call', async () => {
  const audio = AudioManager.Inst();
  audio.PlayBg(AudioTag.ZhuJieMian);
  audio.PlayBg(AudioTag.ZhanDouAudio);
  await client.wait(0.1);
  expect(sounding()).toEqual(['ZhanDouAudio']);
  EventCtrl.Inst().emit(CommonEvent.GAME_SHOW);
  // The first piece is not heard at all, as the second is asked for before it has loaded.
  // GAME_SHOW starts a fresh copy and stops the old one at once, without a wait.
  expect(names()).toEqual(['ZhanDouAudio', 'ZhanDouAudio']);
  expect(sounding()).toEqual(['ZhanDouAudio']);
});

test('a sound that could not be loaded does not play later', async () => {
  const { bundles } = Assets.I;
  const { file, document } = bundles;
  const fails = (): Promise<never> => Promise.reject(new Error('offline'));
  Object.assign(bundles, { file: fails, document: fails });
  const audio = AudioManager.Inst();
  audio.Play(AudioTag.ZhanDouShengLi);
  await client.wait(0.1);
  Object.assign(bundles, { file, document });
  audio.Play(AudioTag.SanXiao);
  audio.Play(AudioTag.ZhanDouShengLi, AudioTagType.UI);
  await client.wait(0.1);
  // 'shengli' is there once, from the second call: the failed one is not played late, nor does it
  // block the clip. Sorted, so that the order of loading does not matter.
  expect([...names()].sort()).toEqual(['sanxiao', 'shengli']);
});
