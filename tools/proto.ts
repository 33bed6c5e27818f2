import { build } from 'esbuild';
import protobuf from 'protobufjs';
import { BUILD, filesUnder, whenChanged, writeFile } from './cache';

const OUT = `${BUILD}/proto`;
/** Writes and reads the messages; it becomes part of the module. */
const CODEC = 'src/core/net/Message';

/** The types that a message may use, and what they are in TypeScript. 64-bit integers would arrive as objects. */
const SCALARS: Readonly<Record<string, string>> = {
  int32: 'number',
  uint32: 'number',
  double: 'number',
  bool: 'boolean',
  string: 'string',
  bytes: 'Uint8Array',
};

/** Makes the message classes (`#proto`) from the schema. */
export async function makeProto(): Promise<void> {
  await whenChanged(
    'proto',
    ['proto', 'tools/proto.ts', `${CODEC}.ts`, 'src/core/net/wire.ts'],
    [`${OUT}/messages.js`, `${OUT}/messages.d.ts`],
    async () => {
      const schema = new protobuf.Root();
      schema.loadSync(filesUnder('proto'), { keepCase: true }).resolveAll();
      const types = schema.nestedArray.filter((one) => one instanceof protobuf.Type);
      const { outputFiles } = await build({
        stdin: { contents: moduleText(types), resolveDir: '.', loader: 'ts' },
        write: false,
        bundle: true,
        format: 'esm',
        target: 'es2022',
        keepNames: true,
        logLevel: 'error',
      });
      for (const file of outputFiles) writeFile(`${OUT}/messages.js`, file.contents);
      writeFile(`${OUT}/messages.d.ts`, typesText(types));
    },
  );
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
    `import { Message, messageClass, present } from './${CODEC}';`,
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
    `import { Message } from '../../${CODEC}';`,
    `export { Message, present, type Fields, type MessageClass } from '../../${CODEC}';`,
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
