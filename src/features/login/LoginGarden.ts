import { PackageData } from '../../core/start/PackageData';
import { tween } from '../../engine/Tween';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { clip } from '../../ui/effect/UISpinePlayData';
import type { UISpineShow } from '../../ui/effect/UISpineShow';
import type { EGLoader } from '../../ui/res/EGLoader';
import { ResPath } from '../../ui/res/ResPath';
import type { UiComponent } from '../../uikit/UiComponent';
import { GardenHeroes } from './GardenHeroes';

/** Seconds in which the music becomes as loud as it is. */
const MUSIC_RISES = 4;

interface Places {
  readonly logo: EGLoader;
  readonly uiSpineShow: UISpineShow;
  readonly Hero: readonly UISpineShow[];
}

/** What lives on the login screen: the light behind the title, the title itself, and the plants on the lawn. */
export class LoginGarden {
  private heroes: GardenHeroes | undefined;

  constructor(
    private readonly root: UiComponent,
    private readonly of: Places,
  ) {}

  /** Calls `done` when there is enough to be looked at. */
  load(done: () => void): void {
    const { logo, uiSpineShow } = this.of;
    logo.SetIcon(PackageData.Inst().getLogin_logo());
    const play = (name: string, loop: boolean, comp?: () => void): void =>
      uiSpineShow.play(clip(name, { loop, comp }), true);
    uiSpineShow.LoadSpine(ResPath.UIEffect('denglu'), false, () => {
      play('kaichang', false, () => play('idle', true));
      done();
    });
  }

  open(): void {
    const { root } = this;
    root.getTransition('open')?.play(() => root.getTransition('breathe')?.play());
    const music = AudioManager.Inst();
    music.PlayBg(AudioTag.ZhuJieMian);
    tween({ from: 0, to: 1, time: MUSIC_RISES, onUpdate: (volume) => music.BgVolume(volume) });
  }

  /** The plants may come a moment later. */
  liven(): void {
    this.heroes = new GardenHeroes(this.of.Hero);
  }

  greet(): void {
    this.root.getTransition('call')?.play();
    this.heroes?.greet();
  }

  end(): void {
    this.heroes?.end();
  }
}
