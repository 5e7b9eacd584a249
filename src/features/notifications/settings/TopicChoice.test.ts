import { expect, test } from 'vitest'
import { NotificationTopicsService } from '@/core/topics/NotificationTopicsService'
import { TopicChoice } from './TopicChoice'

test('what the reader has switched stays, all else follows the push service', async () => {
  const kept = new Map<string, string[]>([['notification_topics_preferences_v1', ['economia']]])
  const sent: string[] = []
  const known = { colombia: 'true', deportes: 'true', colombia_cali_norte: 'true' }
  const answers = [undefined, known]
  const choice = new TopicChoice(
    new NotificationTopicsService({
      preferences: {
        ensureInitialized: async () => {},
        getTextList: (key) => kept.get(key),
        setTextList: async (key, list) => Boolean(kept.set(key, [...list])),
      },
      tags: () => ({
        getTags: async () => (answers.length > 0 ? answers.shift() : known),
        sendTags: async (tags) => void sent.push(...Object.keys(tags)),
        deleteTags: async (names) => void sent.push(...names.map((name) => `no ${name}`)),
        isWaiting: () => false,
      }),
      reader: () => 'ana',
    }),
  )
  const managed = ['colombia', 'deportes', 'economia']
  const isOn = () => managed.filter(choice.has)
  await choice.load()
  expect(isOn()).toEqual(['economia'])
  choice.change('deportes', false)
  // At first the push service can't say.
  await choice.follow(managed, new Map())
  expect(isOn()).toEqual(['economia'])
  await choice.follow(managed, new Map())
  expect(isOn()).toEqual(['colombia'])
  // The push service hears of nothing else: another device may have changed it meanwhile.
  sent.length = 0
  await choice.apply(
    managed,
    ['economia', 'deportes', 'colombia_cali_norte'],
    new Map(managed.map((topic) => [topic, topic])),
  )
  expect(kept.get('notification_topics_preferences_v1')).toEqual(['colombia'])
  expect(sent).toEqual(['no deportes', 'no colombia_cali_norte'])

  // Whoever wants all wants also what the menu brings only then.
  choice.changeAll(true)
  expect(choice.hasAll([...managed, 'cali'])).toBe(true)
  choice.change('economia', false)
  sent.length = 0
  await choice.apply([...managed, 'cali'], [], new Map())
  expect(sent).toEqual(['colombia', 'deportes', 'cali', 'no economia'])
})
