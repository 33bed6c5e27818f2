import type {
  ComponentDef,
  ControllerDef,
  ElementDef,
  Lang,
  LangBox,
  PackageFile,
  TransitionDef,
} from '../../src/uikit/PackageFile';
import type { Art } from './art';
import { dataOf, given, isObject, looksOf, ownOf, pictureOf, valuesOf, OTHERS, type Scope } from './elements';
import { checkFlow, checkText, checkTitle } from './fits';
import { Ids, idOf } from './ids';
import { inLang, isWords, LANGS } from './languages';
import { layOut, textOf } from './layout';
import type { Size } from './measure';
import { pinOf, STRETCH } from './pins';
import { commonOf, directionOf, everyItem, planOf, rootOf, type Box, type Item } from './plan';
import type { Problems } from './problems';
import type { Strings } from './strings';
import type { Common, ComponentRef, RootProps, Say, Source, Transition, UiNode } from './words/node';

/** A package as it is written: a function per component. */
export interface SourcePackage {
  name: string;
  file: string;
  components: Map<string, () => UiNode>;
  /** Sound items: name → sound path. */
  sounds?: Record<string, string>;
}

interface Made {
  def: ComponentDef;
  at: Source | undefined;
}

/** Turns packages as they are written into packages as the game loads them. */
export class Compiler {
  private readonly packages = new Map<string, SourcePackage>();
  private readonly names = new Map<() => UiNode, string>();
  private readonly made = new Map<string, Made>();
  private readonly needs = new Map<string, Set<string>>();
  private readonly open: string[] = [];

  constructor(
    sources: readonly SourcePackage[],
    private readonly art: Art,
    private readonly problems: Problems,
    private readonly strings: Strings,
    private readonly isPart: (at: Source) => boolean,
  ) {
    for (const one of sources) {
      const other = this.packages.get(one.name);
      if (other) problems.add(undefined, one.file, `"${one.name}" is the package of ${other.file}, too`);
      this.packages.set(one.name, one);
      this.needs.set(one.name, new Set());
      for (const [name, make] of one.components) this.names.set(make, `${one.name}/${name}`);
    }
  }

  compile(name: string): PackageFile {
    const source = this.packages.get(name)!;
    const components: Record<string, ComponentDef> = {};
    // Inner components join the map while it is walked.
    for (const component of source.components.keys()) {
      const made = this.component(`${name}/${component}`);
      if (made) components[component] = made.def;
    }
    const pictures = Object.fromEntries(this.art.of(name).map((picture) => [picture, `${name}/${picture}`]));
    return {
      id: idOf(name, 8),
      name,
      needs: [...this.needs.get(name)!].sort(),
      components,
      pictures,
      ...given({ sounds: source.sounds }),
    };
  }

  /** The component behind "Package/Component"; undefined when there is none, or while it is being made itself. */
  private component(url: string): Made | undefined {
    const done = this.made.get(url);
    if (done) return done;
    const [pack, name] = url.split('/') as [string, string];
    const source = this.packages.get(pack);
    const make = source?.components.get(name);
    if (!source || !make || this.open.includes(url)) return undefined;
    this.open.push(url);
    const made = new ComponentWriter(this, source, name, make()).write();
    this.open.pop();
    this.made.set(url, made);
    return made;
  }

  // What the writer of a component asks for

  find(url: string): ComponentDef | undefined {
    return this.component(url)?.def;
  }

  /** "Package/Component" of a reference that stands in a package. */
  url(to: ComponentRef, from: string): string | undefined {
    const url = typeof to === 'function' ? this.names.get(to) : to.includes('/') ? to : `${from}/${to}`;
    const [pack, name] = (url ?? '').split('/') as [string, string];
    return this.packages.get(pack)?.components.has(name) ? url : undefined;
  }

  need(from: string, pack: string): void {
    if (pack !== from && this.packages.has(pack)) this.needs.get(from)?.add(pack);
  }

  hasPicture(name: string): boolean {
    return this.art.has(name);
  }

