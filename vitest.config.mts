import { createRequire } from 'node:module'
import { defineConfig } from 'vitest/config'

// Not by import: that would be packed into this file.
createRequire(import.meta.url)('./scripts/pageTexts').writePageTexts()

export default defineConfig({
  define: { __DEV__: 'false' },
  resolve: {
    alias: [
      { find: /^@\//, replacement: `${import.meta.dirname}/src/` },
      { find: /^react-native$/, replacement: 'react-native-web' },
    ],
  },
  test: {
    include: ['{src,backend,scripts}/**/*.test.{ts,tsx}'],
    // Generous: on a busy machine the first picture or page that a test asks for takes its time.
    testTimeout: 60_000,
    hookTimeout: 60_000,
    expect: { poll: { timeout: 20_000 } },
  },
})
