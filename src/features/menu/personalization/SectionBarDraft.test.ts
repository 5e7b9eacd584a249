import { expect, test, vi } from 'vitest'
import { createMenuItem, type MenuItem, ownEntries } from '../model/MenuItem'
import { stripOf } from '../model/strip'
import { SectionBarDraft } from './SectionBarDraft'

const menuOf = (...titles: string[]): MenuItem[] => [
  ...ownEntries,
  ...titles.map((title, index) =>
    createMenuItem({ title, alias: title.toLowerCase(), id: index + 2, orderIndex: index + 2 }),
  ),
]
const titles = (items: readonly MenuItem[]) => items.map(({ title }) => title).join(' ')

function open({ hasExpressVideo = true } = {}) {
  const sourceMenu: readonly MenuItem[] = menuOf('Economía', 'Bogotá', 'Salud')
  const menu = {
    sourceMenu,
    items: stripOf(sourceMenu),
    hasExpressVideo,
    applyPersonalization: vi.fn((_: readonly MenuItem[]) => Promise.resolve()),
  }
  return { menu, draft: new SectionBarDraft(menu) }
}

test('sections are moved, hidden and restored, and the strip shows it at once', () => {
  const { draft } = open()
  expect(titles(draft.fixed)).toBe('Hoy En 3 minutos Mis Noticias')
  draft.move(2, 0)
  draft.toggle(draft.movable[1]!)
  expect(titles(draft.movable)).toBe('Salud Economía Bogotá')
  expect(titles(draft.preview)).toBe('Hoy En 3 minutos Mis Noticias Salud Bogotá')
  draft.restore()
  expect(titles(draft.preview)).toBe('Hoy En 3 minutos Mis Noticias Economía Bogotá Salud')
  expect(titles(open({ hasExpressVideo: false }).draft.fixed)).toBe('Hoy Mis Noticias')
})

test('what the newsroom adds or drops meanwhile leaves the rest as the reader has it', () => {
  const { draft, menu } = open()
  draft.move(2, 0)
  draft.toggle(draft.movable[2]!)
  menu.sourceMenu = menuOf('Cultura', 'Bogotá', 'Salud')
  draft.followMenu()
  expect(titles(draft.movable)).toBe('Salud Cultura Bogotá')
  expect(titles(draft.preview)).toBe('Hoy En 3 minutos Mis Noticias Salud Cultura')
})

test('a second touch on "APLICAR" does not apply it twice', async () => {
  const { draft, menu } = open()
  expect(await Promise.all([draft.apply(), draft.apply()])).toEqual([true, false])
  expect(menu.applyPersonalization).toHaveBeenCalledOnce()
  expect(await draft.apply()).toBe(true)
})
