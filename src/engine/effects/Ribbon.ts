import { Mesh, MeshGeometry, type Texture } from 'pixi.js';
import { applyInverse, matrix, type Vec } from '../geometry';
import type { Node } from '../Node';

/** The last places of the node that it keeps, and how far apart they are at least. */
const MOST = 24;
const APART = 4;

const world = matrix();
const at: Vec = { x: 0, y: 0 };

/** A streak through the places where a node was, which gets thinner towards its end. */
export class Ribbon {
  readonly mesh: Mesh<MeshGeometry>;
  private readonly positions = new Float32Array(MOST * 4);
  private places: (Vec & { age: number })[] = [];

  /** `life` is how long a place is part of the streak, in seconds. */
  constructor(
    private readonly node: Node,
    texture: Texture,
    private readonly life: number,
    public width: number,
  ) {
    const uvs = new Float32Array(MOST * 4);
    const indices = new Uint32Array((MOST - 1) * 6);
    for (let i = 0; i < MOST; i++) uvs.set([0, 0.6, 1, 0.6], i * 4);
    for (let i = 0; i < MOST - 1; i++)
      indices.set(
        [0, 1, 2, 1, 3, 2].map((one) => one + i * 2),
        i * 6,
      );
    this.mesh = new Mesh({ geometry: new MeshGeometry({ positions: this.positions, uvs, indices }), texture });
    node.content = this.mesh;
  }

  /** Forgets where the node was. */
  clear(): void {
    this.places = [];
    this.draw();
  }

  /** Moves it on, and lets it grow unless it is ending; false when there is nothing left to see. */
  step(dt: number, grows = true): boolean {
    const { places, life } = this;
    for (const one of places) one.age += dt;
    while ((places.at(-1)?.age ?? 0) > life) places.pop();
    const { tx: x, ty: y } = this.node.worldMatrix(world);
    const [last] = places;
    if (grows && (!last || Math.abs(last.x - x) + Math.abs(last.y - y) > APART)) places.unshift({ x, y, age: 0 });
    if (places.length > MOST) places.length = MOST;
    this.draw();
    return places.length > 0;
  }

  private draw(): void {
    const { places, positions, width } = this;
    const end = places.length - 1;
    for (let i = 0; i <= end; i++) {
      const p = places[i] as Vec;
      const before = places[Math.max(0, i - 1)] as Vec;
      const after = places[Math.min(i + 1, end)] as Vec;
      const dx = before.x - after.x;
      const dy = before.y - after.y;
      const half = ((width / 2) * (1 - i / Math.max(1, end))) / (Math.sqrt(dx * dx + dy * dy) || 1);
      this.put(4 * i, p.x - dy * half, p.y + dx * half);
      this.put(4 * i + 2, p.x + dy * half, p.y - dx * half);
    }
    // The corners that are not needed lie on its tip, where it has no width.
    if (end < 0) positions.fill(0);
    else for (let i = 4 * places.length; i < positions.length; i++) positions[i] = positions[i - 2] as number;
    this.mesh.geometry.getBuffer('aPosition').update();
  }

  private put(index: number, x: number, y: number): void {
    applyInverse(world, x, y, at);
    this.positions[index] = at.x;
    this.positions[index + 1] = 0 - at.y;
  }
}
