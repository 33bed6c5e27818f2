import { createHash } from 'node:crypto';
import { mkdirSync, readdirSync, readFileSync, existsSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { build } from 'esbuild';
import protobuf from 'protobufjs';

const SCHEMA = 'proto';
const OUT = '.build/proto';
/** What the module is made from, beside the schema. */
const MAKERS = ['tools/proto.ts', 'src/core/net/Message.ts'];

/** The types that a message may use, and what they are in TypeScript. 64-bit integers would arrive as objects. */
const SCALARS: Readonly<Record<string, string>> = {
  int32: 'number',
  uint32: 'number',
  double: 'number',
  bool: 'boolean',
  string: 'string',
  bytes: 'Uint8Array',
};

/**
 * Makes the message classes (`#proto`) from the schema, unless they are there and nothing has changed. Answers whether
 * it had to.
 */
export async function makeProto(root = process.cwd()): Promise<boolean> {
  const files = readdirSync(join(root, SCHEMA))
    .filter((name) => name.endsWith('.proto'))
    .sort()
    .map((name) => join(root, SCHEMA, name));
  const hash = createHash('md5');
  for (const file of [...files, ...MAKERS.map((name) => join(root, name))])
    hash.update(readFileSync(file)).update('\0');
  const stamp = hash.digest('hex');
  const out = join(root, OUT);
  const stampFile = join(out, 'stamp');
  if (existsSync(stampFile) && readFileSync(stampFile, 'utf8') === stamp) return false;

  const schema = new protobuf.Root();
  schema.loadSync(files, { keepCase: true }).resolveAll();
  const types = schema.nestedArray.filter((one) => one instanceof protobuf.Type);
  mkdirSync(out, { recursive: true });
  await build({
    stdin: { contents: moduleText(types), resolveDir: root, loader: 'ts' },
    outfile: join(out, 'messages.js'),
    bundle: true,
    format: 'esm',
    target: 'es2022',
    keepNames: true,
    external: ['protobufjs/*'],
    logLevel: 'warning',
  });
  writeFileSync(join(out, 'messages.d.ts'), typesText(types));
  writeFileSync(stampFile, stamp);
  return true;
}

/** One short line a message keeps the module small: a function for each would weigh as much as the renderer. */
function moduleText(types: protobuf.Type[]): string {
  const lines = types.map((type) => {
    const fields = type.fieldsArray.map(
      (field) => `${field.name} ${field.id} ${field.type}${field.repeated ? '*' : ''}`,
    );
    return `export const ${type.name} = messageClass('${type.name}', '${fields.join(',')}');`;
  });
  return [
    `import { Message, messageClass, present } from './src/core/net/Message';`,
    'export { Message, present };',
    ...lines,
  ].join('\n');
}

function typesText(types: protobuf.Type[]): string {
  const lines = types.map((type) => {
    const fields = type.fieldsArray.map((field) => `  ${field.name}: ${typeOf(field)};`);
    return [`export declare class ${type.name} extends Message {`, ...fields, '}'].join('\n');
  });
  return [
    `import { Message } from '../../src/core/net/Message';`,
    `export { Message, present, type Fields, type MessageClass } from '../../src/core/net/Message';`,
    ...lines,
    '',
  ].join('\n');
}

function typeOf(field: protobuf.Field): string {
  const scalar = SCALARS[field.type];
  if (!scalar && !(field.resolvedType instanceof protobuf.Type)) {
    throw new Error(`${field.fullName}: the messages know no ${field.type}`);
  }
  if (field.repeated) return `${scalar ?? field.type}[]`;
  return scalar ?? `${field.type} | null`;
}
