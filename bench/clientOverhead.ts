import './productionBuild'

import { once } from 'node:events'
import { Worker } from 'node:worker_threads'
import { ApiClient } from '@/core/network/client/ApiClient'
import { ApiDiagnostics } from '@/core/network/failures/ApiDiagnostics'

/** Answers with a feed of 85 kB, in a thread of its own: its work is not ours. */
const feedServer = `
  const { createServer } = require('node:http')
  const { parentPort } = require('node:worker_threads')
  const text = 'á'.repeat(400)
  const feed = JSON.stringify(Array.from({ length: 100 }, (_, id) => ({ id, title: 'Noticia ' + id, text })))
  const server = createServer((_, response) => response.setHeader('Content-Type', 'application/json').end(feed))
  server.listen(0, '127.0.0.1', () => parentPort.postMessage(server.address().port))`

/**
 * What our client costs beside a bare `fetch` of the same feed from a server on this machine: once for a
 * request that travels, once for one that is answered from memory. Counts the work of this thread, not the
 * time that passes, in the calmest of many short rounds, so that a busy machine does not count.
 */
export async function measureClientOverhead() {
  const server = new Worker(feedServer, { eval: true })
  const [port] = await once(server, 'message')
  const baseUrl = `http://127.0.0.1:${port}/`
  const reporter = { recordError: async () => {}, logEventWithFields: () => {} }
  const api = new ApiClient({ baseUrl, diagnostics: new ApiDiagnostics(reporter) })
  const keep = (json: unknown) => json

  // Another address each time, as in the app: the client looks into what is asked for twice in a moment.
  let count = 0
  const ways = {
    bare: async () => (await fetch(`${baseUrl}feed/${count++}`)).json(),
    uncached: () => api.getJson(`feed/${count++}`, keep, { lifetime: 0 }),
    cached: () => api.getJson('feed', keep),
  }
  const taken = { bare: [] as number[], uncached: [] as number[], cached: [] as number[] }
  for (let round = 0; round < 200; round++) {
    for (const way of ['bare', 'uncached', 'cached'] as const)
      taken[way].push(await millisecondsPerCall(ways[way], way === 'cached' ? 5000 : 20))
  }
  await server.terminate()
  const [bare, uncached, cached] = [calmest(taken.bare), calmest(taken.uncached), calmest(taken.cached)]
  return { bare, uncached, cached, uncachedRatio: uncached / bare, cachedRatio: cached / bare }
}

async function millisecondsPerCall(call: () => Promise<unknown>, times: number) {
  const start = process.threadCpuUsage()
  for (let time = 0; time < times; time++) await call()
  const { user, system } = process.threadCpuUsage(start)
  return (user + system) / 1000 / times
}

/** Not the very best: that one was luck. */
function calmest(values: readonly number[]): number {
  return values.toSorted((a, b) => a - b)[Math.floor(values.length / 20)] ?? Number.NaN
}

if (process.argv[1]?.endsWith('clientOverhead.ts')) {
  measureClientOverhead().then(({ bare, uncached, cached, uncachedRatio, cachedRatio }) => {
    console.log(`bare fetch        ${bare.toFixed(3)} ms`)
    console.log(`client, uncached  ${uncached.toFixed(3)} ms  ${uncachedRatio.toFixed(2)} x`)
    console.log(`client, cached    ${cached.toFixed(4)} ms  ${cachedRatio.toFixed(3)} x`)
  })
}
