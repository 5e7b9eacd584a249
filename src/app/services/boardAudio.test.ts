import { expect, test, vi } from 'vitest'
import { openPlayer } from '@/features/audio/player/testPlayer'
import { testArticles } from '@/features/boards/model/testArticles'
import { boardAudio } from './boardAudio'
import type { LateServices } from './LateServices'

test('what joins the queue late only makes it longer, also when the next edition lacks what is heard', async () => {
  const articles = testArticles(4)
  const [tapped, , , last] = articles
  const boardNews = { boards: [{ board: 'deportes', name: '', articles }] }
  const known = new Set(['1.wav', '2.wav'])
  const later: (() => void)[] = []
  const check = vi.fn(async () => undefined)
  const { player } = openPlayer()
  const { play } = boardAudio({
    app: { boardNews, router: { pushNamed() {} } },
    audio: {
      player,
      policy: { audioUrlOf: ({ id }: { id: number }) => `${id}.wav`, isAudioQueueEntryAllowed: () => true },
      recordings: {
        isKnownAvailable: (url: string) => known.has(url),
        check,
        whenKnown: (_: string, tell: () => void) => void later.push(tell),
      },
    },
  } as unknown as LateServices)
  const heard = () => player.queue.map(({ newsId }) => newsId)

  play(tapped!, 'home_footer_inline')
  await expect.poll(() => later.length).toBe(4)
  known.add('3.wav')
  later[2]!()
  expect(heard()).toEqual([1, 2, 3])
  boardNews.boards = [{ board: 'deportes', name: '', articles: [last!] }]
  later[3]!()
  expect(heard()).toEqual([1, 2, 3])

  // A section's story is heard alone, and nobody asks for those of the front page.
  play(tapped!, 'home_footer')
  expect(heard()).toEqual([1])
  expect(check).toHaveBeenCalledTimes(4)
})
