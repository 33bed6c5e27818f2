/*
 * Turns one planned tree of nodes into the flat component definition that the package file holds.
 * The boxes are laid out first, then ids and names are given out, and only then are elements
 * written, because pins, groups and strings read those results. Writing an element also fills the
 * shared page store, the string files and the problem list, so controllers and transitions come
 * after the elements. The writer hands itself to the element writers as their scope, through which
 * they resolve components, pictures and pages. Problems are reported and the work goes on, so one
 * run can show several.
 */
import type { ComponentDef, ElementDef, TransitionDef } from '../../src/uikit/PackageFile';
import {
  contentOf,
  dataOf,
  given,
  isObject,
  langOf,
  looksOf,
  ownOf,
  pictureOf,
  type Scope,
  valuesOf,
} from './elements';
import { checkFlow, checkText, checkTitle } from './fits';
import { Ids, idOf } from './ids';
import { inLang, isWords, LANGS } from './languages';
import { layOut, textOf } from './layout';
import { type Library, type SourcePackage, split } from './library';
import type { Size } from './measure';
import { Pages } from './pages';
import { pinOf, STRETCH } from './pins';
import { commonOf, directionOf, everyItem, type Item, planOf, rootOf } from './plan';
import type { Common, ComponentRef, RootProps, Say, Transition, UiNode } from './words/node';

/** Writes one component: lays it out and puts all that is in it side by side. */
export class ComponentWriter implements Scope {
  private readonly root: Item;
  private readonly props: RootProps & Common;
  private readonly pages: Pages;
  private readonly id: string;
  private readonly ids = new Ids(4);
  /**
   * Holds only the items that pass `isObject`. A missing entry is how `element` and `groupOf`
   * recognise a box that writes no group of its own.
   */
  private readonly idsOf = new Map<Item, string>();
  private readonly named = new Map<string, Item>();

  constructor(
    private readonly all: Library,
    private readonly pack: SourcePackage,
    private readonly name: string,
    node: UiNode,
  ) {
    const root = rootOf(node);
    this.props = root.props;
    this.root = planOf(root, all.isPart);
    this.pages = new Pages(root.props.controllers, (item, what) => this.wrong(item, what));
    // Unlike an element's id this one stands in a key right behind the package's.
    this.id = idOf(`${pack.name}/${name}`, 5);
  }

  write(): ComponentDef {
    const { props, root } = this;
    const { w, h } = this.place();
    const items = [...everyItem(root)].filter((item) => item !== root);
    // This pass ends before the first element is written, since `groupOf` looks up the ids of
    // surrounding boxes and transitions and the mask look up names.
    for (const item of items) if (isObject(item)) this.identify(item);
    const elements = items.flatMap((item) => this.element(item));
    // The root is not among the items, so its skin is added here, in front, to lie behind the
    // rest.
    if (props.skin) elements.unshift(this.plate(root, props.skin));
    const { mask, combo } = props;
    if (mask && !this.named.has(mask.child)) this.wrong(root, `the mask "${mask.child}" is no child`);
    return {
      id: this.id,
      ...given({
        kind: props.kind === 'component' ? undefined : props.kind,
        w,
        h,
        pivot: props.pivot && ([...props.pivot] as [number, number]),
        anchor: props.anchor,
        opaque: props.opaque,
        touch: props.touch === false ? false : undefined,
        clip: props.clip,
        data: dataOf(props.data),
        elements,
        controllers: this.pages.write(),
        transitions: this.transitions(),
        button: this.button(),
        progress: props.progress,
        combo: combo && { ...combo, dropdown: this.ref(root, combo.dropdown), item: this.ref(root, combo.item) },
        scroll: props.scroll,
        mask,
      }),
    };
  }

  // Layout

