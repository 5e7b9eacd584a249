import { expect, test } from 'vitest'
import { createMenuItem } from '@/features/menu/model/MenuItem'
import { topicIllustration } from '../article/topicIllustration'
import { SubsectionSelectionStore } from './SubsectionSelectionStore'
import { articleSection, topicGroup, topicOfSection } from './topicGroup'
import { asSaved, asShown, switchTopic, type TopicSwitches } from './topicSwitches'

const categories = [
  { id: '9', name: 'Bolsa', img: '' },
  { id: '901', name: 'Empresas', img: '', parentId: '9' },
  { id: '1', name: 'Economía', img: '' },
  { id: '101', name: 'Empresas', img: '', parentId: '1' },
  { id: '6', name: 'Internacional', img: '' },
  { id: '11', name: 'Deportes', img: '' },
  { id: '12', name: 'Más deportes', img: '' },
  { id: '13', name: 'Vivienda', img: '' },
]
const menuItem = (title: string, alias: string, subMenu = [] as ReturnType<typeof createMenuItem>[]) =>
  createMenuItem({ title, alias, subMenu, id: 1, orderIndex: 1 })
const menu = [
  menuItem('Economía', 'economia', [
    menuItem('Empresas', 'economia/empresas'),
    menuItem('Sectores', 'economia/sectores'),
    menuItem('Vivienda', 'economia/vivienda'),
  ]),
]

test.each([
  ['https://news.example/mundo/europa/cumbre-12', 'Internacional'],
  ['/economia/la-papa-sube-3500?x=1', 'Economía'],
  ['https://news.example/', undefined],
  ['https://news.example/clima/llueve-7', undefined],
])('the article %s belongs to the topic %s', (url, name) => {
  const section = articleSection(url)
  expect(section && topicOfSection(section, categories)?.name).toBe(name)
})

test('a topic is offered with the parts that the menu gives its section, else with its namesakes', () => {
  const [economy, sport] = ['Economía', 'Deportes'].map((name) =>
    categories.find((each) => each.name === name),
  )
  const section = articleSection('/economia/x')
  expect(topicGroup({ category: economy!, section, menu, categories })).toEqual([
    { id: '1', name: 'Economía', isPart: false },
    { id: '101', name: 'Empresas', isPart: true, parentId: '1' },
    { id: 'economia/sectores', name: 'Sectores', isPart: true, parentId: '1' },
    // In the menu below another section, but a topic of its own: nobody follows both for it.
    { id: '13', name: 'Vivienda', isPart: true },
  ])
  const names = topicGroup({ category: sport!, section: undefined, menu, categories }).map(({ name }) => name)
  expect(names).toEqual(['Deportes', 'Más deportes'])
})

test('a year in the name of a topic brings no topics along whose numbers are in it', () => {
  const category = { id: '26', name: 'Mundial 2026', img: '' }
  const group = topicGroup({ category, section: 'mundial-2026', menu, categories: [...categories, category] })
  expect(group.map(({ name }) => name)).toEqual(['Mundial 2026'])
})

const topics = ['a', 'a1', 'a2', 'b'].map((id) => ({
  id,
  name: id,
  ...(id.length > 1 ? { isPart: true, parentId: id[0] } : { isPart: false }),
}))
const on = (switches: TopicSwitches) => topics.filter(({ id }) => switches.get(id)).map(({ id }) => id)

test('a section is on when all its parts are; who saves one part follows the section too', () => {
  let switches = asShown(topics, new Map([['a', true]]))
  expect(on(switches)).toEqual([])
  switches = switchTopic(topics, switches, 'a', true)
  expect(on(switches)).toEqual(['a', 'a1', 'a2'])
  switches = switchTopic(topics, switches, 'a1', false)
  expect(on(switches)).toEqual(['a2'])
  expect(on(asSaved(topics, switches))).toEqual(['a', 'a2'])
  expect(on(switchTopic(topics, switches, 'a1', true))).toEqual(['a', 'a1', 'a2'])
})

test('the chosen parts are kept section by section', async () => {
  let text = '{"other":["7"],"a":["old"],"damaged":3}'
  const store = new SubsectionSelectionStore({
    getText: () => text,
    setText: async (_, changed) => {
      text = changed
      return true
    },
  })
  const ownTopic = { id: 'c', name: 'c', isPart: true }
  await store.keep(
    [...topics, ownTopic],
    new Map([
      ['a2', true],
      ['b', true],
      ['c', true],
    ]),
  )
  expect(store.read()).toEqual({ other: ['7'], a: ['a2'] })
  text = '{"a":'
  expect(store.read()).toEqual({})
})

test.each([
  ['Política', 'politica'],
  ['Unidad Investigativa', 'unidadinvesti'],
  ['Deportes Regionales', 'deportes'],
  ['Unidad de Datos', 'datos'],
  ['Policita', 'politica'],
  ['Investigativa', 'unidadinvesti'],
  ['Clima', undefined],
  ['¿?', undefined],
])('%s has the picture %s', (name, picture) => {
  expect(topicIllustration(name)).toBe(picture)
})
