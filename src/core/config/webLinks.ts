import { appendWebviewFlag } from '@/core/text/webviewFlag'
import type { Environment } from './environment'
import type { SettingKey } from './settings'

type Settings = Pick<Environment, 'apiUrl' | 'get'>

/** Pages below the site's root, by their name in the menu. */
const sitePages: Record<string, SettingKey> = {
  columnistas: 'COLUMNIST_WEB',
  editorial: 'EDITORIAL_WEB',
  caricaturas: 'CARICATURE_WEB',
  cartas: 'LETTERS_WEB',
  especiales: 'ESPECIAL_WEB',
  'kv play': 'KOVARELO_PLAY_WEB',
  hallazgos: 'FIND_WEB',
  condolencias: 'CONDOLENCE_WEB',
  edictos: 'EDICTOS_WEB',
  horóscopo: 'HOROSCOPE_WEB',
  ayuda: 'HELP_WEB',
  'edictos y avisos legales': 'EDICTS_AND_LEGAL_WEB',
}

/** Pages with an address of their own. */
const outsidePages: Record<string, SettingKey> = {
  'juegos mentales': 'URL_MIND_GAMES',
  pódcast: 'URL_PODCAST',
  boletines: 'URL_NEWSLETTERS',
}

/** A page of the site, to be opened inside the app; empty when this build has none. */
export function siteLink(environment: Settings, page: SettingKey): string {
  const path = environment.get(page)
  return path ? appendWebviewFlag(environment.apiUrl + path) : ''
}

/** Where a menu entry without a native screen leads; empty for all others. */
export function sectionWebUrlByName(environment: Settings, name: string): string {
  const entry = name.trim().toLowerCase()
  const sitePage = sitePages[entry]
  if (sitePage) return siteLink(environment, sitePage)
  const outsidePage = outsidePages[entry]
  return outsidePage ? appendWebviewFlag(environment.get(outsidePage) ?? '') : ''
}

/** The lists of opinion, as their addresses name them. */
export const opinionLists = ['editorial', 'columnistas', 'caricaturas', 'cartas']
/** One of them was misspelt once, and linked that way since. */
const linkedLists = [...opinionLists, 'editortial']

/** The same for an entry that may also lead to a single piece: "opinion/columnistas/ana-gil/el-agua". */
export function menuWebUrl(
  environment: Settings,
  { title, alias }: { title: string; alias: string },
): string {
  const site = environment.apiUrl
  const path = alias.trim().replace(site, '').replace(/^\/+/, '')
  const [section, list = '', ...piece] = path.toLowerCase().split(/[?#]/, 1)[0]!.split('/').filter(Boolean)
  const isPiece = section === 'opinion' && linkedLists.includes(list) && piece.length > 1
  return isPiece ? appendWebviewFlag(site + path) : sectionWebUrlByName(environment, title)
}
