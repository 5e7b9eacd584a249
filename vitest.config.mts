import { defineConfig } from 'vitest/config'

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
