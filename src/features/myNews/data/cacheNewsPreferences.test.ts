import { expect, test } from 'vitest'
import { cacheNewsPreferences } from './cacheNewsPreferences'

const answerWith = (categories_position: unknown) => ({ data: { preferences: { categories_position } } })

test.each([
  [answerWith([{ id_category: 3, position: 1, more: 1 }]), '[{"id_category":3,"position":1}]'],
  [answerWith([]), '[]'],
  [answerWith([{ id_category: '3', position: 1 }]), 'before'],
  [{ message: 'x' }, 'before'],
])('the answer %j leaves %s on the device', async (json, expected) => {
  let stored = 'before'
  await cacheNewsPreferences({
    api: { getJson: async (_, decode) => decode(json, new Headers()) },
    environment: { get: () => 'https://account.example/' },
    lifetimes: { newsPreferences: 0 },
    preferences: {
      async setText(_, text) {
        stored = text
        return true
      },
    },
  })
  expect(stored).toBe(expected)
})
