import { expect, test } from 'vitest'
import { createMenuItem } from '@/features/menu/model/MenuItem'
import {
  managedTopics,
  parseNotificationTopicGroups,
  sectionTopics,
  topicsByTag,
  visibleSections,
  withTopics,
} from './topicGroups'

const item = (id: number, title: string, alias: string, subMenu: ReturnType<typeof createMenuItem>[] = []) =>
  createMenuItem({ id, title, alias, orderIndex: id, subMenu })
const menu = [
  item(3, 'Mundo', 'mundo', [item(31, 'Venezuela', 'mundo/venezuela')]),
  item(4, 'Internacional', 'internacional'),
  item(5, 'Economía', 'economia'),
]

test('groups are read under all the names that newsrooms have given them', () => {
  const published = [
    { title: 'Ahora', items: [{ title: '', label: 'Urgente', tag: 'urgent' }, { title: 'Sin clave' }] },
    { title: 'Vacío', selections: [] },
  ]
  const groups = [{ title: 'Ahora', description: '', options: [{ title: 'Urgente', key: 'urgent' }] }]
  expect(parseNotificationTopicGroups(JSON.stringify(JSON.stringify(published)))).toEqual(groups)
  expect(parseNotificationTopicGroups('[{"title":"Ahora"}, 7]')).toEqual([])
  expect(managedTopics(groups, menu)).toEqual(['urgente', 'internacional', 'venezuela', 'economia'])
  for (const tag of ['mundo_venezuela', 'mundo-venezuela'])
    expect(topicsByTag(groups, menu).get(tag)).toBe('venezuela')
})

test('two sections of one topic are one row', () => {
  expect(sectionTopics(menu).map(({ title }) => title)).toEqual(['Mundo', 'Venezuela', 'Economía'])
})

test('only sections that a reader can follow are offered, once they are known', () => {
  expect(visibleSections(menu, [])).toHaveLength(3)
  const known = [
    { id: '5', name: 'Plata' },
    { id: 'x', name: 'Mundo' },
  ]
  expect(visibleSections(menu, known).map(({ id }) => id)).toEqual([3, 4, 5])
})

test.each([
  [[{ title: 'Mío', selections: [{ title: 'A', key: 'a' }] }], true],
  [[{ title: 'Mío', options: [{ label: 'A', alias: 'a' }] }], true],
  [[{ title: 'Mío', selections: [] }], false],
  [[{ title: 'Mío', selections: [{ title: 'A' }] }], false],
  [[{ selections: [{ title: 'A', key: 'a' }] }], false],
  [{}, false],
  [[{ title: 'Mío', selections: [{ title: 'A', key: 'a' }] }, null], true],
])('the topic groups %j are used: %s', (groups, isUsed) => {
  expect(withTopics(JSON.stringify(groups)) !== undefined).toBe(isUsed)
})
