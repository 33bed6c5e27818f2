import { Reader, WIRE, Writer } from './wire';

/**
 * The base of every message class. The classes themselves are made from `proto/` by `tools/proto.ts` and imported as
 * `#proto`; this file is bundled into that module, so nothing else imports it but for its types.
 *
 * An absent field reads 0, false, '', no bytes, null or an empty list; only fields that were given are own properties.
 */
export class Message {
  /** The id that the message travels under, once the registry has been filled. */
  static MsgId: number | undefined;

  constructor() {
    // A list of its own each time, since callers push to it.
    for (const list of layoutOf(new.target).lists) (this as Record<string, unknown>)[list] = [];
  }

  /** Copies every given field that is not null. Records inside may be plain objects. */
  static create<T extends Message>(this: Maker<T>, fields?: Fields<T>): T {
    const message = new this();
    if (fields) fill(message, layoutOf(this), fields);
    return message;
  }

  static encode<T extends Message>(this: Maker<T>, message: T): Uint8Array {
    return write(message, layoutOf(this));
  }

  /** Throws when the bytes are no message. */
  static decode<T extends Message>(this: Maker<T>, bytes: Uint8Array): T {
    return read(this, bytes);
  }
}

interface Maker<T extends Message> {
  new (): T;
  readonly name: string;
}

/** Any message class: `MessageClass<PB_SCTimeAck>`. */
export interface MessageClass<T extends Message = Message> extends Maker<T>, Statics {}
type Statics = Omit<typeof Message, 'prototype'>;

/** What a message can be made from: any of its fields, with plain objects for the records inside. */
export type Fields<T> = { readonly [K in keyof T]?: Given<T[K]> | null | undefined };
type Given<V> = V extends string | number | boolean | Uint8Array | null
  ? V
  : V extends readonly (infer U)[]
    ? readonly Given<U>[]
    : Fields<V>;

/** The fields that a message really carries; an empty list counts as absent, as it does on the wire. */
export function present<T extends Message>(message: T): Partial<T> {
  const found: Partial<T> = {};
  for (const name of Object.keys(message) as (keyof T)[]) {
    const value = message[name];
    if (!Array.isArray(value) || value.length > 0) found[name] = value;
  }
  return found;
}

/** How one type of value travels. */
interface Kind {
  wire: number;
  absent: unknown;
  write(writer: Writer, value: never): void;
  read(reader: Reader): unknown;
}

const KINDS: Record<string, Kind> = {
  int32: { wire: WIRE.varint, absent: 0, write: (w, v: number) => w.int32(v), read: (r) => r.uint32() | 0 },
  uint32: { wire: WIRE.varint, absent: 0, write: (w, v: number) => w.uint32(v), read: (r) => r.uint32() },
  double: { wire: WIRE.eightBytes, absent: 0, write: (w, v: number) => w.double(v), read: (r) => r.double() },
  bool: {
    wire: WIRE.varint,
    absent: false,
    write: (w, v: boolean) => w.uint32(v ? 1 : 0),
    read: (r) => r.uint32() !== 0,
  },
  string: { wire: WIRE.counted, absent: '', write: (w, v: string) => w.string(v), read: (r) => r.string() },
  bytes: {
    wire: WIRE.counted,
    absent: new Uint8Array(),
    write: (w, v: Uint8Array) => w.bytes(v),
    read: (r) => r.bytes(),
  },
};

interface Field {
  name: string;
  number: number;
  list: boolean;
  /** None for a record inside the message. */
  kind: Kind | undefined;
  record: string;
}

interface Layout {
  fields: Field[];
  byNumber: Map<number, Field>;
  byName: Map<string, Field>;
  lists: string[];
}

const layouts = new Map<unknown, Layout>();
const classes = new Map<string, MessageClass>();

function layoutOf(type: unknown): Layout {
  const layout = layouts.get(type);
  if (!layout) throw new TypeError('Not a message class');
  return layout;
}

function recordOf(field: Field): MessageClass {
  return classes.get(field.record) as MessageClass;
}

/** Makes a message class from lines like "heroId 1 uint32" or "heroList 2 PB_HeroNode*", parted by commas. */
export function messageClass(name: string, text: string): MessageClass {
  const fields = text === '' ? [] : text.split(',').map(fieldOf);
  const type = class extends Message {};
  Object.defineProperty(type, 'name', { value: name });
  for (const field of fields) {
    if (!field.list)
      Object.defineProperty(type.prototype, field.name, { value: field.kind?.absent ?? null, writable: true });
  }
  layouts.set(type, {
    fields,
    byNumber: new Map(fields.map((field) => [field.number, field])),
    byName: new Map(fields.map((field) => [field.name, field])),
    lists: fields.filter((field) => field.list).map((field) => field.name),
  });
  classes.set(name, type);
  return type;
}

function fieldOf(text: string): Field {
  const [name = '', number = '', type = ''] = text.split(' ');
  const record = type.replace('*', '');
  return { name, number: Number(number), list: type.endsWith('*'), kind: KINDS[record], record };
}

function fill(message: object, layout: Layout, given: object): void {
  for (const [name, value] of Object.entries(given)) {
    const field = layout.byName.get(name);
    if (!field || value === null || value === undefined) continue;
    const one = (item: unknown): unknown => (field.kind ? item : made(recordOf(field), item as object));
    (message as Record<string, unknown>)[name] = field.list ? (value as unknown[]).map(one) : one(value);
  }
}

function made(type: MessageClass, given: object): Message {
  return given instanceof type ? given : type.create(given);
}

function write(message: object, layout: Layout): Uint8Array {
  const writer = new Writer();
  for (const field of layout.fields) {
    if (!Object.hasOwn(message, field.name)) continue;
    const value = (message as Record<string, unknown>)[field.name];
    if (value === null || value === undefined) continue;
    for (const item of field.list ? (value as unknown[]) : [value]) {
      writer.uint32((field.number << 3) | (field.kind?.wire ?? WIRE.counted));
      if (field.kind) field.kind.write(writer, item as never);
      else writer.bytes(write(item as object, layoutOf(recordOf(field))));
    }
  }
  return writer.finish();
}

function read<T extends Message>(type: Maker<T>, bytes: Uint8Array): T {
  const { byNumber } = layoutOf(type);
  const reader = new Reader(bytes);
  const message = new type();
  const values = message as Record<string, unknown>;
  while (!reader.isAtEnd) {
    const tag = reader.uint32();
    const wire = tag & 7;
    if (tag >>> 3 === 0) throw new RangeError(`${type.name}: a field without a number`);
    const field = byNumber.get(tag >>> 3);
    if (field && wire === (field.kind?.wire ?? WIRE.counted)) {
      const value = field.kind ? field.kind.read(reader) : read(recordOf(field), reader.bytes());
      if (field.list) (values[field.name] as unknown[]).push(value);
      else values[field.name] = value;
    } else if (field?.kind && field.list && wire === WIRE.counted) {
      // Numbers of a list may also come packed into one run.
      const run = new Reader(reader.bytes());
      while (!run.isAtEnd) (values[field.name] as unknown[]).push(field.kind.read(run));
    } else {
      reader.skip(wire);
    }
  }
  return message;
}
