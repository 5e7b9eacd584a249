import './productionBuild'

import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { ApiClient } from '@/core/network/client/ApiClient'
import { ApiDiagnostics } from '@/core/network/failures/ApiDiagnostics'

/**
 * What our client costs beside a bare `fetch` of the same feed from a server on this machine: once for a
 * request that travels, once for one that is answered from memory. Best of several rounds, so that a busy
 * machine does not count.
 */
export async function measureClientOverhead() {
  const feed = JSON.stringify(
    Array.from({ length: 100 }, (_, id) => ({ id, title: `Noticia ${id}`, text: 'á'.repeat(400) })),
  )
  const server = createServer((_, response) =>
    response.setHeader('Content-Type', 'application/json').end(feed),
  )
  await new Promise<void>((ready) => server.listen(0, '127.0.0.1', ready))
  const baseUrl = `http://127.0.0.1:${(server.address() as AddressInfo).port}/`
  const reporter = { recordError: async () => {}, logEventWithFields: () => {} }
  const diagnostics = new ApiDiagnostics(reporter)
  const api = new ApiClient({ baseUrl, diagnostics })
  const keep = (json: unknown) => json

  const ways = {
    bare: async () => (await fetch(`${baseUrl}feed`)).json(),
    uncached: () => api.getJson('feed', keep, { lifetime: 0 }),
    cached: () => api.getJson('feed', keep),
  }
  const best = {
    bare: Number.POSITIVE_INFINITY,
    uncached: Number.POSITIVE_INFINITY,
    cached: Number.POSITIVE_INFINITY,
  }
  for (let round = 0; round < 12; round++) {
    for (const way of ['bare', 'uncached', 'cached'] as const) {
      best[way] = Math.min(best[way], await millisecondsPerCall(ways[way], 200))
    }
  }
  server.closeAllConnections()
  server.close()
  return { ...best, uncachedRatio: best.uncached / best.bare, cachedRatio: best.cached / best.bare }
}

async function millisecondsPerCall(call: () => Promise<unknown>, times: number) {
  const start = performance.now()
  for (let time = 0; time < times; time++) await call()
  return (performance.now() - start) / times
}

if (process.argv[1]?.endsWith('clientOverhead.ts')) {
  measureClientOverhead().then(({ bare, uncached, cached, uncachedRatio, cachedRatio }) => {
    console.log(`bare fetch        ${bare.toFixed(3)} ms`)
    console.log(`client, uncached  ${uncached.toFixed(3)} ms  ${uncachedRatio.toFixed(2)} x`)
    console.log(`client, cached    ${cached.toFixed(4)} ms  ${cachedRatio.toFixed(3)} x`)
  })
}
