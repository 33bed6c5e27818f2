/**
 * Gives TypeScript code the type of the bundler's JavaScript function.
 */
export function bundleTool(entry: string): Promise<string>;