  /** Lays it out in each language, and once larger to see what follows which edge. */
  private place(): Size {
    const { width, height } = this.props;
    const { root } = this;
    const natural = (item: Item) => this.natural(item);
    // Each call overwrites the boxes of the call before, so the last one made decides what is
    // written.
    const all = (size: Partial<Size>) => {
      for (const lang of LANGS) layOut(root, lang, size, natural, (item, box) => (item.boxes[lang] = box));
    };
    const fixed: Partial<Size> = given({ w: width, h: height });
    all(fixed);
    // A side that is not given takes the largest need of the languages: heights of 40, 40 and 52
    // make the component 52 high.
    const size = {
      w: width ?? Math.max(...LANGS.map((lang) => root.boxes[lang].w)),
      h: height ?? Math.max(...LANGS.map((lang) => root.boxes[lang].h)),
    };
    // The first pass let open sides follow each language's words. The second gives the languages
    // the same outer size, so that children placed by the far edges land where they belong.
    if (width === undefined || height === undefined) all(size);
    const larger = { w: size.w + STRETCH, h: size.h + STRETCH };
    // One language is enough here: pins come from comparing this box with the `sc` one. It goes to
    // `stretched` and leaves the real boxes alone.
    layOut(root, 'sc', larger, natural, (item, box) => (item.stretched = box));
    return size;
  }

  /** The size that an element has by itself. */
  private natural(item: Item): Size {
    // Whatever cannot be found counts as 0 by 0, which lets the layout finish; `element` reports
    // the empty box later.
    const { node } = item;
    const none = { w: 0, h: 0 };
    switch (node.tag) {
      case 'use':
      case 'component':
        return this.componentOf(item) ?? none;
      case 'image':
        return this.all.art.sizeOf(pictureOf(node.props)) ?? none;
      case 'loader':
        return this.all.art.sizeOf(node.props.src ?? '') ?? none;
      default:
        return none;
    }
  }

  /** The component that an element is an object of. */
  private componentOf(item: Item): ComponentDef | undefined {
    const { node } = item;
    if (node.tag === 'use') return this.all.component(node.props.of, this.pack.name);
    // `inner` first registers the nested component in the package under its derived name, so the
    // lookup has something to find.
    return node.tag === 'component' ? this.all.component(this.inner(item), this.pack.name) : undefined;
  }

  // Elements

  /** Ids follow from names, or from what an element shows, so that they stay when others come and go. */
  private identify(item: Item): void {
    const { name } = commonOf(item);
    // Without a name the key is made of tag and content, such as `text:OK`, so moving the element
    // does not change its key.
    this.idsOf.set(item, this.ids.take(name ?? `${item.node.tag}:${contentOf(item)}`));
    if (name === undefined) return;
    const other = this.named.get(name);
    const where = other?.at ? ` (the other one in line ${other.at.line})` : '';
    if (other) this.wrong(item, `two children are named "${name}"${where}`);
    // After a clash the later item holds the name, and transitions that ask for it get that one.
    this.named.set(name, item);
  }

  private element(item: Item): ElementDef[] {
    const wrong = (what: string) => this.wrong(item, what);
    checkFlow(item, wrong);
    const props = commonOf(item);
    // Only a box gets a plate from its skin; for an image the skin is the picture itself and is
    // written by `ownOf`.
    const skin = directionOf(item) && 'skin' in props ? (props.skin as string | undefined) : undefined;
    const plate = skin ? [this.plate(item, skin)] : [];
    const id = this.idsOf.get(item);
    // A box that is no object leaves at most its plate behind. Its children are items of their own
    // and are written regardless.
    if (id === undefined) return plate;
    const box = item.boxes.sc;
    if ((box.w <= 0 || box.h <= 0) && !this.mayBeEmpty(item)) wrong('it has no size');
    const sizes = checkText(item, wrong);
    const base = given({
      id,
      name: this.nameOf(item),
      ...box,
      ...looksOf(props),
      pin: pinOf(box, item.stretched),
      group: this.groupOf(item.parent),
      lang: langOf(item, sizes),
    });
    this.checkTitle(item);
    this.speak(item, id);
    this.change(item, id);
    // The group stands before its plate, which names that group as its own.
    return [{ ...base, ...ownOf(item, this) }, ...plate];
  }

  /** Places for engine nodes are points; texts may wait for their words. */
  private mayBeEmpty(item: Item): boolean {
    const { node } = item;
    if (directionOf(item) || node.tag === 'holder') return true;
    // For tags other than text, `componentOf` decides: only an object whose component is 0 wide
    // may be empty. If no component is found the comparison fails, and the missing size is
    // reported.
    return node.tag === 'text' ? textOf(node.props, 'sc') === '' : this.componentOf(item)?.w === 0;
  }

  /** The picture behind what stands in a box. */
  private plate(item: Item, skin: string): ElementDef {
    const box = item.boxes.sc;
    return {
      ...given({
        id: this.ids.take(`skin:${skin}`),
        ...box,
        pin: pinOf(box, item.stretched),
        group: this.groupOf(item),
        lang: langOf(item, {}),
      }),
      is: 'image',
      src: this.picture(item, `skin/${skin}`),
    };
  }

