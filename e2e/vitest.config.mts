import { join } from 'node:path'
import { defineConfig } from 'vitest/config'

/** Journeys of a reader in a real browser, with the real newsroom behind the built app. */
export default defineConfig({
  define: { __DEV__: 'false' },
  resolve: { alias: { '@': join(import.meta.dirname, '..', 'src') } },
  test: {
    include: ['e2e/**/*.test.ts'],
    setupFiles: ['e2e/eachJourney.ts'],
    testTimeout: 180_000,
    hookTimeout: 120_000,
    // A busy machine takes its time.
    expect: { poll: { timeout: 30_000 } },
    // A machine that had something else to do for a moment: what is really wrong fails twice.
    retry: 1,
    // A browser of its own for each file; more at once would only wait for the processor.
    maxWorkers: 3,
  },
})
