import { expect, test, vi } from 'vitest'
import { expressNewsItemFromJson } from '../data/ExpressNewsItem'
import { ExpressNewsProvider } from './ExpressNewsProvider'

const itemOf = (id: number) => expressNewsItemFromJson({ id, title: `Titular ${id}`, url: `/n-${id}` })

function open() {
  let now = 0
  const kept = new Map<string, boolean>()
  const fetchExpressNews = vi.fn(async () => [1, 2, 3, 4].map(itemOf))
  const express = new ExpressNewsProvider({
    feed: { fetchExpressNews, lifetime: 60_000 },
    preferences: { getBool: (key) => kept.get(key), setBool: async (key, value) => kept.set(key, value) },
    clock: () => now,
  })
  return { express, fetchExpressNews, pass: (minutes: number) => (now += minutes * 60_000) }
}

test('a first load that failed is tried again when the reader comes back, and what is there outlives a failure', async () => {
  const { express, fetchExpressNews, pass } = open()
  fetchExpressNews.mockRejectedValueOnce(new Error('offline'))
  await express.initialize()
  expect(express.bulletin).toMatchObject({ value: undefined, isLoading: false, failure: expect.any(Error) })
  await express.initialize()
  expect(express.items).toHaveLength(4)

  await express.initialize()
  expect(fetchExpressNews).toHaveBeenCalledTimes(2)
  pass(11)
  fetchExpressNews.mockRejectedValueOnce(new Error('offline'))
  await express.initialize()
  expect(express.items).toHaveLength(4)
})

test('the reader stays with the same news when the bulletin changes', async () => {
  const { express, fetchExpressNews } = open()
  await express.initialize()
  express.showIndex(2)
  fetchExpressNews.mockResolvedValueOnce([9, 3, 1].map(itemOf))
  await express.bulletin.refresh()
  expect(express.items[express.currentIndex]?.id).toBe(3)
  fetchExpressNews.mockResolvedValueOnce([8].map(itemOf))
  await express.bulletin.refresh()
  expect(express.items[express.currentIndex]?.id).toBe(8)
})

test('the way of use is shown until it was seen once', async () => {
  const { express } = open()
  await express.initialize()
  expect(express.tutorialVisible).toBe(true)
  express.hideTutorial()
  await express.initialize()
  expect(express.tutorialVisible).toBe(false)
})

test('a story without an address belongs to the bulletin, one without a title does not', () => {
  expect(expressNewsItemFromJson({ id: 1, title: 'x', url: false }).url).toBe('')
  expect(() => expressNewsItemFromJson({ id: 1, title: '', url: '/x' })).toThrow(TypeError)
  expect(() => expressNewsItemFromJson({ id: 'manualId', title: 'x', url: '/x' })).toThrow(TypeError)
})

test('a second picture counts only where it is an address', () => {
  const json = { id: 1, title: 'x', url: '/x', image: ' ' }
  expect(expressNewsItemFromJson({ ...json, image_ia: 'Un tren sobre un puente' }).image).toBe('')
  expect(expressNewsItemFromJson({ ...json, image_ia: 'https://a.example/1.jpg' }).image).toMatch(/1\.jpg$/)
  const both = { ...json, image: '/2.jpg', image_ia: '/1.jpg' }
  expect(expressNewsItemFromJson(both)).toMatchObject({ image: '/2.jpg', thumbnail: '/1.jpg' })
})
