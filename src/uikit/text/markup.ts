/** A piece of a text with one look. */
export interface Run {
  text: string;
  color?: number;
  size?: number;
  outline?: { color: number; width: number };
  /** What a tap on it reports. */
  link?: string;
  /** "Package/name" of a picture that stands in the line; `text` is empty then. */
  picture?: string;
}

type Look = Omit<Run, 'text' | 'picture'>;

const hex = (value: string | undefined): number | undefined => {
  const digits = /^#?([0-9a-f]{6})$/i.exec(value ?? '')?.[1];
  return digits === undefined ? undefined : parseInt(digits, 16);
};

const attribute = (text: string, name: string): string | undefined =>
  new RegExp(`(?:^|\\s)${name}=["']?([^\\s"']+)`).exec(text)?.[1];

/** What an opening tag changes; undefined: the tag is malformed and stays as text. */
const TAGS: Record<string, (value: string) => Look | undefined> = {
  color: (value) => {
    const color = hex(value);
    return color === undefined ? undefined : { color };
  },
  size: (value) => (Number(value) > 0 && Number(value) <= 200 ? { size: Number(value) } : undefined),
  outline: (value) => {
    const color = hex(attribute(value, 'color'));
    const width = Number(attribute(value, 'width') ?? 2);
    return color === undefined || !(width >= 0 && width <= 20) ? undefined : { outline: { color, width } };
  },
  url: (value) => ({ link: value }),
};

const TOKEN = /<(\/?)(color|size|outline)(?:[= ]([^<>]*))?>|\[(\/?)(url)(?:=([^[\]]*))?\]|<img=([\w.-]+\/[\w.-]+)>/g;

/**
 * Splits a text at its tags: <color=#rrggbb>, <size=n>, <outline color=#rrggbb width=n>, [url=id] and their ends, and
 * <img=Package/name>. Anything else is plain text, so that a player's name can bring nothing of its own.
 */
export function parseMarkup(text: string): Run[] {
  const runs: Run[] = [];
  const open: { tag: string; look: Look }[] = [];
  let look: Look = {};
  let from = 0;
  const put = (piece: string): void => {
    if (piece) runs.push({ text: piece, ...look });
  };
  for (const found of text.matchAll(TOKEN)) {
    const [whole, closes1, tag1, value1, closes2, tag2, value2, picture] = found;
    const tag = tag1 ?? tag2;
    const before = text.slice(from, found.index);
    if (picture) {
      put(before);
      runs.push({ text: '', picture, ...look });
    } else if (!tag) continue;
    else if (closes1 || closes2) {
      const at = open.map((one) => one.tag).lastIndexOf(tag);
      if (at < 0) continue;
      put(before);
      open.splice(at, 1);
      look = Object.assign({}, ...open.map((one) => one.look)) as Look;
    } else {
      const change = TAGS[tag]?.(value1 ?? value2 ?? '');
      if (!change) continue;
      put(before);
      open.push({ tag, look: change });
      look = { ...look, ...change };
    }
    from = found.index + whole.length;
  }
  put(text.slice(from));
  return runs;
}
