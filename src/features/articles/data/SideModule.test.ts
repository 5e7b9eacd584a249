import { expect, test } from 'vitest'
import { sideModuleFromJson } from './SideModule'

const module = { board: 'article-suggestions', name: 'Te puede interesar' }

test('a list under an article needs something sound in it: a heading alone offers nothing', () => {
  expect(sideModuleFromJson({ ...module, content: [{}, { title: 'A', url: '/a' }] }).items).toHaveLength(1)
  for (const content of [undefined, false, [], [{}], [{ links: [{ url: '/b' }] }]])
    expect(() => sideModuleFromJson({ ...module, content })).toThrow(TypeError)
})
