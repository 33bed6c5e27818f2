import { Cfg } from '../../core/config/Cfg';
import { ICON_TYPE } from '../../core/enums/Icons';
import { Assets } from '../../engine/assets/Assets';
import { only } from '../../engine/World';
import { IconGeterFuncs } from '../../ui/res/icons';

type Loaded = Awaited<ReturnType<Assets['picture']>>;

/** The pictures of pieces that have been loaded. */
class IconMap extends Map<string, Loaded> {}

/** Loads the pictures of a line-up before its pieces are made. */
export class HeroObjIconDownloader {
  private left = 0;

  /** How the heroes look at all their stages, as far as that is not loaded yet. */
  static GetTotalIconResPath(heroIds: readonly number[]): string[] {
    const rows = Cfg.CfgHero?.battle_info.filter((row) => heroIds.includes(row.hero_id)) ?? [];
    return rows.map((row) => IconGeterFuncs[ICON_TYPE.ROLE](row.res_id)).filter((path) => !only(IconMap).has(path));
  }

  /** `done` is called once, also when some cannot be loaded. */
  LoadIcons(paths: readonly string[], done: () => void): void {
    this.left = paths.length;
    console.log('role icons to load:', this.left);
    if (this.left === 0) done();
    for (const path of paths) {
      this.LoadIcon(path, () => {
        this.left -= 1;
        if (this.left === 0) done();
      });
    }
  }

  LoadIcon(path: string, done: () => void): void {
    if (only(IconMap).has(path)) {
      done();
      return;
    }
    Assets.I.picture(path).then((picture) => {
      only(IconMap).set(path, picture);
      done();
    }, done);
  }
}
