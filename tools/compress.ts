import { existsSync, statSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { promisify } from 'node:util';
import { brotliCompress, constants } from 'node:zlib';
import { BUILD, filesUnder, writeFile } from './cache';

export const TEXT = /\.(html|js|json|map|xml|txt)$/;
/** Only the browser's tools read these. */
const MAP = /\.map$/;
/** A smaller one travels in one piece anyhow. */
const SMALL = 1000;

export const brotli = (data: Buffer, quality: number): Promise<Buffer> =>
  promisify(brotliCompress)(data, {
    params: { [constants.BROTLI_PARAM_QUALITY]: quality, [constants.BROTLI_PARAM_SIZE_HINT]: data.length },
  });

/** The file beside a text that holds it compressed, if it is there and as new. */
export function compressedBeside(file: string): string | undefined {
  const packed = `${file}.br`;
  return existsSync(packed) && statSync(packed).mtimeMs >= statSync(file).mtimeMs ? packed : undefined;
}

/** Writes all texts of the site once more, as small as can be; that takes seconds, so only those that have changed. */
export async function compressTexts(folder = `${BUILD}/site`): Promise<void> {
  const files = filesUnder(folder).filter(
    (file) => TEXT.test(file) && !MAP.test(file) && statSync(file).size > SMALL && !compressedBeside(file),
  );
  const next = async (): Promise<void> => {
    for (let file = files.pop(); file; file = files.pop()) {
      writeFile(`${file}.br`, await brotli(await readFile(file), constants.BROTLI_MAX_QUALITY));
    }
  };
  await Promise.all([next(), next(), next(), next()]);
}
