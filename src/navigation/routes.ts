/** Every screen of the app: its name, its address, how it enters and which frame stands around it. */

type RouteFrame = 'main' | 'club'
type Transition = 'default' | 'instant' | 'animated'

export interface Route {
  name: RouteName
  path: string
  frame?: RouteFrame
  transition: Transition
  /** Milliseconds of an animated entrance. */
  duration: number
  /** The page is black, or nearly, in every theme, behind the phone's own bars too. */
  isBlack?: boolean
  /** The page's own colour in every theme, so that it is there before the page's code. */
  ground?: string
  /** The route that lies below when the address is opened by itself. */
  parent?: RouteName
  /** What lies behind the phone's upper bar is dark in every theme. */
  hasDarkHead?: boolean
  /**
   * The screen can't be shown from its address alone; without its extra it leads to the home. A name is that of
   * the query parameter that does as well, so that the page outlives a reload.
   */
  needsExtra?: boolean | string
  /** Whom it is for, if not for everybody: others are led to what they can use. */
  for?: 'readers' | 'guests'
  /** The bar's button that stands for it; the front page's when left out. */
  tab?: 'express' | 'club' | 'games' | 'profile' | 'sections' | 'personalization'
  /** Within the main frame, whose bars stand around it. */
  hasHeader: boolean
  hasFooter: boolean
  /** The assistant's floating button may lie over it. */
  hasAssistant: boolean
  /**
   * The small player: the page ends where it begins, or goes on below it and keeps its last lines above (`over`), or
   * there is none, since the page shows it itself or asks for the reader's whole attention.
   */
  player: 'below' | 'over' | 'none'
  isEntrance?: boolean
  isAccount?: boolean
  /** Back leads to the club's home, as do links that open it. */
  isClub?: boolean
  isWeb?: boolean
  isAssistant?: boolean
}

interface RouteOptions extends Partial<Omit<Route, 'name' | 'path'>> {}

/** Where a picture of the city goes over into the night. */
const ofNight = { ground: '#002241' } as const
/** Before the app itself: a sign-in made here leads on, not back. */
const entrance = { isEntrance: true, player: 'none', hasAssistant: false } as const
/** Where a reader is while they sign in, register or ask for a new password. */
const account = { isAccount: true, player: 'none', hasAssistant: false } as const
/** Its own head stands in place of the newspaper's. */
const club = { isClub: true, tab: 'club', hasHeader: false, hasAssistant: false } as const
/** Its rows end in handles or switches, at the edge where the assistant's button rests. */
const withHandles = { hasAssistant: false } as const
const ofAssistant = { isAssistant: true, hasAssistant: false } as const
/** Films and the player have the screen to themselves. */
const film = { isBlack: true, ground: '#000000', player: 'none', hasAssistant: false } as const
/** A page of the web, or one that shares the web views' files with them. */
const web = { isWeb: true } as const