  /** Groups are known by name, so one that needs none for code has one of its own. */
  private nameOf(item: Item): string | undefined {
    const id = this.idsOf.get(item);
    // A row that is an object merely through its states and has the id `k3f9` is called `#k3f9`,
    // which gives its children a group to refer to.
    return commonOf(item).name ?? (id !== undefined && directionOf(item) ? `#${id}` : undefined);
  }

  /** The group around what stands in a box: the box itself, or the next one outwards that is an object. */
  private groupOf(box: Item | undefined): string | undefined {
    if (!box || box === this.root) return undefined;
    // A text in a plain row inside a column named `list` gets the group `list`, because the row
    // has no id and is passed over.
    return this.idsOf.has(box) ? this.nameOf(box) : this.groupOf(box.parent);
  }

  // Texts

  /** Texts go to the languages' string files. */
  private speak(item: Item, id: string): void {
    const { node } = item;
    if (node.tag === 'text') this.string(item, id, node.props.children);
    if (node.tag === 'use') {
      this.string(item, id, node.props.title);
      for (const [name, say] of Object.entries(node.props.texts ?? {})) {
        this.string(item, `${id}-cp-${name}`, say);
        const children = this.componentOf(item)?.elements;
        // If the component could not be made there are no children to compare with, and this
        // complaint is left out.
        if (children?.every((child) => child.name !== name)) this.wrong(item, `its component has no child "${name}"`);
      }
    }
    // `items` may also be a mere count, which has no titles to write.
    if (node.tag === 'list' && typeof node.props.items === 'object')
      node.props.items.forEach(({ title, title2 }, at) => {
        this.string(item, `${id}-${at}`, title);
        this.string(item, `${id}-${at}-title2`, title2);
      });
    if (node.tag === 'input') this.string(item, `${id}-prompt`, node.props.prompt);
  }

  private string(item: Item, key: string, say: unknown): void {
    // Callers pass on whatever the node holds, including undefined, and rely on this line to drop
    // what is not words.
    if (!isWords(say)) return;
    const { strings } = this.all;
    strings.add(
      `${this.pack.name}/${this.name}.xml`,
      `${idOf(this.pack.name, 8)}${this.id}-${key}`,
      commonOf(item).name ?? '',
      say,
    );
  }

  private checkTitle(item: Item): void {
    const title = item.node.tag === 'use' ? item.node.props.title : undefined;
    const def = title === undefined ? undefined : this.componentOf(item);
    if (!def || title === undefined) return;
    // The box can differ between languages, so the title is tried in each one against its own box.
    for (const lang of LANGS)
      checkTitle(def, item.boxes[lang], inLang(title, lang), lang, (what) => this.wrong(item, what));
  }

  // States and movements

  private change(item: Item, id: string): void {
    const { only, on } = commonOf(item);
    if (only) this.pages.showOnly(item, id, only);
    // Positions in a change count from the parent, those in the file from the component: `x` 10
    // under a parent at 40 is written as 50.
    const from = item.parent?.boxes.sc ?? { x: 0, y: 0 };
    for (const [name, byPage] of Object.entries(on ?? {})) {
      for (const [page, change] of Object.entries(byPage)) {
        const index = this.pages.page(item, name, page);
        // A page number below zero stands for a page that was not found; neither values nor
        // strings are written for it.
        if (index < 0) continue;
        this.pages.change(name, id, index, valuesOf(change, item, this, from));
        this.string(item, `${id}-texts_${index}`, change.text);
      }
      const { node } = item;
      // Once a page changes the words, the usual ones need a key of their own too, for the pages
      // that leave them as they are.
      if (node.tag === 'text' && Object.values(byPage).some(({ text }) => text !== undefined))
        this.string(item, `${id}-texts_def`, node.props.children);
    }
  }

  private transitions(): Record<string, TransitionDef> | undefined {
    const all = Object.entries(this.props.transitions ?? {});
    if (all.length === 0) return undefined;
    return Object.fromEntries(all.map(([name, transition]) => [name, this.transition(name, transition)]));
  }

