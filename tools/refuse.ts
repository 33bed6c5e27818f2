/** For a mistake of whoever calls a tool: one line instead of a stack. */
export function refuse(message: string): never {
  console.error(message);
  process.exit(1);
}
