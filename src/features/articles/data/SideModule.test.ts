import { expect, test } from 'vitest'
import { sideModuleFromJson } from './SideModule'

const module = { board: 'article-suggestions', name: 'Te puede interesar' }

test('a list under an article needs something sound in it: a heading alone offers nothing', () => {
  expect(sideModuleFromJson({ ...module, content: [{}, { title: 'A', url: '/a' }] }).items).toHaveLength(1)
  for (const content of [undefined, false, [], [{}], [{ links: [{ url: '/b' }] }]])
    expect(() => sideModuleFromJson({ ...module, content })).toThrow(TypeError)
})

test.each([
  ['an article', { title: 'A', url: '/a' }, { kind: 'article' }],
  ['a page', { title: 'B', links: [{ url: '/b' }] }, { kind: 'link', card: { url: '/b' } }],
  ['the channel', { title: 'C', links: [] }, { kind: 'link', card: { url: '' } }],
  [
    'the channel, whatever links follow',
    { title: 'C', links: [{ url: null }, { url: '/b' }] },
    { kind: 'link', card: { url: '' } },
  ],
  ['the channel, without a word about links', { title: 'D' }, { kind: 'link', card: { url: '' } }],
])('it leads to %s', (_, item, expected) => {
  expect(sideModuleFromJson({ ...module, content: [item] }).items).toMatchObject([expected])
})
