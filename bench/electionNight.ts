import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { ApiClient } from '@/core/network/client/ApiClient'
import { Connection } from '@/core/network/connection/Connection'
import { ApiDiagnostics } from '@/core/network/failures/ApiDiagnostics'
import { ElectionResultsRepository } from '@/features/elections/data/ElectionResultsRepository'
import { FollowedResults, refreshPause } from '@/features/elections/store/FollowedResults'

const readers = 200

/**
 * The night of an election on the sample newsroom: two hundred readers have the results before them at once, for as long
 * as two looks take. It ends by itself.
 */
export async function measureElectionNight() {
  const newsroom = spawn('node', ['--import', 'tsx', 'backend/main.ts'], {
    env: { ...process.env, PORT: '0', STORE: ':memory:' },
    stdio: ['ignore', 'pipe', 'inherit'],
  })
  let said = ''
  while (!/http:\/\/localhost:\d+/.test(said)) said += (await once(newsroom.stdout, 'data'))[0]
  const [origin] = /http:\/\/localhost:\d+/.exec(said)!

  const times: number[] = []
  let failed = 0
  const reporter = { recordError: async () => {}, logEventWithFields: () => {} }
  const night = Array.from({ length: readers }, () => {
    const api = new ApiClient({ baseUrl: `${origin}/`, diagnostics: new ApiDiagnostics(reporter) })
    const repository = new ElectionResultsRepository({
      api: {
        async get(...request) {
          const start = performance.now()
          const answer = await api.get(...request)
          times.push(performance.now() - start)
          if (!answer.ok) failed++
          return answer
        },
      },
      environment: { get: () => `${origin}/elecciones/resultados` },
      config: { getFlag: () => false, getString: () => '', forceRefresh: async () => false },
    })
    return new FollowedResults({
      fetch: () => repository.fetchResults(),
      lifecycle: { isInForeground: true, subscribe: () => () => {} },
      connection: new Connection(),
    })
  })
  const ends = night.map((reader) => reader.follow())
  // Half a pause after the second look.
  await new Promise((resume) => setTimeout(resume, refreshPause * 1.5))
  for (const end of ends) end()
  const atWork = await timesInNewsroom(origin)
  newsroom.kill()

  times.sort((one, other) => one - other)
  return {
    readers,
    requests: times.length,
    failed,
    withResults: night.filter(({ results }) => results !== undefined).length,
    /** For readers, who all live in this one process and decode the files here. */
    slowest: times.at(-1)!,
    /** From a request's arrival to the end of its answer. */
    median: atWork[Math.floor(atWork.length / 2)]!,
  }
}

async function timesInNewsroom(origin: string): Promise<number[]> {
  const answer = await fetch(`${origin}/_newsroom/requests`)
  const requests = (await answer.json()) as { path: string; durationMs: number }[]
  return requests
    .filter(({ path }) => path.startsWith('/elecciones/'))
    .map(({ durationMs }) => durationMs)
    .sort((one, other) => one - other)
}
