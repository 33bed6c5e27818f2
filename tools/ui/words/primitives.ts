import type {
  BoxProps,
  Common,
  GraphProps,
  HolderProps,
  ImageProps,
  InputProps,
  ListProps,
  LoaderProps,
  RootProps,
  TextProps,
  UiNode,
  UseProps,
} from './node';

/** Children side by side. */
export const Row = (props: BoxProps): UiNode => ({ tag: 'row', props });
/** Children one under the other. */
export const Column = (props: BoxProps): UiNode => ({ tag: 'column', props });
/** Children on top of each other, in the middle; as large as the first one unless it has a size. */
export const Stack = (props: BoxProps): UiNode => ({ tag: 'stack', props });

export const Image = (props: ImageProps): UiNode => ({ tag: 'image', props });
export const Text = (props: TextProps): UiNode => ({ tag: 'text', props });
/** A text that understands colour, outline, link and picture tags. */
export const RichText = (props: TextProps): UiNode => ({ tag: 'text', props: { ...props, rich: true } });
export const Input = (props: InputProps): UiNode => ({ tag: 'input', props });
/** A picture that code sets. */
export const Loader = (props: LoaderProps): UiNode => ({ tag: 'loader', props });
export const List = (props: ListProps): UiNode => ({ tag: 'list', props });
/** An object of another component. */
export const Use = (props: UseProps): UiNode => ({ tag: 'use', props });
/** A plain shape, for backdrops and masks. */
export const Graph = (props: GraphProps): UiNode => ({ tag: 'graph', props });
/** An empty place that code hangs engine nodes on. */
export const Holder = (props: HolderProps): UiNode => ({ tag: 'holder', props });

/** A column that code moves, shows or hides as one; a row or a stack with a name is such a group, too. */
export const Group = (props: BoxProps & { name: string }): UiNode => ({ tag: 'column', props });

/**
 * What an object is made of. As the outermost element it describes the component itself; inside another one it is a part
 * with children of its own, for what code reaches as `Parent.Child`.
 */
export const Component = (props: RootProps & Common): UiNode => ({ tag: 'component', props });
