import { capitalised } from '../text/capitalised'
import type { Screen } from './Told'

/** As the services list screens: "Section_deportes-futbol" is "Section_Deportes_Futbol", of three parts the middle one goes. */
export function normaliseScreenName(name: string): string {
  const parts = name.split('_')
  const kept = parts.length === 3 ? [parts[0]!, parts[2]!] : parts
  if (kept.length === 2) kept[1] = kept[1]!.slice(kept[1]!.lastIndexOf('/') + 1)
  return kept.map((part) => (part.includes('-') ? eachCapitalised(part) : part)).join('_')
}

const eachCapitalised = (part: string) =>
  part
    .split('-')
    .filter((word) => word !== '')
    .map((word) => capitalised(word.toLowerCase()))
    .join('_')

export const reportedName = ({ name, isNameKept }: Screen) => (isNameKept ? name : normaliseScreenName(name))

const openings: Readonly<Record<string, string>> = {
  Home: 'home_opened',
  Search: 'search_opened',
  My_News: 'my_news',
  Opinion: 'opinion_opened',
  Preferences_Saved_Articles: 'saved_articles_opened',
  Club_Home: 'club_opened',
  Club_Map: 'club_map_opened',
  Chatbot: 'chatbot_opened',
  Render_Web_View: 'render_web_view_opened',
  Article_Web_View: 'article_web_view_opened',
  Board_Videos_Player: 'board_videos_player_opened',
}

/** Campaigns may begin when somebody opens one of these; nothing for all other screens. */
export function openingOf({ name, screenClass }: Screen): string | undefined {
  if (Object.hasOwn(openings, name)) return openings[name]
  if (screenClass === 'PlaylistView') return 'playlist_opened'
  return /^(Sections|Subsection)NewsView$/.test(screenClass) ? 'section_viewed' : undefined
}
