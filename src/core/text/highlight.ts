/** What the tables mark in a skill's text; it suits neither of our grounds. */
const MARKED = '#036b16';
/** Colours for it, by the ground that the text stands on. */
export const Highlight = { OnCream: '#449a35', OnDark: '#aeff91' } as const;
export type Highlight = (typeof Highlight)[keyof typeof Highlight];

export const highlighted = (text: string, highlight: Highlight): string => text.replaceAll(MARKED, highlight);
