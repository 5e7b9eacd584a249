import { expect, it } from 'vitest'
import { type BoardKind, boardKindOf, isTravelDestinationsBoard } from './boardKinds'
import { boardSlug } from './boardTypes'

it.each<[board: string, name: string, kind: BoardKind]>([
  ['Opening_2', '', 'openingTwo'],
  ['board-opening', '', 'opening'],
  ['economia', 'Apertura', 'opening'],
  ['apertura-panorama', 'Apertura Panorama', 'aperturaPanorama'],
  ['EMERGENCIA2 ', 'Elecciones 2026', 'emergencyTwo'],
  ['economia', 'Economía', 'economy'],
  ['', '', 'agendaOfTheDay'],
  ['desconocido', 'Lo nuevo', 'agendaOfTheDay'],
  ['articulo-destacado-home', 'Destacado', 'featuredHeadline'],
  ['videos', '', 'videos'],
  ['category', 'En Corto', 'videos'],
  ['category', 'Board - Más destinos NACIONALES', 'viajarEightNotes'],
  ['viajar-opening', 'Destinos internacionales', 'viajarOpening'],
  ['free-html', 'free-html', 'freeHtml'],
  ['', 'Elecciones free-html', 'freeHtml'],
  // Whatever dress they may wear one day, their news is to be read.
  ['category', 'Cuenta regresiva', 'countdown'],
  ['user-services', 'Todo lo que debes saber', 'guides'],
  ['elecciones-2026', 'Elecciones 2026', 'votingInformation'],
])('%j called %j is a board of the kind %s', (board, name, kind) => {
  expect(boardKindOf({ board, name, articles: [] })).toBe(kind)
})

it('compares names without accents, case and signs', () => {
  expect(['Árbol ñandú', ' Lo_más--leído! '].map(boardSlug)).toEqual(['arbol nandu', 'lo mas leido'])
  expect(isTravelDestinationsBoard('Destinos')).toBe(false)
})