  private transition(name: string, transition: Transition): TransitionDef {
    // A bare list of tracks is the short form; it is wrapped here, and `rest` is then empty.
    const { tracks, ...rest } = isTracks(transition) ? { tracks: transition } : transition;
    return {
      tracks: tracks.map(({ of, ...track }) => {
        const item = this.named.get(of);
        // An empty `of` means the component itself and is no mistake. An unknown name is reported
        // and also ends up as an empty `el`.
        if (of !== '' && !item) this.wrong(this.root, `the transition "${name}" moves "${of}", which is no child`);
        if (track.what === 'play' && item && !this.componentOf(item)?.transitions?.[track.value ?? ''])
          this.wrong(item, `it has no transition "${track.value}"`);
        return { el: (item && this.idsOf.get(item)) ?? '', ...given(track) };
      }),
      ...given(rest),
    };
  }

  private button(): ComponentDef['button'] {
    const { mode, sound, press, kind } = this.props;
    const values = given({ mode, sound, press });
    // Undefined makes the caller's `given` drop the key, both for other kinds and for a button
    // that sets none of the three.
    return kind === 'button' && Object.keys(values).length > 0 ? values : undefined;
  }

  // What elements ask for

  ref(item: Item, to: ComponentRef): string {
    const url = this.all.url(to, this.pack.name);
    if (!url) {
      const name = typeof to === 'function' ? `of the function ${to.name}: no package exports it` : `"${to}"`;
      this.wrong(item, `there is no component ${name}`);
      return '';
    }
    const [pack, name] = split(url);
    this.all.need(this.pack.name, pack);
    // Within its own package a component goes by name alone: `Shop/Card` becomes `Card` in Shop
    // and stays whole elsewhere, where `need` has noted the package.
    return pack === this.pack.name ? name : url;
  }

  picture(item: Item, name: string): string {
    if (!this.all.art.has(name)) this.wrong(item, `there is no picture "${name}" in art/`);
    this.all.need(this.pack.name, split(name)[0]);
    return name;
  }

  say(say: Say): string {
    return inLang(say, 'sc');
  }

  switches(item: Item, to: Readonly<Record<string, string>>): { controller: string; page: number } | undefined {
    const [first] = Object.entries(to);
    // Only the first entry counts. An empty record gives undefined, and the key is left out.
    return first && { controller: first[0], page: this.pages.page(item, first[0], first[1]) };
  }

  pagesOf(item: Item, pages: Readonly<Record<string, string>>): Record<string, number> {
    const controllers = this.componentOf(item)?.controllers ?? [];
    const numbers: Record<string, number> = {};
    for (const [name, page] of Object.entries(pages)) {
      const found = controllers.find((one) => one.name === name);
      // These are the controllers of the component used, not of the one being written, so
      // `this.pages` has no part in it.
      const index = found?.pages.indexOf(page) ?? -1;
      if (!found) this.wrong(item, `its component has no controller "${name}"`);
      else if (index < 0)
        this.wrong(item, `its controller "${name}" has no page "${page}"; it has ${found.pages.join(', ')}`);
      numbers[name] = index;
    }
    return numbers;
  }

  inner(item: Item): string {
    const { node } = item;
    const name = `${this.name}.${commonOf(item).name ?? 'Part'}`;
    // Several steps ask for the same inner component, so it is registered once. The compiler's
    // walk over this map then reaches it like any other.
    if (node.tag === 'component' && !this.pack.components.has(name)) {
      // Its place and its states are told by the element that stands for it here.
      const { x: _x, y: _y, right: _r, bottom: _b, only: _o, on: _n, name: _m, ...props } = node.props;
      this.pack.components.set(name, () => ({ ...node, props }));
    }
    return name;
  }

  private wrong(item: Item, what: string): void {
    const path: string[] = [];
    // Unnamed boxes are skipped: a nameless text in `head` is reported as `Shop/Card > head`. With
    // no name on the way, the tag stands in.
    for (let at: Item | undefined = item; at && at !== this.root; at = at.parent) {
      const { name } = commonOf(at);
      if (name !== undefined) path.unshift(name);
    }
    if (path.length === 0 && item !== this.root) path.push(item.node.tag);
    this.all.problems.add(item.at, [`${this.pack.name}/${this.name}`, ...path].join(' > '), what);
  }
}

/**
 * `Array.isArray` alone does not narrow a readonly array out of the union, hence the explicit type
 * guard.
 */
const isTracks = (transition: Transition): transition is Extract<Transition, readonly unknown[]> =>
  Array.isArray(transition);
