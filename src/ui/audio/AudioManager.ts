import { CommonEvent } from '../../core/base/CommonEvent';
import { EventCtrl } from '../../core/base/EventCtrl';
import { SingletonCom } from '../../core/base/SingletonCom';
import { ROLE_SETTING_TYPE } from '../../core/enums/Role';
import { Debugger } from '../../core/log/Debugger';
import { Outside } from '../../core/model/Outside';
import { RoleData } from '../../core/model/RoleData';
import { Node } from '../../engine/Node';
import { platform } from '../../engine/platform/Platform';
import { AudioSource } from '../../engine/sound/AudioSource';
import { type Clip, Clips } from '../../engine/sound/Clips';
import { Stage } from '../../engine/Stage';
import { Time } from '../../engine/Time';
import { UiPackages } from '../../uikit/UiPackages';
import { UiSound } from '../../uikit/UiSound';
import { ResManager } from '../res/ResManager';
import { ResPath } from '../res/ResPath';
import { AudioTag, AudioTagType } from './AudioTag';
import { SoundSources } from './SoundSources';

/** Effects at the same time. */
const MOST = 24;
/** Seconds after which an effect is stopped, and between two looks for such. */
const LONGEST = 5;
/** Milliseconds before the same sound of a battle may start again. */
const GAP = 200;
/** A button that closes its window clicks twice at once; one click is enough. */
const CLICK_GAP = 50;

/** Plays the music and the sounds of the whole game, as far as the player's settings allow. */
export class AudioManager extends SingletonCom {
  /** There from the first call on. */
  static override Inst<T extends SingletonCom>(this: new () => T): T {
    const found = SingletonCom.Inst.call(this) as T | undefined;
    return found ?? Stage.I.root.addChild(new Node(this.name)).add(this);
  }

  private audioSource!: AudioSource;
  private sources!: SoundSources;
  private readonly pools = new Map<string, Clip>();
  private readonly loadedBg = new Set<string>();
  /** The music last started while music was on. */
  private lastBgTag: string | undefined;
  /** The music last asked for; an earlier one that arrives late stays silent. */
  private wantedBg: string | undefined;
  /** Sound → the game's milliseconds before which it is not started again. */
  private readonly playAudioQueue = new Map<string, number>();
  private readonly clipLoadingCalls = new Map<string, ((clip: Clip) => void)[]>();

  override onLoad(): void {
    super.onLoad();
    this.audioSource = this.node.add(AudioSource);
    const channels = platform().soundChannels;
    // Browsers have no limit to tell.
    if (channels !== undefined) console.log('最大音效播放数量：', channels);
    const most = channels === undefined ? MOST : Math.min(MOST, channels - 2);
    this.sources = new SoundSources(() => this.node.add(AudioSource), most);
    this.every(LONGEST, () => this.sources.sweep(LONGEST));
    EventCtrl.Inst().on(CommonEvent.GAME_SHOW, this.OnGameShow, this);

    const outside = Outside.Inst();
    outside.PlayMusic = (on) => (on ? this.RePlayBg() : this.StopBg());
    outside.PlaySounds = (on) => (on ? this.ReEffect() : this.StopEffect());
    const kit = UiSound.I;
    kit.buttonSound = ResPath.Audio(AudioTag.TongYongClick);
    kit.player = (name) => this.PlaySceneAudio(fileOf(name), CLICK_GAP);
  }

  override onDestroy(): void {
    EventCtrl.Inst().off(CommonEvent.GAME_SHOW, this.OnGameShow, this);
    super.onDestroy();
  }

  // Music

  /** The music names are also those of the UI packages that hold the music. */
  PlayBg(name: string): void {
    this.wantedBg = name;
    if (!this.loadedBg.has(name)) {
      ResManager.Inst()
        .LoadPackage(name)
        .then(() => {
          this.loadedBg.add(name);
          if (this.wantedBg === name) this.PlayBg(name);
        })
        .catch((error: unknown) => console.error('The music could not be loaded:', name, error));
      return;
    }
    if (this.audioSource.clip && !this.musicOn) return;
    const clip = this.pools.get(name);
    if (clip) this.startBg(name, clip);
    else this.loadBg(name);
  }

