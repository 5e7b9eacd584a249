import { afterEach, expect, test } from 'vitest'
import { setLogWriter } from '@/core/diagnostics/log'
import type { CacheLifetimes } from './CacheLifetimes'
import { configureApiClient } from './cacheStatistics'

afterEach(() => setLogWriter(undefined))

test.each([
  [5 * 60_000, '0:05:00.000000'],
  [90 * 60_000 + 1500, '1:30:01.500000'],
  [0, '0:00:00.000000'],
])('the start-up log tells a lifetime of %i ms as %s', (defaultTtl, text) => {
  const lines: string[] = []
  setLogWriter((line) => lines.push(line))
  configureApiClient({ isEnabled: false, defaultTtl } as CacheLifetimes)
  expect(lines).toContain('   - Cache enabled: false (from Firebase Remote Config)')
  expect(lines).toContain(`   - Default cache TTL: ${text} (from Firebase Remote Config)`)
  expect(lines).toContain('   - Default debounce delay: 0:00:00.500000')
})
