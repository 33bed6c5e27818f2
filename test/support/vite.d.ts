/** The test runner finds the files that match, and imports each when its function is called. */
interface ImportMeta {
  glob<T>(pattern: string): Record<string, () => Promise<T>>;
}
