import { expect, test, vi } from 'vitest'
import { readWhole } from '@/core/text/readEach'
import { sideModulesFromJson } from './SideModule'

const module = { board: 'article-suggestions', name: 'Te puede interesar' }

test('a list under an article needs something sound in it: a heading alone offers nothing', () => {
  const [list] = sideModulesFromJson([{ ...module, content: [{}, { title: 'A', url: '/a' }] }])
  expect(list?.items).toHaveLength(1)
  for (const content of [undefined, false, [], [{}], [{ links: [{ url: '/b' }] }]])
    expect(sideModulesFromJson([{ ...module, content }])).toEqual([])
})

test('what is meant for others, or has nothing to offer today, is not reported as damaged', () => {
  const onDamage = vi.fn()
  const others = [{ ...module, board: 'article-newsletter', content: [{}] }, { ...module, content: [] }, null]
  expect(readWhole(() => sideModulesFromJson(others), onDamage)).toEqual([])
  expect(onDamage).not.toHaveBeenCalled()
})

test.each([
  ['an article', { title: 'A', url: '/a' }, { kind: 'article' }],
  ['an article with links', { title: 'A', url: '/a', links: [] }, { kind: 'article' }],
  ['a page', { title: 'B', links: [{ url: '/b' }] }, { kind: 'link', card: { url: '/b' } }],
  ['the channel', { title: 'C', links: [] }, { kind: 'link', card: { url: '' } }],
  [
    'the channel, whatever links follow',
    { title: 'C', links: [{ url: null }, { url: '/b' }] },
    { kind: 'link', card: { url: '' } },
  ],
  ['the channel, without a word about links', { title: 'D' }, { kind: 'link', card: { url: '' } }],
])('it leads to %s', (_, item, expected) => {
  expect(sideModulesFromJson([{ ...module, content: [item] }])[0]?.items).toMatchObject([expected])
})
