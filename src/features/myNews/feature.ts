import { feature } from '@/navigation/feature'
import { MyNewsScope } from './MyNewsScope'

/** The topics that readers follow, and their news. */
export const myNews = feature({
  Scope: MyNewsScope,
  open: async () => (await import('./openMyNews')).openMyNews,
  screens: {
    'my-news-config': async () => (await import('./config/MyNewsConfigView')).MyNewsConfigView,
  },
  ahead: ['my-news-config'],
  hears: {
    readerChanged: ({ myNews, keepOrder }, { isSignedIn }) =>
      isSignedIn && Promise.all([keepOrder(), myNews.followReader()]),
    readerReturned: ({ myNews }, { run }) => run('load_my_news_preferences', () => myNews.stories.ask()),
  },
})
