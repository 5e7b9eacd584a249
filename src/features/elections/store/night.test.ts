import { expect, onTestFinished, test, vi } from 'vitest'
import { ApiClient } from '@/core/network/client/ApiClient'
import { Connection } from '@/core/network/connection/Connection'
import { lastStep } from '../../../../backend/services/elections/CountingNight'
import { type Slip, slips, writeBulletin } from '../../../../backend/services/elections/writeBulletin'
import { builtInRoster } from '../data/builtInRoster'
import { ElectionResultsRepository } from '../data/ElectionResultsRepository'
import { parsePlanBPayload } from '../data/parsePlanBPayload'
import { leadersOf } from '../map/leaders'
import type { ElectionResults } from '../model/ElectionResults'
import { tablesCounted } from '../model/figures'
import { FollowedResults } from './FollowedResults'

const desk = 'https://diario.example'

/** A reader who looks once a bulletin, and a newsroom on which things go wrong. */
function openNight() {
  let bulletin = writeBulletin({ number: 1, step: 0, at: 0 })
  const newsroom = { isSilent: false, isSlow: false, hasPlanB: false, damage: (_: typeof bulletin) => {} }
  const answer = async (address: unknown) => {
    const [, folder, file] = /\/([\w-]+)\/([\w.]+)$/.exec(`${address}`)!
    if (newsroom.isSlow && folder !== 'plan-b') await new Promise(() => {})
    const isHere = folder === 'plan-b' || !newsroom.isSilent
    return isHere ? Response.json(bulletin[file as keyof typeof bulletin]) : new Response('', { status: 503 })
  }
  const addresses = {
    ELECTION_RESULTS_LIVE_JSON_BASE_URL: `${desk}/resultados`,
    ELECTION_RESULTS_PLAN_B_PRESIDENCIA_URL: `${desk}/plan-b/presidencia.json`,
  }
  const repository = new ElectionResultsRepository({
    api: new ApiClient({ baseUrl: desk, fetch: answer }),
    environment: { get: (name) => addresses[name as keyof typeof addresses] },
    config: {
      getFlag: (key) => key === 'elecciones_2026_plan_b_section_enabled' && newsroom.hasPlanB,
      getString: () => '',
      forceRefresh: async () => false,
    },
  })
  const followed = new FollowedResults({
    fetch: () => repository.fetchResults(),
    lifecycle: { isInForeground: true, subscribe: () => () => {} },
    connection: new Connection(),
  })
  const look = async (step: number, slip?: Slip) => {
    bulletin = writeBulletin({ number: step + 1, step, at: 0 }, slip)
    newsroom.damage(bulletin)
    await followed.refresh()
    return figuresOf(followed.results!)
  }
  return { newsroom, look }
}

/** All that a reader takes home: how much is counted, everybody's votes, and who leads where. */
const figuresOf = (results: ElectionResults) => ({
  tables: tablesCounted(results),
  total: results.totalVotes,
  candidates: results.candidates.map(({ name, votes }) => `${name} ${votes}`),
  leaders: [...leadersOf(results)].map(([code, { candidate }]) => `${code} ${candidate.name}`),
})

const steps = Array.from({ length: lastStep }, (_, index) => index + 1)
const told = (step: number, slip?: Slip) =>
  figuresOf(
    parsePlanBPayload(writeBulletin({ number: 1, step, at: 0 }, slip)['presidencia.json'], builtInRoster()),
  )
const truth = [0, ...steps].map((step) => told(step))

test.each(Object.keys(slips) as Slip[])(
  'whenever a bulletin has the slip "%s", readers see the one before it, and then the next',
  async (slip) => {
    for (const wrong of steps.slice(1)) {
      const { look } = openNight()
      for (const step of [wrong - 1, wrong, wrong + 1].filter((each) => each <= lastStep)) {
        const isWrong = step === wrong
        expect(await look(step, isWrong ? slip : undefined), `${wrong} at ${step}`).toEqual(
          truth[isWrong ? step - 1 : step],
        )
      }
    }
  },
)

test('through a night with every slip, while the feed fails and plan B takes over, all that is shown is true', async () => {
  const { newsroom, look } = openNight()
  const wrong: Record<number, Slip> = {
    2: 'zeros',
    3: 'older',
    5: 'withoutCandidate',
    6: 'words',
    // Also while plan B stands in, and on the way back.
    10: 'zeros',
    12: 'older',
    14: 'words',
  }
  let last = 1
  for (const step of steps) {
    newsroom.isSilent = step >= 7 && step <= 12
    newsroom.hasPlanB = step >= 9 && step <= 13
    const isTold = !wrong[step] && (!newsroom.isSilent || newsroom.hasPlanB)
    if (isTold) last = step
    expect(await look(step, wrong[step]), `bulletin ${step}`).toEqual(truth[last])
  }
  expect(last).toBe(lastStep)
})

test.each([false, true])(
  'a damaged department keeps who led there for one bulletin, and all others renew, from plan B: %s',
  async (hasPlanB) => {
    const { newsroom, look } = openNight()
    Object.assign(newsroom, { hasPlanB, isSilent: hasPlanB })
    await look(8)
    newsroom.damage = (bulletin) => {
      const { dpto } = bulletin['departamentosglobal.json'] as { dpto: { cdts: object[] }[] }
      const { CANDIDATOSD } = bulletin['presidencia.json'] as { CANDIDATOSD: { id_dpto: string }[] }
      for (const row of dpto[0]!.cdts) Object.assign(row, { tv: null })
      for (const row of CANDIDATOSD) if (row.id_dpto === '1') Object.assign(row, { vc: '' })
    }
    for (const step of [9, 10, 11]) {
      const { leaders, ...country } = await look(step)
      const { leaders: truly, ...told } = truth[step]!
      expect(country).toEqual(told)
      const former = step === 9 ? truth[8]!.leaders.filter((leader) => leader.startsWith('05')) : []
      expect([...leaders].sort()).toEqual(
        [...truly.filter((leader) => !leader.startsWith('05')), ...former].sort(),
      )
    }
  },
)

test('a correction is there with the second bulletin that has it', async () => {
  const { look } = openNight()
  await look(8)
  expect(await look(9, 'zeros')).toEqual(truth[8])
  expect(await look(10, 'zeros')).toEqual(told(10, 'zeros'))
  expect(await look(11)).toEqual(truth[11])
})

test('what the newsroom takes back is gone with the next look, though it was further on', async () => {
  const { newsroom, look } = openNight()
  Object.assign(newsroom, { isSilent: true, hasPlanB: true })
  expect(await look(9)).toEqual(truth[9])
  newsroom.isSilent = false
  expect(await look(8)).toEqual(truth[9])
  newsroom.hasPlanB = false
  expect(await look(8)).toEqual(truth[8])
})

test('a feed that only keeps one waiting holds plan B up for a moment', async () => {
  vi.useFakeTimers()
  onTestFinished(() => void vi.useRealTimers())
  const { newsroom, look } = openNight()
  Object.assign(newsroom, { isSlow: true, hasPlanB: true })
  const shown = look(3)
  await vi.advanceTimersByTimeAsync(5000)
  expect(await shown).toEqual(truth[3])
})