  pictureSize(name: string): Size | undefined {
    return this.art.sizeOf(name);
  }

  isCommonPart(at: Source): boolean {
    return this.isPart(at);
  }

  wrong(at: Source | undefined, path: string, what: string): void {
    this.problems.add(at, path, what);
  }

  text(file: string, key: string, name: string, say: Say): void {
    this.strings.add(file, key, name, say);
  }
}

/** Writes one component. */
class ComponentWriter implements Scope {
  private readonly root: Item;
  private readonly props: RootProps & Common;
  private readonly id: string;
  private readonly ids = new Ids(4);
  private readonly given = new Map<Item, string>();
  private readonly named = new Map<string, Item>();
  private readonly changes = new Map<string, ControllerDef['changes']>();

  constructor(
    private readonly all: Compiler,
    private readonly pack: SourcePackage,
    private readonly name: string,
    node: UiNode,
  ) {
    const root = rootOf(node);
    this.props = root.props;
    this.root = planOf(root, (at) => all.isCommonPart(at));
    // Unlike an element's id this one stands in a key with the package's.
    this.id = idOf(`${pack.name}/${name}`, 5);
  }

  write(): Made {
    const { props, root } = this;
    const size = this.place();
    const objects = [...everyItem(root)].filter((item) => item !== root);
    for (const item of objects) if (isObject(item)) this.identify(item);
    for (const name of Object.keys(props.controllers ?? {})) this.changes.set(name, {});
    const elements = objects.flatMap((item) => this.element(item));
    if (props.skin) elements.unshift(this.plate(root));
    const def: ComponentDef = {
      id: this.id,
      ...given({
        kind: props.kind === 'component' ? undefined : props.kind,
        w: size.w,
        h: size.h,
        pivot: props.pivot && ([...props.pivot] as [number, number]),
        anchor: props.anchor,
        opaque: props.opaque,
        clip: props.clip,
        data: dataOf(props.data),
        elements,
        controllers: this.controllers(),
        transitions: this.transitions(),
        button: this.button(),
        progress: props.progress,
        combo: props.combo && {
          ...props.combo,
          dropdown: this.ref(root, props.combo.dropdown),
          item: this.ref(root, props.combo.item),
        },
        scroll: props.scroll,
        mask: props.mask,
      }),
    };
    if (props.mask && !this.named.has(props.mask.child)) this.wrong(root, `the mask "${props.mask.child}" is no child`);
    return { def, at: root.at };
  }

  // Layout

  /** Lays it out in each language, and once larger to see what follows which edge. */
  private place(): Size {
    const { width, height } = this.props;
    const fixed: Partial<Size> = given({ w: width, h: height });
    const natural = (item: Item) => this.natural(item);
    let layouts = LANGS.map((lang) => layOut(this.root, lang, fixed, natural));
    if (width === undefined || height === undefined) {
      const roots = layouts.map((boxes) => boxes.get(this.root)!);
      fixed.w = width ?? Math.max(...roots.map((box) => box.w));
      fixed.h = height ?? Math.max(...roots.map((box) => box.h));
      layouts = LANGS.map((lang) => layOut(this.root, lang, fixed, natural));
    }
    const size = { w: fixed.w ?? 0, h: fixed.h ?? 0 };
    const larger = layOut(this.root, 'sc', { w: size.w + STRETCH, h: size.h + STRETCH }, natural);
    for (const item of everyItem(this.root)) {
      LANGS.forEach((lang, i) => (item.boxes[lang] = layouts[i]!.get(item)!));
      item.stretched = larger.get(item)!;
    }
    return size;
  }

  private natural(item: Item): Size {
    const { node } = item;
    const none = { w: 0, h: 0 };
    if (node.tag === 'use') {
      const url = this.all.url(node.props.of, this.pack.name);
      return (url && sizeOf(this.all.find(url))) || none;
    }
    if (node.tag === 'component') return sizeOf(this.all.find(`${this.pack.name}/${this.inner(item)}`)) ?? none;
    if (node.tag === 'image') return this.all.pictureSize(pictureOf(node.props)) ?? none;
    if (node.tag === 'loader' && node.props.src) return this.all.pictureSize(node.props.src) ?? none;
    return none;
  }

