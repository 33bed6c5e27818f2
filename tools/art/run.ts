/*
 * Runs the whole art build once and waits for its end.
 */
import { makeArt } from './build';

await makeArt();
