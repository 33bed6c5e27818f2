import { Component } from '../../engine/Component';

/** What changes the look of the picture on its node; `UH` finds it there. */
export abstract class SpriteMaterial extends Component {
  abstract setMaterialName(name: string, onReady?: () => void, isNew?: boolean): void;
  /** Whether the picture is drawn with it. */
  abstract active: boolean;
}