  // Elements

  /** Ids follow from names, or from what an element shows, so that they stay when others come and go. */
  private identify(item: Item): void {
    const { name } = commonOf(item);
    if (name === undefined) {
      this.given.set(item, this.ids.take(`${item.node.tag}:${contentOf(item)}`));
      return;
    }
    const other = this.named.get(name);
    if (other) this.wrong(item, `two children are named "${name}"${other.at ? ` (the other one in line ${other.at.line})` : ''}`);
    this.named.set(name, item);
    this.given.set(item, this.ids.take(name));
  }

  private element(item: Item): ElementDef[] {
    const plate = directionOf(item) && 'skin' in item.node.props && item.node.props.skin ? [this.plate(item)] : [];
    checkFlow(item, (what) => this.wrong(item, what));
    const id = this.given.get(item);
    if (id === undefined) return plate;
    const props = commonOf(item);
    const box = item.boxes.sc!;
    if ((box.w <= 0 || box.h <= 0) && !this.mayBeEmpty(item)) this.wrong(item, 'it has no size');
    const size = checkText(item, (what) => this.wrong(item, what));
    const own = ownOf(item, this);
    const def = {
      id,
      ...given({
        name: props.name ?? (directionOf(item) ? `#${id}` : undefined),
        ...box,
        ...looksOf(props),
        pin: pinOf(box, item.stretched!),
        group: this.groupOf(item),
        lang: langOf(item, size),
      }),
      ...own,
    } as ElementDef;
    this.speak(item, def);
    this.pagesOf(item, id);
    if (def.is === 'use') this.checkUse(item, def.src);
    return [def, ...plate];
  }

  /** Places for engine nodes are points; texts may wait for their words. */
  private mayBeEmpty(item: Item): boolean {
    const { node } = item;
    if (directionOf(item) || node.tag === 'holder') return true;
    if (node.tag === 'text') return textOf(node.props, 'sc') === '';
    const url = node.tag === 'use' ? this.all.url(node.props.of, this.pack.name) : undefined;
    return url !== undefined && this.all.find(url)?.w === 0;
  }

  /** The picture behind what stands in a box. */
  private plate(item: Item): ElementDef {
    const { skin } = item.node.props as { skin: string };
    const box = item.boxes.sc!;
    const group = this.given.has(item) ? (commonOf(item).name ?? `#${this.given.get(item)}`) : this.groupOf(item);
    return {
      id: this.ids.take(`skin:${skin}`),
      ...given({ ...box, pin: pinOf(box, item.stretched!), group, lang: langOf(item, {}) }),
      is: 'image',
      src: this.picture(item, `skin/${skin}`),
    };
  }

  private groupOf(item: Item): string | undefined {
    for (let at = item.parent; at && at !== this.root; at = at.parent) {
      const id = this.given.get(at);
      if (id) return commonOf(at).name ?? `#${id}`;
    }
    return undefined;
  }

  /** Texts go to the languages' string files. */
  private speak(item: Item, def: ElementDef): void {
    const { node } = item;
    const name = commonOf(item).name ?? '';
    const say = node.tag === 'text' ? node.props.children : node.tag === 'use' ? node.props.title : undefined;
    if (isWords(say)) this.all.text(this.file, this.key(def.id), name, say);
    const prompt = node.tag === 'input' ? node.props.prompt : undefined;
    if (isWords(prompt)) this.all.text(this.file, `${this.key(def.id)}-prompt`, name, prompt);
  }

  private get file(): string {
    return `${this.pack.name}/${this.name}.xml`;
  }

  private key(id: string): string {
    return `${idOf(this.pack.name, 8)}${this.id}-${id}`;
  }

  // Controllers

