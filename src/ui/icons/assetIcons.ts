import type { IconName } from './IconName'

/** Menus and settings name their icons by the files of an older set; these are the drawings that took their place. */
const drawings: Record<string, IconName> = {
  '3_minutes_unselect': 'clock',
  add: 'plus',
  arrow_back: 'back',
  calendarclock: 'calendarClock',
  campana: 'bell',
  close: 'close',
  club: 'gift',
  club_dark: 'gift',
  club_unselect: 'gift',
  content_exclusive: 'star',
  en_corto: 'clock',
  hamburger: 'menu',
  home_menu_unselect: 'home',
  ic_access: 'lock',
  ic_alert: 'warning',
  ic_arrow_large: 'back',
  ic_comment: 'comment',
  ic_delete: 'trash',
  ic_filter: 'filter',
  ic_filter_news: 'filter',
  ic_games: 'games',
  ic_headphone: 'headphones',
  ic_history: 'history',
  ic_home_club: 'home',
  ic_home_club_selected: 'home',
  ic_logout: 'logout',
  ic_menu_playlist: 'playlist',
  ic_newsletter: 'mail',
  ic_notification: 'bell',
  ic_play: 'video',
  ic_podcast: 'podcast',
  ic_print: 'newspaper',
  ic_profile_club: 'user',
  ic_robot: 'robot',
  ic_save_news: 'bookmark',
  ic_saving: 'savings',
  ic_savings_total: 'wallet',
  ic_see_less: 'chevronUp',
  ic_speaker: 'volume',
  ic_star: 'star',
  ic_swipe: 'swipe',
  ic_tap: 'tap',
  ic_tap_register: 'userAdd',
  icon_home: 'home',
  icon_home_dark: 'home',
  icono_nav_map: 'navigate',
  'language-icon': 'translate',
  location: 'location',
  lock: 'lock',
  maps: 'map',
  play_game: 'games',
  play_game_unselect: 'games',
  preferences_selected_icon: 'filter',
  preferences_unselect_icon: 'filter',
  save_icon: 'bookmark',
  save_icon_filled: 'bookmark',
  search_icon: 'search',
  share_icon: 'share',
  size_letter: 'textSize',
  user: 'user',
  user_config: 'settings',
}

/** The drawing for "assets/svg/ic_headphone.svg"; nothing for a path without one. */
export function iconOfAsset(path: string): IconName | undefined {
  const name = path
    .split('/')
    .at(-1)!
    .replace(/\.\w+$/, '')
    .toLowerCase()
  return drawings[name]
}
