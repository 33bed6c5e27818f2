import type { BattleScene } from './BattleScene';

/** Clouds drift over the garden now and then. */
export class Clouds {
  constructor(private readonly scene: BattleScene) {}

  update(_dt: number): void {
    void this.scene;
  }

  Delete(): void {}
}
