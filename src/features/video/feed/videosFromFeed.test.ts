import { expect, test, vi } from 'vitest'
import { ApiResponse } from '@/core/network/client/ApiResponse'
import { VerticalVideosDatasource } from './VerticalVideosDatasource'
import { videosFromFeed } from './videosFromFeed'

const watch = (id: string) => `https://www.youtube.com/watch?v=${id}`
const film = (id: string, more = {}) => ({ type: 'video', title: id, url: watch(id), ...more })
const titles = (json: unknown) => videosFromFeed(json).map(({ title }) => title)

test.each([
  ['a list', [film('a'), film('b')]],
  ['a list inside', { data: { items: [film('a'), film('b')] } }],
  [
    'lists under other names, beside an empty one',
    { data: [], today: { first: film('a'), more: [film('b')] } },
  ],
])('films are found in %s', (_, json) => {
  expect(titles(json)).toEqual(['a', 'b'])
})

test('the newest comes first, each film once, and what cannot be played is left out', () => {
  const json = [
    film('old', { timestamp: 10 }),
    film('AbC', { url: 'https://youtu.be/AbC', date: '30' }),
    film('abc', { timestamp: 99 }),
    film('new', { timestamp: 50 }),
    film('undated', { timestamp: '', date: 77 }),
    film('channel', { url: 'https://www.youtube.com/channel/UC123' }),
    { type: 'video', image: 'still.jpg' },
    {
      headline: 'embedded',
      video_url: `<iframe src="https://www.youtube.com/embed/xyz" width="9">`,
      timestamp: 20,
    },
  ]
  expect(titles(json)).toEqual(['new', 'AbC', 'embedded', 'old', 'undated'])
})

test('an item that wraps its film fills the gaps', () => {
  const outer = {
    type: 'video',
    id: '7',
    timestamp: 5,
    author: { full_name: 'Ana Rojas' },
    section: 'mundo',
    image: 'a.jpg',
  }
  const [article] = videosFromFeed({ ...outer, content: film('x', { id: '', section: ' cultura ' }) })
  expect(article).toMatchObject({
    id: 7,
    publishedAt: 5,
    author: 'Ana Rojas',
    section: 'cultura',
    image: 'a.jpg',
    type: 'video',
    videoUrl: watch('x'),
  })
  const authorOf = (author: object) => videosFromFeed({ ...outer, content: film('x', { author }) })[0]!.author
  expect([authorOf({ name: 'Luz Mora' }), authorOf({})]).toEqual(['Luz Mora', 'Ana Rojas'])
  expect(videosFromFeed(film('x'))[0]).toMatchObject({ section: 'ZU Rirodar', publishedAt: 0 })
})

test('a feed that is not there is empty, one that fails is a failure, and reported', async () => {
  const reportFailure = vi.fn()
  const fetchFrom = (status: number, text = '') => {
    const get = async () => new ApiResponse(status, new Headers(), text, text.length)
    return new VerticalVideosDatasource({ get, reportFailure }, 'https://feed.example').fetchVideos()
  }
  await expect(fetchFrom(404, 'gone')).resolves.toEqual([])
  await expect(fetchFrom(200, ' ')).resolves.toEqual([])
  expect(reportFailure).not.toHaveBeenCalled()
  await expect(fetchFrom(500)).rejects.toThrow()
  await expect(fetchFrom(200, '<html>')).rejects.toThrow()
  expect(reportFailure).toHaveBeenCalledTimes(2)
})
