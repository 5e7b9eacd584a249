import { plainWords } from '@/core/text/plainLetters'
import type { Board } from './Board'

/** The identifier that selects each type, in the order in which they are compared. */
const identifiers = {
  frieze: 'friso-urgente',
  emergency: 'emergencia1',
  emergencyTwo: 'emergencia2',
  opening: 'opening1',
  openingTwo: 'opening2',
  aperturaPanorama: 'apertura-panorama',
  panorama: 'panorama',
  agendaOfTheDay: 'agenda-dia',
  cities: 'ciudades',
  opinion: 'opinion',
  trends: 'tendencias',
  ofInterest: 'tu-interes',
  sports: 'deportes',
  economy: 'economia',
  partnerPress: 'prensa-aliada',
  podcast: 'podcast',
  special: 'especiales',
  caricature: 'caricaturas',
  vOzadi: 'v-ozadi',
  forum: 'foros',
  mostRead: 'lo-mas-leido',
  category: 'category',
  commercial: 'comercial',
  game: 'juegos-mentales',
  healthy: 'gente',
  viajarOpening: 'viajar-opening',
  viajarCommercial: 'viajar-commercial',
  viajarMultimedia: 'viajar-multimedia',
  viajarEightNotes: 'viajar-eight-notes',
} as const

export type BoardType = keyof typeof identifiers

const typesByIdentifier = new Map(
  Object.entries(identifiers).map(([type, identifier]) => [identifier as string, type as BoardType]),
)

const openingNames = new Set(['opening1', 'opening', 'board-opening'])
const secondOpeningNames = new Set(['opening2', 'board-opening2', 'board-opening-2', 'board-opening-two'])

/** The form in which the names and identifiers of boards are compared. */
export const boardSlug = plainWords

/** Every unknown identifier is an agenda: it shows any number of items well. */
function boardTypeFromIdentifier(identifier: string): BoardType {
  const name = identifier.trim().toLowerCase()
  if (openingNames.has(name)) return 'opening'
  if (secondOpeningNames.has(name)) return 'openingTwo'
  if (name.includes('apertura') && name.includes('panorama')) return 'aperturaPanorama'
  return typesByIdentifier.get(name) ?? 'agendaOfTheDay'
}

/** Editors mark openings by identifier or by name, in many spellings. */
export function resolveBoardType({ board, name }: Pick<Board, 'board' | 'name'>): BoardType {
  const identifier = boardSlug(board)
  const title = boardSlug(name)
  if (/opening ?2|opening two/.test(identifier)) return 'openingTwo'
  // The travel section opens in a way of its own.
  if (identifier.includes('opening') && identifier !== 'viajar opening') return 'opening'
  if (title.includes('apertura') && !title.includes('panorama')) return 'opening'
  return boardTypeFromIdentifier(board)
}
