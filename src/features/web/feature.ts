import { feature } from '@/navigation/feature'

/** Pages of the newspaper's site, and of others. */
export const web = feature({
  screens: {
    'render-web-view': async () => (await import('./browser/RenderWebView')).RenderWebView,
    'search-home-view': async () => (await import('./screens/SearchHomeView')).SearchHomeView,
    'home-game-view': async () => (await import('./screens/HomeGameView')).HomeGameView,
    'article-web-view': async () => (await import('./screens/ArticleWebView')).ArticleWebView,
  },
  ahead: ['render-web-view', 'search-home-view', 'home-game-view', 'article-web-view'],
})
