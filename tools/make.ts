import { setPriority } from 'node:os';
import { build } from './build';
import { compressTexts } from './compress';

/** `npm start` opens the game after the first of these, and does the second behind it. */
export type Step = 'site' | 'texts';

const only = process.argv[2] as Step | undefined;
if (only === 'texts') setPriority(10);
if (only !== 'texts' && (await build()).length > 0) process.exitCode = 1;
if (only !== 'site') await compressTexts();
