import { expect, it, test } from 'vitest'
import { testArticle } from '../model/testArticles'
import { observationLine, startHomeAudioTrace } from './HomeAudioFlowTrace'
import { buildHomeAudioQueueEntries } from './homeAudioQueue'

const policy = {
  audioUrlOf: ({ id, audioUrl }: { id: number; audioUrl: string }) => audioUrl || `${id}.wav`,
  isAudioQueueEntryAllowed: (_: unknown, board: string) => board !== 'comercial',
}
const [a, b, c, d] = [1, 2, 3, 4].map((id) => testArticle({ id }))
const nameless = testArticle({ id: 0, audioUrl: 'x.mp3' })
const boards = [
  { board: 'opening1', name: '', articles: [a!, b!] },
  { board: 'comercial', name: '', articles: [d!] },
  { board: 'deportes', name: '', articles: [b!, nameless, c!] },
]

it.each([
  ['all that is known to exist, each once', c!, ['2.wav', 'x.mp3', '3.wav'], [b, nameless, c]],
  ['the tapped one alone while nothing is known of it', a!, ['2.wav'], [a]],
  ['an item without an id by its recording', { ...nameless }, ['x.mp3', '3.wav'], [nameless, c]],
])('the queue of the front page is %s', (_, tapped, known, expected) => {
  const isKnownAvailable = (url: string) => known.includes(url)
  expect(buildHomeAudioQueueEntries(boards, tapped, { policy, isKnownAvailable })).toEqual(expected)
})

test('an observation stands on one line, whatever the title holds', () => {
  const article = { id: 0, title: ' El "plan"\n de  ayer' }
  const trace = startHomeAudioTrace(article, { source: 'home_footer', mode: 'home_queue', audioUrl: '' }, 500)
  const line = observationLine(trace, 'tap_received', { long: 'x'.repeat(200) }, 1500)
  expect(line).toBe(
    `[HOME_AUDIO_OBS] trace="home_audio_na_500" stage="tap_received" elapsed_ms="1000" source="home_footer" mode="home_queue" article_id=null title="El 'plan' de ayer" audio_url=empty long="${'x'.repeat(157)}..."`,
  )
})
