/*
 * Merges a text style of the theme with an element's own props into a fresh object.
 */
import { color, text as styles } from '../../art/theme';
import type { TextStyleDef } from '../../src/uikit/PackageFile';
import type { InputProps, TextProps } from './words/node';

/** The theme's style with what the element says otherwise. */
export function styleOf(props: TextProps | InputProps): TextStyleDef {
  // The copy is shallow: the outline still belongs to the theme, so it is replaced below and never
  // written into.
  const style: TextStyleDef = { ...styles[props.style ?? 'body'] };
  if (props.size !== undefined) style.size = props.size;
  if (props.align) style.align = props.align;
  if (!('accept' in props) && !('prompt' in props)) {
    const own: TextProps = props as TextProps;
    if (own.color) style.color = color[own.color];
    if (own.outline === 'none') delete style.outline;
    else if (own.outline) style.outline = { color: color[own.outline], width: style.outline?.width ?? 3 };
    if (own.valign) style.valign = own.valign;
    // Compared with undefined because 0 is a valid value.
    if (own.leading !== undefined) style.leading = own.leading;
    if (own.spacing !== undefined) style.spacing = own.spacing;
    if (own.font) style.font = own.font;
  }
  return style;
}
