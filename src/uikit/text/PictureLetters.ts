import { Container, Sprite } from 'pixi.js';
import { Pictures } from '../../engine/Pictures';
import { only } from '../../engine/World';
import { UiPackages } from '../UiPackages';

/** Where the pictures of each font's letters are, so that a text that changes all the time asks for nothing twice. */
class LetterPaths {
  private readonly fonts = new Map<string, (string | undefined)[]>();

  get(font: string, code: number): string {
    let paths = this.fonts.get(font);
    if (!paths) this.fonts.set(font, (paths = []));
    return (paths[code] ??= this.find(font, String.fromCharCode(code)));
  }

  private find(font: string, letter: string): string {
    const cut = font.indexOf('/');
    return UiPackages.I.get(font.slice(0, cut))?.pictures[`${font.slice(cut + 1)}/${letter}`] ?? `${font}/${letter}`;
  }
}

/** A line of letters that are pictures: "Battle/HuoFont/7". Its sprites are used again for every new text. */
export class PictureLetters extends Container {
  /** The length of the line. */
  length = 0;
  private readonly sprites: Sprite[] = [];

  /** The letters are as high as the size; those that the font lacks are left out. */
  write(text: string, font: string, size: number, spacing: number): void {
    const paths = only(LetterPaths);
    let x = 0;
    let used = 0;
    for (let i = 0; i < text.length; i++) {
      const texture = Pictures.I.get(paths.get(font, text.charCodeAt(i)));
      if (!texture) continue;
      const scale = size / texture.orig.height;
      const sprite = this.spriteAt(used);
      sprite.texture = texture;
      sprite.scale.set(scale);
      sprite.position.x = x;
      sprite.visible = true;
      x += texture.orig.width * scale + spacing;
      used += 1;
    }
    this.length = used > 0 ? x - spacing : 0;
    for (let i = used; i < this.sprites.length; i++) this.spriteAt(i).visible = false;
  }

  private spriteAt(index: number): Sprite {
    return (this.sprites[index] ??= this.addChild(new Sprite()));
  }
}
