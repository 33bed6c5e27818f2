/*
 * Turns package data into live UI objects. An element definition finds its maker by `is`; a
 * component definition gets its class from a binding, its scroll flag or its kind. Importing the
 * module registers both makers, and `makers()` throws until then.
 */
import { setMakers } from './makers';
import type { ComponentDef, ComponentKind, ElementDef, PackageFile } from './PackageFile';
import { UiButton } from './UiButton';
import { UiComboBox } from './UiComboBox';
import { UiComponent } from './UiComponent';
import { UiGraph } from './UiGraph';
import { UiGroup } from './UiGroup';
import { UiHolder } from './UiHolder';
import { UiImage } from './UiImage';
import { UiInput } from './UiInput';
import { UiLabel } from './UiLabel';
import { UiList } from './UiList';
import { UiLoader } from './UiLoader';
import type { UiObject } from './UiObject';
import { UiPackages } from './UiPackages';
import { UiProgressBar } from './UiProgressBar';
import { UiRichText } from './UiRichText';
import { UiScroller } from './UiScroller';
import { UiText } from './UiText';

const COMPONENTS: Record<ComponentKind, new () => UiComponent> = {
  component: UiComponent,
  button: UiButton,
  label: UiLabel,
  progress: UiProgressBar,
  combo: UiComboBox,
};

/**
 * A kind of element without a maker fails to compile.
 */
type Makes = { [K in ElementDef['is']]: (def: Extract<ElementDef, { is: K }>, of: PackageFile) => UiObject };

const ELEMENTS: Makes = {
  image: () => new UiImage(),
  text: (def) => (def.rich ? new UiRichText() : new UiText()),
  input: () => new UiInput(),
  // Read at each call, so a class set later still counts for loaders made after that.
  loader: () => new (UiPackages.I.loaderClass ?? UiLoader)(),
  list: (_def, of) => new UiList().from(of),
  group: () => new UiGroup(),
  graph: () => new UiGraph(),
  holder: () => new UiHolder(),
  use: (def, of) => {
    const made = UiPackages.I.create(def.src, of);
    if (!made) throw new Error(`The package "${of.name}" uses "${def.src}", which is not loaded.`);
    return made;
  },
};

/** What an object of a component is: the class bound to it, or the kit's own. */
export function classFor(def: ComponentDef, of: PackageFile, name: string): new () => UiComponent {
  // A bound class wins, then `scroll`: an unbound button with `scroll` becomes a UiScroller, not a
  // UiButton.
  const bound = UiPackages.I.classOf(`${of.name}/${name}`);
  return bound ?? (def.scroll ? UiScroller : COMPONENTS[def.kind ?? 'component']);
}

setMakers({
  // The cast is needed because TypeScript cannot tie the maker picked by `def.is` to the type of
  // `def`.
  element: (def, of) => (ELEMENTS[def.is] as (def: ElementDef, of: PackageFile) => UiObject)(def, of),
  component(def, of, name) {
    const made = new (classFor(def, of, name))();
    // The constructor gets no arguments, so the definition is first known here.
    made.construct(def, of, name);
    return made;
  },
});
