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
  /** The page is black in every theme, behind the phone's own bars too. */
  isBlack?: boolean
  /** The route that lies below when the address is opened by itself. */
  parent?: RouteName
  /** What lies behind the phone's upper bar is dark in every theme. */
  hasDarkHead?: boolean
  /**
   * The screen can't be shown from its address alone; without its extra it leads to the home. A name is that of
   * the query parameter that does as well, so that the page outlives a reload.
   */
  needsExtra?: boolean | string
}

interface RouteOptions extends Partial<Omit<Route, 'name' | 'path'>> {}

const table = {
  splash: ['/', {}],
  tour: ['/tour', {}],
  walkthrough: ['/walkthrough', {}],
  login: ['/login', {}],
  'set-password': ['/set-password', { needsExtra: true }],
  register: ['/register', {}],
  'complete-register': ['/complete-register', {}],
  'my-news-config': ['/my-news-config', {}],
  'notification-center': ['/notification-center', {}],
  'notification-center-settings': ['/notification-center-settings', {}],
  'recovery-password': ['/recovery-password', { needsExtra: true }],
  'recovery-confirmation': ['/recovery-confirmation', { needsExtra: true }],
  'keycloak-recovery-webview': ['/keycloak-recovery-webview', {}],
  home: ['/home', { frame: 'main', transition: 'animated' }],
  'article-detail': ['/home/article-detail/:idArticle', { frame: 'main', parent: 'home' }],
  'article-web-view': [
    '/home/article-web-view/:url',
    { frame: 'main', parent: 'home', transition: 'animated' },
  ],
  'search-home-view': ['/home/search-home-view', { frame: 'main', parent: 'home' }],
  'home-express': ['/home-express', { frame: 'main', transition: 'instant' }],
  'home-game-view': ['/home-game-view', { frame: 'main', transition: 'instant' }],
  'home-interactive-map': [
    '/home-interactive-map',
    { frame: 'main', transition: 'instant', hasDarkHead: true },
  ],
  'home-profile': ['/home-profile', { frame: 'main', transition: 'instant' }],
  'menu-sections': ['/menu-sections', { frame: 'main', transition: 'animated' }],
  'personalization-menu': ['/personalization-menu', { frame: 'main', transition: 'animated' }],
  'anonymous-user': ['/anonymous-user', { frame: 'main' }],
  'home-club': ['/home-club', { frame: 'club', transition: 'animated', duration: 800 }],
  'search-benefit-view': [
    '/home-club/search-benefit-view',
    { frame: 'club', parent: 'home-club', transition: 'animated' },
  ],
  'club-savings': ['/club-savings', { frame: 'club', transition: 'animated' }],
  'club-preferences': ['/club-preferences', { frame: 'club' }],
  'club-profile': ['/club-profile', { frame: 'club', transition: 'animated', duration: 800 }],
  'express-media-player': ['/express-media-player', { isBlack: true }],
  'board-videos-player': ['/board-videos-player', { needsExtra: true, isBlack: true }],
  'audio-player-article': ['/audio-player-article', { isBlack: true }],
  'detail-benefit-view': ['/detail-benefit-view/:idBenefit', { transition: 'animated' }],
  'detail-challenge-view': ['/detail-challenge-view', { transition: 'animated' }],
  'detail-challenge-view-by-id': ['/detail-challenge-view/:challengeId', { transition: 'animated' }],
  'nearby-benefits-view': ['/nearby-benefits-view', {}],
  'club-beneficiaries': ['/club-beneficiaries', {}],
  'render-web-view': ['/render-web-view/:url', {}],
  'pdf-viewer-view': ['/pdf-viewer-view/:url', {}],
  'subsection-news': ['/subsection-news', { needsExtra: 'section' }],
  'opinion-view': ['/opinion', { transition: 'animated' }],
  'saved-articles': ['/saved-articles', {}],
  playlist_onboarding: ['/playlist-onboarding', {}],
  playlist: ['/playlist', {}],
  'saved-article-detail': ['/saved-article-detail/:idArticle', { transition: 'animated' }],
  'print-version': ['/print-version', {}],
  chatbot: ['/chatbot', {}],
  'chatbot-response': ['/chatbot/response', { parent: 'chatbot' }],
  'chatbot-history': ['/chatbot-history', { parent: 'chatbot' }],
} satisfies Record<string, [path: string, options: RouteOptionsOf]>

type RouteOptionsOf = Omit<RouteOptions, 'parent'> & { parent?: string }

export type RouteName = keyof typeof table

/** In the order in which an address is compared with them. */
export const routes: readonly Route[] = Object.entries(table).map(([name, [path, options]]) => ({
  transition: 'default',
  duration: 300,
  ...(options as RouteOptions),
  name: name as RouteName,
  path,
}))

const routesByName = new Map(routes.map((route) => [route.name, route]))

export function routeNamed(name: RouteName): Route {
  return routesByName.get(name)!
}
