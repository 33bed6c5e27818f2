import type { Component } from './Component';
import { Effect } from './effects/Effect';
import { MotionStreak } from './effects/MotionStreak';
import { Node } from './Node';
import { Picture } from './Picture';
import { Rig } from './rig/Rig';
import { only } from './World';

/** A node with all below it, as data. */
export interface NodeTemplate {
  name?: string;
  x?: number;
  y?: number;
  angle?: number;
  scale?: number | [x: number, y: number];
  size?: [width: number, height: number];
  anchor?: [x: number, y: number];
  alpha?: number;
  order?: number;
  /** False: it sleeps until code wakes it. */
  active?: boolean;
  /** Picture, skeletal animation or effect that the node shows, by resource path. */
  picture?: string;
  rig?: string;
  effect?: string;
  /** Components by their registered name, with the values of their properties. */
  parts?: PartTemplate[];
  children?: NodeTemplate[];
  /** Begins as a copy of another template, by path; what stands here comes on top. Such a node is a root of its own. */
  like?: string;
}

/**
 * Values are given as they are, but for those that a component lists as `nodes`: they name a node by its path below the
 * template's root, "" for the root itself.
 */
export interface PartTemplate {
  is: string;
  [property: string]: unknown;
}

/** The node below which properties find others, and its own path in the template. */
interface Top {
  node: Node;
  path: string;
}

interface ComponentClass {
  new (): Component;
  /** Properties that hold a node. */
  readonly nodes?: readonly string[];
}

const classes = new Map<string, ComponentClass>();

/** Lets templates name a component. */
export function registerComponent(name: string, type: ComponentClass): void {
  classes.set(name, type);
}

registerComponent('Picture', Picture);
registerComponent('Rig', Rig);
registerComponent('Effect', Effect);
registerComponent('MotionStreak', MotionStreak);

/** All node templates that are loaded, by path. */
export class Templates {
  static get I(): Templates {
    return only(Templates);
  }

  private readonly known = new Map<string, NodeTemplate>();
  /** What each node was made from, and its path below the template's root. */
  private readonly origins = new WeakMap<Node, { template: NodeTemplate; path: string }>();

  add(templates: Record<string, NodeTemplate>): void {
    for (const [path, template] of Object.entries(templates)) this.known.set(path, template);
  }

  get(path: string): NodeTemplate | undefined {
    return this.known.get(path);
  }

  /** All paths, in the order in which they came. */
  paths(): Iterable<string> {
    return this.known.keys();
  }

  /** A new node from a template; undefined when there is none at the path. */
  make(path: string): Node | undefined {
    const template = this.known.get(path);
    return template && this.build(template);
  }

  build(template: NodeTemplate): Node {
    return this.below(template, '');
  }

  /** Another node like one that a template has made, as it was at first. */
  clone(node: Node): Node {
    const origin = this.origins.get(node);
    if (!origin) throw new Error(`No template has made the node "${node.name}".`);
    return this.below(origin.template, origin.path);
  }

  /** `path` is where the node stands in the template that names the nodes of its properties. */
  private below(template: NodeTemplate, path: string): Node {
    // Nodes that properties name may stand anywhere in the template, so they are looked up at the end.
    const bind: (() => void)[] = [];
    const root = this.node(template, bind, path);
    for (const one of bind) one();
    return root;
  }

  private node(template: NodeTemplate, bind: (() => void)[], below: string, root?: Top): Node {
    const t = this.merged(template);
    const node = new Node(t.name);
    const path = template.like === undefined ? below : '';
    const top = template.like === undefined && root ? root : { node, path };
    this.origins.set(node, { template, path });
    node.setPosition(t.x ?? 0, t.y ?? 0);
    if (t.anchor) node.setAnchor(t.anchor[0], t.anchor[1]);
    if (t.size) node.setSize(t.size[0], t.size[1]);
    if (t.angle) node.angle = t.angle;
    if (typeof t.scale === 'number') node.setScale(t.scale);
    else if (t.scale) node.setScale(t.scale[0], t.scale[1]);
    if (t.alpha !== undefined) node.alpha = t.alpha;
    if (t.order) node.order = t.order;
    if (t.active === false) node.active = false;
    if (t.picture) node.add(Picture).path = t.picture;
    if (t.rig) node.add(Rig).path = t.rig;
    for (const one of t.children ?? []) node.addChild(this.node(one, bind, join(path, one.name), top));
    for (const one of t.parts ?? []) this.part(one, node, top, bind);
    if (t.effect) node.add(Effect).path = t.effect;
    return node;
  }

  private part(part: PartTemplate, node: Node, top: Top, bind: (() => void)[]): void {
    const { is, ...values } = part;
    const type = classes.get(is);
    if (!type) throw new Error(`No component is registered as "${is}".`);
    const made = node.add(type);
    const nodes = type.nodes ?? [];
    bind.push(() => {
      for (const name of nodes) {
        const path = values[name];
        if (typeof path === 'string') values[name] = nodeAt(top, path);
      }
      Object.assign(made, values);
    });
  }

  private merged(template: NodeTemplate): NodeTemplate {
    const base = template.like === undefined ? undefined : this.known.get(template.like);
    if (!base) return template;
    const { like: _, ...own } = template;
    const below = this.merged(base);
    return {
      ...below,
      ...own,
      parts: [...(below.parts ?? []), ...(own.parts ?? [])],
      children: [...(below.children ?? []), ...(own.children ?? [])],
    };
  }
}

const join = (path: string, name = ''): string => (path === '' ? name : `${path}/${name}`);

function nodeAt(top: Top, path: string): Node | undefined {
  if (path === top.path) return top.node;
  const start = join(top.path, '');
  return path.startsWith(start) ? top.node.find(path.slice(start.length)) : undefined;
}
