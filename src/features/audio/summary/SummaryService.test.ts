import { expect, test, vi } from 'vitest'
import { openPlayer, track } from '../player/testPlayer'
import { SummaryService } from './SummaryService'

/** Summaries arrive when the test says so. */
function openSummaries() {
  const device = openPlayer()
  const answers = new Map<number, (text: string | Promise<string>) => void>()
  const whenRecorded = vi.fn((_url: string, tell: (isRecorded: boolean) => void) => {
    tell(true)
    return () => {}
  })
  const summary = new SummaryService({
    summaries: {
      getSummaryArticle: (id) => new Promise((resolve) => answers.set(id, resolve)),
      audioUrlOf: (id) => `/${id}/summary_${id}.mp3`,
    },
    player: device.player,
    events: { interaction: vi.fn() },
    whenRecorded,
  })
  return { ...device, summary, answers, whenRecorded }
}

test('a summary that comes late is not shown as that of the next article', async () => {
  const { summary, answers } = openSummaries()
  summary.showSummaryBottomSheet({ id: 1, title: 'Uno' })
  summary.close()
  summary.showSummaryBottomSheet({ id: 2, title: 'Dos' })
  answers.get(1)!('Lo de uno')
  await vi.waitFor(() => expect(summary.canBeHeard).toBe(true))
  expect(summary.text.value).toBeUndefined()
  answers.get(2)!('Lo de dos')
  await vi.waitFor(() => expect(summary.text.value).toBe('Lo de dos'))
})

test('what came with the article is there at once, also where the network has gone since', async () => {
  const { summary, answers } = openSummaries()
  const prepared = summary.prepare(1)
  answers.get(1)!('Lo de uno')
  await prepared
  summary.showSummaryBottomSheet({ id: 1, title: 'Uno' })
  expect(summary.text.value).toBe('Lo de uno')
  answers.get(1)!(Promise.reject(new Error('silence')))
  await vi.waitFor(() => expect(summary.text.isLoading).toBe(false))
  expect(summary.text.value).toBe('Lo de uno')
})

test('what was heard before the summary waits where it was left', () => {
  const { summary, player, hears } = openSummaries()
  player.replaceSharedQueue([track('a'), track('b')], { start: 1, owner: 'section' })
  hears('ready', true, 30)
  summary.showSummaryBottomSheet({ id: 1, title: 'Uno' })
  player.replaceSharedSource(summary.shown!.track, 'summary')
  hears('ready', true, 4)
  summary.close()
  expect(player).toMatchObject({
    current: track('b'),
    owner: 'section',
    isPlaying: false,
    sound: { position: 30 },
  })
})

test('a summary that could not be had is asked for again; one that doesn’t exist is none', async () => {
  const { summary, answers } = openSummaries()
  summary.showSummaryBottomSheet({ id: 1, title: 'Uno' })
  answers.get(1)!(Promise.reject(new Error('silence')))
  await vi.waitFor(() => expect(summary.text.failure).toEqual(new Error('silence')))
  summary.close()
  summary.showSummaryBottomSheet({ id: 1, title: 'Uno' })
  expect(summary.text).toMatchObject({ failure: undefined, isLoading: true })
  answers.get(1)!('')
  await vi.waitFor(() => expect(summary.text).toMatchObject({ value: '', failure: undefined }))
})

test('a summary that came late can be heard: its voice is asked for again once there is something to read', async () => {
  const { summary, answers, whenRecorded } = openSummaries()
  whenRecorded.mockImplementationOnce((_url, tell) => {
    tell(false)
    return () => {}
  })
  summary.showSummaryBottomSheet({ id: 1, title: 'Uno' })
  expect(summary.canBeHeard).toBe(false)
  answers.get(1)!('Lo de uno')
  await vi.waitFor(() => expect(summary.canBeHeard).toBe(true))
  expect(whenRecorded).toHaveBeenLastCalledWith('/1/summary_1.mp3', expect.anything(), { forceRefresh: true })
})
