/** What UI packages are written with: `import { Button, List, Popup } from '#uic'`. */
export * from './primitives';
export * from './moves';
export type { Common, ComponentRef, Kids, Say, UiNode, Words } from './node';
export * from './parts';
export * from './scenery';
