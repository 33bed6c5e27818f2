import { UiObject } from './UiObject';

/** An empty place in a package that code hangs engine nodes on, such as skeletons and effects. */
export class UiHolder extends UiObject {}