  RePlayBg(): void {
    if (!this.audioSource.playing) this.audioSource.play();
  }

  StopBg(): void {
    this.audioSource.stop();
  }

  BgVolume(volume: number): void {
    this.audioSource.volume = volume;
  }

  // Sounds

  /** The sounds that UI packages play by themselves. */
  ReEffect(): void {
    UiSound.I.volume = 1;
  }

  StopEffect(): void {
    UiSound.I.volume = 0;
  }

  Play(name: string, kind = AudioTagType.scene): void {
    if (kind === AudioTagType.scene) this.PlaySceneAudio(name);
    else this.PlayUIAudio(name);
  }

  /** Left out when the same sound began less than `gap` milliseconds ago. */
  PlaySceneAudio(name: string, gap = GAP): void {
    const now = Time.I.now * 1000;
    if (now < (this.playAudioQueue.get(name) ?? 0) - 1e-3) return;
    this.playAudioQueue.set(name, now + gap);
    this.PlayUIAudio(name);
  }

  PlayUIAudio(name: string): void {
    if (this.effectsOn) this.GetClip(name, (clip) => this.sources.play(clip));
  }

  /** Has it ready before it is needed. */
  PreloadClip(name: string): void {
    this.GetClip(name, () => undefined);
  }

  private get musicOn(): boolean {
    return RoleData.Inst().GetRoleSystemSetInfo(ROLE_SETTING_TYPE.SettingMusic) !== 1;
  }

  private get effectsOn(): boolean {
    return RoleData.Inst().GetRoleSystemSetInfo(ROLE_SETTING_TYPE.SettingAudio) !== 1;
  }

  private GetClip(name: string, done: (clip: Clip) => void): void {
    const there = this.pools.get(name);
    if (there) {
      done(there);
      return;
    }
    const path = ResPath.Audio(name);
    const waiting = this.clipLoadingCalls.get(path);
    if (waiting) {
      waiting.push(done);
      return;
    }
    this.clipLoadingCalls.set(path, [done]);
    Clips.I.load(path)
      .then((clip) => {
        this.pools.set(name, clip);
        const calls = this.clipLoadingCalls.get(path) ?? [];
        this.clipLoadingCalls.delete(path);
        for (const call of calls) call(clip);
      })
      .catch((error: unknown) => {
        // Nobody wants to hear them when the sound comes minutes later.
        this.clipLoadingCalls.delete(path);
        console.error('The sound could not be loaded:', name, error);
      });
  }

  private loadBg(name: string): void {
    const path = UiPackages.I.get(name)?.sounds?.[name];
    if (!path) {
      Debugger.LogError(AudioManager.name, name);
      return;
    }
    Clips.I.load(path)
      .then((clip) => {
        this.pools.set(name, clip);
        if (this.wantedBg === name) this.PlayBg(name);
      })
      .catch((error: unknown) => console.error('The music could not be loaded:', name, error));
  }

  private startBg(name: string, clip: Clip): void {
    this.audioSource.clip = clip;
    this.audioSource.loop = true;
    if (!this.musicOn) return;
    this.lastBgTag = name;
    this.audioSource.play();
  }

  /** The host had taken the sound away, as a call does. */
  private OnGameShow(): void {
    console.log('AudioManager OnGameShow!!!!!!!!!!', this.audioSource.playing, this.lastBgTag);
    if (this.lastBgTag === undefined) return;
    if (this.audioSource.playing) this.audioSource.play();
    else this.PlayBg(this.lastBgTag);
  }
}

/** The kit names a sound by its path or as "Package/item". */
function fileOf(name: string): string {
  const [first = '', item = ''] = name.split('/');
  const path = UiPackages.I.get(first)?.sounds?.[item] ?? name;
  return path.slice(path.lastIndexOf('/') + 1);
}
