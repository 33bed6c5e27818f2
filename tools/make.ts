import { build } from './build';

if ((await build()).length > 0) process.exitCode = 1;