  private pagesOf(item: Item, id: string): void {
    const { only, on } = commonOf(item);
    for (const [name, seen] of Object.entries(only ?? {})) {
      const pages = this.controllerPages(item, name);
      const wanted = typeof seen === 'string' ? [seen] : seen;
      for (const page of wanted) this.page(item, name, page);
      pages.forEach((page, i) => {
        if (!wanted.includes(page)) this.change(name, id, i, { hidden: true });
      });
    }
    const { x = 0, y = 0 } = item.parent?.boxes.sc ?? {};
    for (const [name, byPage] of Object.entries(on ?? {})) {
      for (const [page, change] of Object.entries(byPage)) {
        const index = this.page(item, name, page);
        if (index < 0) continue;
        this.change(name, id, index, valuesOf(change, item, this, { x, y }));
        if (isWords(change.text))
          this.all.text(this.file, `${this.key(id)}-texts_${index}`, commonOf(item).name ?? '', change.text);
      }
    }
  }

  private change(controller: string, id: string, page: number, values: object): void {
    const changes = this.changes.get(controller);
    if (!changes) return;
    const own = (changes[id] ??= {});
    own[page] = { ...own[page], ...values };
  }

  private controllerPages(item: Item, name: string): readonly string[] {
    const pages = this.props.controllers?.[name];
    if (!pages) this.wrong(item, `there is no controller "${name}"`);
    return pages ?? [];
  }

  private page(item: Item, controller: string, page: string): number {
    const pages = this.controllerPages(item, controller);
    const index = pages.indexOf(page);
    if (index < 0 && pages.length > 0)
      this.wrong(item, `the controller "${controller}" has no page "${page}"; it has ${pages.join(', ')}`);
    return index;
  }

  private controllers(): ControllerDef[] | undefined {
    const all = Object.entries(this.props.controllers ?? {});
    if (all.length === 0) return undefined;
    return all.map(([name, pages]) => ({ name, pages: [...pages], changes: this.changes.get(name)! }));
  }

  // Transitions

  private transitions(): Record<string, TransitionDef> | undefined {
    const all = Object.entries(this.props.transitions ?? {});
    if (all.length === 0) return undefined;
    return Object.fromEntries(all.map(([name, transition]) => [name, this.transition(name, transition)]));
  }

  private transition(name: string, transition: Transition): TransitionDef {
    const { tracks, ...rest } = isTracks(transition) ? { tracks: transition } : transition;
    return {
      tracks: tracks.map(({ of, ...track }) => {
        const item = this.named.get(of);
        if (of !== '' && !item) this.wrong(this.root, `the transition "${name}" moves "${of}", which is no child`);
        if (track.what === 'play' && item) this.checkInnerTransition(item, track.value ?? '');
        return { el: item ? this.given.get(item)! : '', ...given(track) };
      }),
      ...given(rest),
    };
  }

  private checkInnerTransition(item: Item, name: string): void {
    const { node } = item;
    const inner = node.tag === 'component' ? this.inner(item) : undefined;
    const url = this.all.url(node.tag === 'use' ? node.props.of : (inner ?? ''), this.pack.name);
    if (!url || !this.all.find(url)?.transitions?.[name]) this.wrong(item, `it has no transition "${name}"`);
  }

  private button(): ComponentDef['button'] {
    const { mode, sound, press, kind } = this.props;
    const values = given({ mode, sound, press });
    return kind === 'button' && Object.keys(values).length > 0 ? values : undefined;
  }

  /** The title must fit the component that shows it. */
  private checkUse(item: Item, src: string): void {
    const url = this.all.url(src, this.pack.name);
    const def = url ? this.all.find(url) : undefined;
    const title = item.node.tag === 'use' ? item.node.props.title : undefined;
    if (!def || title === undefined) return;
    for (const lang of LANGS)
      checkTitle(def, item.boxes[lang]!, inLang(title, lang), lang, (what) => this.wrong(item, what));
  }

  // What elements ask for

