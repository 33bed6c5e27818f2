import { defineConfig } from 'vitest/config';
import { BaseSequencer, type TestSpecification } from 'vitest/node';

/** What takes minutes begins first, so that no core waits for it at the end. */
const LONG_ONES = [/everyView|flows\/plants\./, /\/checks\/|\/browser\/|flows\/(battleAnyhow|days)/, /./];

class LongOnesFirst extends BaseSequencer {
  override async sort(files: TestSpecification[]): Promise<TestSpecification[]> {
    const turnOf = ({ moduleId }: TestSpecification): number => LONG_ONES.findIndex((one) => one.test(moduleId));
    return (await super.sort(files)).sort((a, b) => turnOf(a) - turnOf(b));
  }
}

export default defineConfig({
  test: {
    include: ['test/**/*.test.ts'],
    silent: 'passed-only',
    setupFiles: ['test/setup.ts'],
    sequence: { sequencer: LongOnesFirst },
    // Limits for what hangs, which a slow machine must not reach.
    testTimeout: 600_000,
    hookTimeout: 120_000,
    expect: { poll: { timeout: 120_000 } },
  },
});
