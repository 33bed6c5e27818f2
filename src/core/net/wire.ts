/** The values of Protocol Buffers as bytes. Like `Message.ts`, this file is bundled into `#proto`. */

/** How a field's value is laid out; it stands in the lowest three bits of the field's tag. */
export const WIRE = { varint: 0, eightBytes: 1, counted: 2, fourBytes: 5 } as const;

/** A varint of 64 bits. */
const LONGEST = 10;

const number = new DataView(new ArrayBuffer(8));
const numberBytes = new Uint8Array(number.buffer);
// Made at their first use: a host may get its text codec only when the game starts.
let encoder: InstanceType<typeof TextEncoder> | undefined;
let decoder: InstanceType<typeof TextDecoder> | undefined;

export class Writer {
  private readonly written: number[] = [];

  uint32(value: number): void {
    let rest = value >>> 0;
    for (; rest > 127; rest >>>= 7) this.written.push((rest & 127) | 128);
    this.written.push(rest);
  }

  /** A negative number travels as one of 64 bits. */
  int32(value: number): void {
    if ((value | 0) >= 0) return this.uint32(value);
    for (let shift = 0; shift < 63; shift += 7) this.written.push(((value >> Math.min(shift, 31)) & 127) | 128);
    this.written.push(1);
  }

  double(value: number): void {
    number.setFloat64(0, value, true);
    this.written.push(...numberBytes);
  }

  bytes(value: Uint8Array): void {
    this.uint32(value.length);
    for (const byte of value) this.written.push(byte);
  }

  string(value: string): void {
    encoder ??= new TextEncoder();
    this.bytes(encoder.encode(value));
  }

  finish(): Uint8Array {
    return Uint8Array.from(this.written);
  }
}

/** Throws rather than read beyond its bytes. */
export class Reader {
  private pos = 0;

  constructor(private readonly buf: Uint8Array) {}

  get isAtEnd(): boolean {
    return this.pos === this.buf.length;
  }

  /** The lowest 32 bits of a varint. */
  uint32(): number {
    let value = 0;
    for (let at = 0; at < LONGEST; at++) {
      const byte = this.buf[this.pos++];
      if (byte === undefined) throw new RangeError('A number is cut short');
      if (at < 5) value |= (byte & 127) << (7 * at);
      if (byte < 128) return value >>> 0;
    }
    throw new RangeError('A number has no end');
  }

  double(): number {
    numberBytes.set(this.take(8));
    return number.getFloat64(0, true);
  }

  /** No copy: they are part of what is read. */
  bytes(): Uint8Array {
    return this.take(this.uint32());
  }

  string(): string {
    decoder ??= new TextDecoder('utf-8', { ignoreBOM: true });
    return decoder.decode(this.bytes());
  }

  skip(wire: number): void {
    if (wire === WIRE.varint) this.uint32();
    else if (wire === WIRE.counted) this.bytes();
    else if (wire === WIRE.eightBytes) this.take(8);
    else if (wire === WIRE.fourBytes) this.take(4);
    else throw new RangeError(`There is no wire type ${wire}`);
  }

  private take(length: number): Uint8Array {
    const end = this.pos + length;
    if (end > this.buf.length) throw new RangeError(`${end - this.buf.length} bytes are missing`);
    const part = this.buf.subarray(this.pos, end);
    this.pos = end;
    return part;
  }
}