  ref(item: Item, to: ComponentRef): string {
    const url = this.all.url(to, this.pack.name);
    if (!url) {
      const name = typeof to === 'function' ? `the function ${to.name || '(unnamed)'}, which no package exports` : `"${to}"`;
      this.wrong(item, `there is no component ${name}`);
      return '';
    }
    const [pack, name] = url.split('/') as [string, string];
    this.all.need(this.pack.name, pack);
    return pack === this.pack.name ? name : url;
  }

  picture(item: Item, name: string): string {
    if (!this.all.hasPicture(name)) this.wrong(item, `there is no picture "${name}" in art/`);
    this.all.need(this.pack.name, name.split('/')[0]!);
    return name;
  }

  /** The page of the component's own controller that a press on a button switches to. */
  switches(item: Item, to: Readonly<Record<string, string>>): { controller: string; page: number } | undefined {
    const [first] = Object.entries(to);
    return first && { controller: first[0], page: this.page(item, first[0], first[1]) };
  }

  say(say: Say | undefined): string {
    return say === undefined ? '' : inLang(say, 'sc');
  }

  pages(item: Item, of: string, pages: Readonly<Record<string, string>>): Record<string, number> {
    const url = this.all.url(of, this.pack.name);
    const def = url ? this.all.find(url) : undefined;
    return Object.fromEntries(
      Object.entries(pages).map(([name, page]) => {
        const found = def?.controllers?.find((one) => one.name === name);
        const index = found?.pages.indexOf(page) ?? -1;
        if (def && !found) this.wrong(item, `${of} has no controller "${name}"`);
        else if (def && index < 0) this.wrong(item, `the controller "${name}" of ${of} has no page "${page}"`);
        return [name, index];
      }),
    );
  }

  /** An inner component is written beside the others, under its parent's name and its own. */
  inner(item: Item): string {
    const { node } = item;
    const name = `${this.name}.${commonOf(item).name ?? contentOf(item)}`;
    if (node.tag === 'component' && !this.pack.components.has(name)) {
      const { x: _x, y: _y, right: _r, bottom: _b, only: _o, on: _n, name: _m, margin: _g, self: _s, ...props } = node.props as RootProps & Common;
      this.pack.components.set(name, () => ({ ...node, props }));
    }
    return name;
  }

  private wrong(item: Item, what: string): void {
    const path: string[] = [];
    for (let at: Item | undefined = item; at && at !== this.root; at = at.parent) {
      const name = commonOf(at).name;
      if (name !== undefined) path.unshift(name);
    }
    if (path.length === 0 && item !== this.root) path.push(item.node.tag);
    this.all.wrong(item.at, [`${this.pack.name}/${this.name}`, ...path].join(' > '), what);
  }
}

const isTracks = (transition: Transition): transition is Extract<Transition, readonly unknown[]> =>
  Array.isArray(transition);
const sizeOf = (def: ComponentDef | undefined): Size | undefined => def && { w: def.w, h: def.h };

/** What tells an unnamed element from others. */
function contentOf(item: Item): string {
  const { node } = item;
  if (node.tag === 'text') return textOf(node.props, 'sc');
  if (node.tag === 'image') return pictureOf(node.props);
  if (node.tag === 'use') return typeof node.props.of === 'string' ? node.props.of : node.props.of.name;
  return '';
}

/** What differs from the simplified Chinese form. */
function langOf(item: Item, sizes: Partial<Record<Lang, number>>): Partial<Record<Lang, LangBox>> | undefined {
  const base = item.boxes.sc!;
  const all: Partial<Record<Lang, LangBox>> = {};
  for (const lang of OTHERS) {
    const box: LangBox = {};
    for (const side of ['x', 'y', 'w', 'h'] as const satisfies (keyof Box)[])
      if (item.boxes[lang]![side] !== base[side]) box[side] = item.boxes[lang]![side];
    if (sizes[lang] !== undefined) box.size = sizes[lang];
    if (Object.keys(box).length > 0) all[lang] = box;
  }
  return Object.keys(all).length > 0 ? all : undefined;
}
