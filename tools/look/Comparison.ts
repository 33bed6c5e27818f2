import { existsSync, readFileSync } from 'node:fs';
import { relative } from 'node:path';
import sharp from 'sharp';
import { filesUnder } from '../cache';
import { refuse } from '../refuse';
import { writeContactSheets } from './contactSheets';

/** Some animations are in another phase at each run: so far, of 255, may a colour be off, and a few may be further. */
const CLOSE = 40;
const FEW = 10;

const read = (png: Uint8Array) => sharp(png).removeAlpha().raw().toBuffer({ resolveWithObject: true });

/** Compares pictures with those of the same names that an earlier run has written. */
export class Comparison {
  /** Of the earlier pictures, those that this run has not drawn. */
  private readonly unseen: Set<string>;
  private same = 0;
  private others = 0;

  constructor(
    private readonly before: string,
    private readonly out: string,
    langs: readonly string[],
  ) {
    const names = filesUnder(before).map((file) => relative(before, file).replaceAll('\\', '/'));
    this.unseen = new Set(names.filter((name) => langs.some((lang) => name.endsWith(`.${lang}.png`))));
    if (this.unseen.size === 0) refuse(`There are no pictures to compare with in ${before}.`);
  }

  async add(name: string, png: Uint8Array): Promise<void> {
    this.unseen.delete(name);
    const earlier = `${this.before}/${name}`;
    if (!existsSync(earlier)) return this.tell(`new: ${name}`);
    const old = readFileSync(earlier);
    const [a, b] = await Promise.all([read(old), read(png)]);
    const { width, height } = a.info;
    if (b.info.width !== width || b.info.height !== height)
      refuse(`${earlier} has another size: add --size ${width}x${height}.`);
    const off = b.data.filter((value, at) => Math.abs(value - (a.data[at] ?? 0)) > CLOSE);
    if (off.length <= FEW) return void (this.same += 1);
    const tiles = [
      { caption: 'before', png: old },
      { caption: 'after', png },
    ];
    const pair = await writeContactSheets(`${this.out}/${name.replace('.png', '')}`, tiles, width, height);
    this.tell(`differs: ${pair.join()}`);
  }

  /** With `isAll`, every scene has been drawn: what is missing is gone. */
  end(isAll: boolean): void {
    if (isAll) for (const name of this.unseen) this.tell(`gone: ${name}`);
    console.log(`${this.same} of ${this.same + this.others} pictures are the same.`);
  }

  private tell(what: string): void {
    this.others += 1;
    console.log(what);
  }
}
