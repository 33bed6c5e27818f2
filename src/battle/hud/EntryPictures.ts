import type { Texture, TextureSource } from 'pixi.js';
import { Cfg } from '../../core/config/Cfg';
import { ICON_TYPE } from '../../core/enums/Icons';
import { Assets } from '../../engine/assets/Assets';
import { Pictures } from '../../engine/Pictures';
import { IconGeterFuncs } from '../../ui/res/icons';

/** The pictures of all entries, loaded before the first offer: a card without its picture tells little. */
export class EntryPictures {
  private readonly held = new Map<TextureSource, Texture>();
  private isOver = false;

  load(): void {
    this.loadAll().catch(() => {
      // The card that needs a picture asks again, and tells.
    });
  }

  release(): void {
    this.isOver = true;
    for (const picture of this.held.values()) Assets.I.sheets.release(picture);
    this.held.clear();
  }

  /** They share a few sheets: most are there as soon as the first one is. */
  private async loadAll(): Promise<void> {
    for (const { icon_res_id } of Cfg.CfgEntry?.public_entry ?? []) {
      const path = IconGeterFuncs[ICON_TYPE.SKILL](icon_res_id);
      const picture = Pictures.I.get(path) ?? (await Assets.I.picture(path));
      if (this.isOver) return;
      if (this.held.has(picture.source)) continue;
      this.held.set(picture.source, picture);
      Assets.I.sheets.hold(picture);
    }
  }
}
