import { expect, it } from 'vitest'
import { articleDetailFromJson } from '@/features/news/detail/articleDetailFromJson'
import { articleFromJson } from '@/features/news/model/articleFromJson'
import { type ArticleRow, articleRows } from './articleRows'
import { previewDetail } from './previewDetail'

const trust = { type: 'trust_tag', content: { text: 'NOTICIA', description: '' } }
const paragraph = (content: string) => ({ type: 'paragraph', content })
const keysOf = (json: object) =>
  articleRows(articleDetailFromJson({ id: 1, title: 'T', ...json })).map(({ key }) => key)

it.each([
  [
    'under the picture',
    { subtitle: 'S', image: 'a.jpg', content: [trust, paragraph('A'), paragraph(' '), paragraph('B')] },
    ['title', 'subtitle', 'mainImage', 'bylines', 'paragraph A', 'paragraph B'],
  ],
  [
    'under the subtitle of an article without a picture',
    { subtitle: 'S', content: [paragraph('A')] },
    ['title', 'subtitle', 'bylines', 'paragraph A'],
  ],
  ['under the headline when there is nothing else', { content: [] }, ['title', 'bylines']],
])('names the authors %s', (_, json, keys) => {
  expect(keysOf(json)).toEqual(keys)
})

it('keeps headline and picture where the list’s preview had them', () => {
  const item = { id: 1, title: 'T | U', subtitle: 'S', image: 'a.jpg' }
  const preview = articleRows(previewDetail(articleFromJson({ ...item, title: 'EN VIVO | T | U' })), false)
  const whole = articleRows(articleDetailFromJson({ ...item, content: [trust, paragraph('A')] }))
  const places = (rows: typeof preview) => rows.slice(0, 3).map(({ key, spaceAbove }) => [key, spaceAbove])
  expect(preview).toHaveLength(3)
  expect(places(whole)).toEqual(places(preview))
  expect(whole[0]).toEqual(preview[0])
})

it('shows a leading video in the place of its still', () => {
  const video = { type: 'youtube', content: 'abcdefghijk' }
  const article = articleDetailFromJson({
    id: 1,
    title: 'T',
    image: 'a.jpg',
    content: [video, paragraph('A')],
  })
  const rows = articleRows(article)
  expect(rows.map(({ key }) => key)).toEqual(['title', 'mainImage', 'bylines', 'paragraph A'])
  expect(rows[1]?.content).toMatchObject({ type: 'youtube' })
})

it('puts advertising under the first true paragraph, and the topic under the second', () => {
  const rows = (...texts: string[]) => {
    const article = articleDetailFromJson({ id: 1, title: 'T', content: texts.map(paragraph) })
    return articleRows(article, true, { hasAdvertising: true, hasTopic: true }).map(({ key }) => key)
  }
  const texts = ['<p>(Lea también: <a href="/a">a</a>)</p>', ' <a href="/b">b</a>', 'A', 'B', 'C']
  expect(rows(...texts).slice(-5)).toEqual([
    'paragraph A',
    'advertising',
    'paragraph B',
    'topic',
    'paragraph C',
  ])
  expect(rows('A').slice(-2)).toEqual(['paragraph A', 'advertising'])
  expect(rows()).toEqual(['title', 'bylines'])
  // Never before what the words lead to.
  expect(rows('A <img src="https://a.example/a.jpg"> B').slice(-2)).toEqual(['paragraph  B', 'advertising'])
})

it('leaves out what editors left empty', () => {
  const content = [
    { type: 'phrase', content: { author: 'A', text: ' ' } },
    { type: 'video', content: { video: { title: 'V', url: '' }, description: 'D', image: 'a.jpg' } },
    { type: 'glossary', content: { keyword: 'K', description: '' } },
    { type: 'image', content: { description: 'D' } },
    { type: 'html', content: ' ' },
    { type: 'related_article', content: { text: 'Más noticias', links: [] } },
    { type: 'video_carousel', content: [] },
    paragraph('<p>&nbsp;</p>'),
    paragraph('A'),
  ]
  expect(keysOf({ content })).toEqual(['title', 'bylines', 'paragraph A'])
})

it('knows each part of a corrected article again, and tells those apart that begin alike', () => {
  const frame = { type: 'iframe', content: 'https://a.example/mapa' }
  const before = keysOf({ content: [paragraph('A'), frame, paragraph('B'), paragraph('B')] })
  const after = keysOf({
    content: [paragraph('Nuevo'), paragraph('A'), frame, paragraph('B'), paragraph('B')],
  })
  expect(after.filter((key) => key !== 'paragraph Nuevo')).toEqual(before)
  expect(new Set(after).size).toBe(after.length)
})

it('divides a long running coverage into rows, of which new entries change only the first', () => {
  const content = Array.from({ length: 45 }, (_, index) => ({
    date: '10:00',
    title: `${45 - index}`,
    body: [],
    links: {},
  }))
  const coverage = (entries: object[]) => {
    const article = articleDetailFromJson({ id: 1, title: 'T', content: [{ type: 'mam', content: entries }] })
    return articleRows(article).slice(2)
  }
  const titles = ({ content }: ArticleRow) =>
    typeof content === 'object' && content.type === 'mam'
      ? content.data.entries.map(({ title }) => title)
      : []
  const before = coverage(content.slice(1))
  expect(before.map((row) => titles(row).length)).toEqual([4, 20, 20])
  expect(before.map(({ spaceAbove }) => spaceAbove > 0)).toEqual([true, false, false])
  const after = coverage(content)
  expect(after.flatMap(titles)).toEqual(content.map(({ title }) => title))
  expect(after.map(({ key }) => key)).toEqual(before.map(({ key }) => key))
  expect(after.slice(1)).toEqual(before.slice(1))
})
