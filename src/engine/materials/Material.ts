import { type Container, defaultFilterVert, Filter, UniformGroup } from 'pixi.js';
import { addFilter, removeFilter } from '../filters';
import { Stage } from '../Stage';
import type { Filtered, Look, Rgba } from './looks';

/** Shaders also get their place in the object, from (0, 0) at the top left to (1, 1), and the size of a pixel. */
const VERTEX = defaultFilterVert
  .replace('out vec2 vTextureCoord;', 'out vec2 vTextureCoord;\nout vec2 vPlace;\nout vec2 vPixel;')
  .replace('void main(void)\n{', 'void main(void)\n{\n    vPlace = aPosition;\n    vPixel = uInputSize.zw;');

/** A way to draw an object's pixels, with colours that can change while it is in use. */
export class Material {
  private readonly colors: Map<string, Rgba>;
  private uniforms: UniformGroup | undefined;
  private filter: Filter | undefined;
  private readonly painted = new Set<Container>();

  constructor(private readonly look: Look) {
    this.colors = new Map(Object.entries(look.colors));
  }

  getProperty(name: string): Rgba | undefined {
    return this.colors.get(name);
  }

  /** A colour that the material does not have is ignored. */
  setProperty(name: string, color: Rgba): void {
    if (!this.colors.has(name)) return;
    this.colors.set(name, color);
    this.refresh();
  }

  apply(view: Container): void {
    // Without a screen there is nothing to draw with.
    if (!Stage.I.hasScreen) return;
    if ('paint' in this.look) this.painted.add(view);
    else addFilter(view, (this.filter ??= this.build(this.look)));
    this.refresh();
  }

  remove(view: Container): void {
    if (this.filter) removeFilter(view, this.filter);
    if ('paint' in this.look && this.painted.delete(view)) this.look.paint(view);
  }

  destroy(): void {
    this.filter?.destroy();
    this.filter = undefined;
  }

  private build(look: Filtered): Filter {
    const names = [...this.colors.keys()];
    const values = names.map((name) => [name, { value: new Float32Array(4), type: 'vec4<f32>' }] as const);
    this.uniforms = new UniformGroup(Object.fromEntries(values));
    const declared = names.map((name) => `uniform vec4 ${name};`).join('\n');
    return Filter.from({
      gl: {
        vertex: VERTEX,
        fragment: `in highp vec2 vTextureCoord;\nin vec2 vPlace;\nin vec2 vPixel;\n${declared}\n${look.fragment}`,
      },
      resources: { colors: this.uniforms },
      padding: look.padding ?? 0,
    });
  }

  private refresh(): void {
    if ('paint' in this.look) for (const view of this.painted) this.look.paint(view, this.colors);
    if (!this.uniforms) return;
    for (const [name, color] of this.colors) (this.uniforms.uniforms[name] as Float32Array).set(color);
    this.uniforms.update();
  }
}