const table = {
  splash: ['/', entrance],
  tour: ['/tour', { ...entrance, ...ofNight, isBlack: true, for: 'guests' }],
  walkthrough: ['/walkthrough', entrance],
  login: ['/login', { ...account, ...ofNight, for: 'guests' }],
  'set-password': ['/set-password', { ...account, for: 'guests', needsExtra: true }],
  register: ['/register', { ...account, for: 'guests' }],
  'complete-register': ['/complete-register', { ...account, for: 'readers' }],
  'my-news-config': ['/my-news-config', { hasAssistant: false }],
  'notification-center': ['/notification-center', {}],
  'notification-center-settings': ['/notification-center-settings', withHandles],
  'recovery-password': ['/recovery-password', { ...account, needsExtra: true }],
  'recovery-confirmation': ['/recovery-confirmation', { ...account, needsExtra: true }],
  'keycloak-recovery-webview': ['/keycloak-recovery-webview', { ...account, ...web }],
  home: ['/home', { frame: 'main', transition: 'animated', player: 'over' }],
  'article-detail': [
    '/home/article-detail/:idArticle',
    { frame: 'main', parent: 'home', hasFooter: false, player: 'over' },
  ],
  'article-web-view': [
    '/home/article-web-view/:url',
    { ...web, frame: 'main', parent: 'home', transition: 'animated' },
  ],
  'search-home-view': ['/home/search-home-view', { ...web, frame: 'main', parent: 'home' }],
  'home-express': [
    '/home-express',
    {
      frame: 'main',
      tab: 'express',
      transition: 'instant',
      hasHeader: false,
      hasDarkHead: true,
      player: 'over',
    },
  ],
  'home-game-view': ['/home-game-view', { ...web, frame: 'main', tab: 'games', transition: 'instant' }],
  'home-interactive-map': [
    '/home-interactive-map',
    { frame: 'main', transition: 'instant', hasHeader: false, hasDarkHead: true, hasAssistant: false },
  ],
  'home-profile': [
    '/home-profile',
    { frame: 'main', tab: 'profile', transition: 'instant', hasAssistant: false, for: 'readers' },
  ],
  'menu-sections': ['/menu-sections', { frame: 'main', tab: 'sections', transition: 'animated' }],
  'personalization-menu': [
    '/personalization-menu',
    { ...withHandles, frame: 'main', tab: 'personalization', transition: 'animated' },
  ],
  'anonymous-user': [
    '/anonymous-user',
    { ...ofNight, frame: 'main', tab: 'profile', hasHeader: false, hasAssistant: false, for: 'guests' },
  ],
  'home-club': ['/home-club', { ...club, frame: 'club', transition: 'animated', duration: 800 }],
  'search-benefit-view': [
    '/home-club/search-benefit-view',
    { ...club, frame: 'club', parent: 'home-club', transition: 'animated' },
  ],
  'club-savings': ['/club-savings', { ...club, frame: 'club', transition: 'animated' }],
  'club-preferences': ['/club-preferences', { ...club, frame: 'club' }],
  'club-profile': ['/club-profile', { ...club, frame: 'club', transition: 'animated', duration: 800 }],
  'express-media-player': ['/express-media-player', film],
  'board-videos-player': ['/board-videos-player', { ...film, needsExtra: true }],
  'audio-player-article': ['/audio-player-article', film],
  'detail-benefit-view': ['/detail-benefit-view/:idBenefit', { ...club, transition: 'animated' }],
  'detail-challenge-view': ['/detail-challenge-view', { ...club, transition: 'animated', hasDarkHead: true }],
  'detail-challenge-view-by-id': [
    '/detail-challenge-view/:challengeId',
    { ...club, transition: 'animated', hasDarkHead: true },
  ],
  'nearby-benefits-view': ['/nearby-benefits-view', club],
  'club-beneficiaries': ['/club-beneficiaries', club],
  'render-web-view': ['/render-web-view/:url', { ...web, player: 'over' }],
  'pdf-viewer-view': ['/pdf-viewer-view/:url', {}],
  'subsection-news': ['/subsection-news', { needsExtra: 'section', player: 'over' }],
  'opinion-view': ['/opinion', { transition: 'animated', player: 'over' }],
  'saved-articles': ['/saved-articles', { for: 'readers' }],
  playlist_onboarding: ['/playlist-onboarding', { player: 'none', hasDarkHead: true }],
  playlist: ['/playlist', { ...withHandles, parent: 'home-profile', player: 'none' }],
  'saved-article-detail': ['/saved-article-detail/:idArticle', { transition: 'animated' }],
  'print-version': ['/print-version', { ...web, player: 'over' }],
  chatbot: ['/chatbot', ofAssistant],
  'chatbot-response': ['/chatbot/response', { ...ofAssistant, parent: 'chatbot' }],
  'chatbot-history': ['/chatbot-history', { ...ofAssistant, parent: 'chatbot' }],
} satisfies Record<string, [path: string, options: RouteOptionsOf]>

type RouteOptionsOf = Omit<RouteOptions, 'parent'> & { parent?: string }

export type RouteName = keyof typeof table

/** In the order in which an address is compared with them. */
export const routes: readonly Route[] = Object.entries(table).map(([name, [path, options]]) => ({
  transition: 'default',
  duration: 300,
  hasHeader: true,
  hasFooter: true,
  hasAssistant: true,
  player: 'below',
  ...(options as RouteOptions),
  name: name as RouteName,
  path,
}))

const routesByName = new Map(routes.map((route) => [route.name, route]))

export function routeNamed(name: RouteName): Route {
  return routesByName.get(name)!
}
