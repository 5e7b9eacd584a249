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
    testTimeout: 15_000,
  },
})
