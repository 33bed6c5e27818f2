import protobuf from 'protobufjs/minimal.js';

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
    const writer = new protobuf.Writer();
    write(message, layoutOf(this), writer);
    return writer.finish();
  }

  /** Reads `length` bytes from where the reader stands. Throws when they are no message. */
  static decode<T extends Message>(this: Maker<T>, from: Uint8Array | protobuf.Reader, length?: number): T {
    const reader = from instanceof protobuf.Reader ? from : new protobuf.Reader(from);
    const end = length === undefined ? reader.len : reader.pos + length;
    if (end > reader.len) throw new RangeError(`${this.name}: ${end - reader.len} bytes are missing`);
    return read(this, layoutOf(this), reader, end);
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
  write(writer: protobuf.Writer, value: never): void;
  read(reader: protobuf.Reader): unknown;
}

const KINDS: Record<string, Kind> = {
  int32: { wire: 0, absent: 0, write: (w, v: number) => w.int32(v), read: (r) => r.int32() },
  uint32: { wire: 0, absent: 0, write: (w, v: number) => w.uint32(v), read: (r) => r.uint32() },
  double: { wire: 1, absent: 0, write: (w, v: number) => w.double(v), read: (r) => r.double() },
  bool: { wire: 0, absent: false, write: (w, v: boolean) => w.bool(v), read: (r) => r.bool() },
  string: { wire: 2, absent: '', write: (w, v: string) => w.string(v), read: (r) => r.string() },
  bytes: { wire: 2, absent: new Uint8Array(), write: (w, v: Uint8Array) => w.bytes(v), read: (r) => r.bytes() },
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

function write(message: object, layout: Layout, writer: protobuf.Writer): void {
  for (const field of layout.fields) {
    if (!Object.hasOwn(message, field.name)) continue;
    const value = (message as Record<string, unknown>)[field.name];
    if (value === null || value === undefined) continue;
    for (const item of field.list ? (value as unknown[]) : [value]) {
      writer.uint32((field.number << 3) | (field.kind?.wire ?? 2));
      if (field.kind) {
        field.kind.write(writer, item as never);
      } else {
        writer.fork();
        write(item as object, layoutOf(recordOf(field)), writer);
        writer.ldelim();
      }
    }
  }
}

function read<T extends Message>(type: Maker<T>, layout: Layout, reader: protobuf.Reader, end: number): T {
  const message = new type();
  const values = message as Record<string, unknown>;
  while (reader.pos < end) {
    const tag = reader.uint32();
    const wire = tag & 7;
    const field = layout.byNumber.get(tag >>> 3);
    const expected = field?.kind?.wire ?? 2;
    if (field && wire === expected) {
      const value = field.kind ? field.kind.read(reader) : readRecord(field, reader, end);
      if (field.list) (values[field.name] as unknown[]).push(value);
      else values[field.name] = value;
    } else if (field?.kind && field.list && wire === 2) {
      // Numbers of a list may also come packed into one run.
      const stop = reader.uint32() + reader.pos;
      if (stop > end) break;
      while (reader.pos < stop) (values[field.name] as unknown[]).push(field.kind.read(reader));
    } else {
      reader.skipType(wire, 0, tag >>> 3);
    }
  }
  if (reader.pos !== end) throw new RangeError(`${type.name}: the fields do not end where the message does`);
  return message;
}

function readRecord(field: Field, reader: protobuf.Reader, end: number): Message {
  const length = reader.uint32();
  const stop = reader.pos + length;
  if (stop > end) throw new RangeError(`${field.name}: longer than the message around it`);
  const type = recordOf(field);
  return read(type, layoutOf(type), reader, stop);
}
