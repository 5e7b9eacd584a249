import { myNews } from '@/features/myNews/feature'
import { opinion } from '@/features/opinion/feature'
import { screenIn } from '../features/featureScreens'
import { LateScreen } from './LateScreen'

/** What the front page can do without. In the order in which readers mostly come to need it. */
export const lateScreens = {
  article: new LateScreen(
    async () => (await import('@/features/articles/screen/DetailArticleView')).DetailArticleView,
  ),
  menu: new LateScreen(
    async () => (await import('@/features/menu/sections/SectionsMenuView')).SectionsMenuView,
  ),
  personalization: new LateScreen(
    async () =>
      (await import('@/features/menu/personalization/SectionBarPersonalizationView'))
        .SectionBarPersonalizationView,
  ),
  sectionTab: new LateScreen(
    async () => (await import('@/features/sections/SectionsNewsView')).SectionsNewsView,
  ),
  section: new LateScreen(
    async () => (await import('@/features/sections/SubsectionNewsView')).SubsectionNewsView,
  ),
  opinionTab: screenIn(
    opinion,
    async () => (await import('@/features/opinion/screen/OpinionPages')).OpinionPages,
  ),
  web: new LateScreen(async () => (await import('@/features/web/browser/RenderWebView')).RenderWebView),
  shortVideos: new LateScreen(
    async () => (await import('@/features/video/VerticalVideosView')).VerticalVideosView,
  ),
  boardVideos: new LateScreen(
    async () => (await import('@/features/video/BoardVideosPlayerView')).BoardVideosPlayerView,
  ),
  search: new LateScreen(async () => (await import('@/features/web/screens/SearchHomeView')).SearchHomeView),
  games: new LateScreen(async () => (await import('@/features/web/screens/HomeGameView')).HomeGameView),
  webArticle: new LateScreen(
    async () => (await import('@/features/web/screens/ArticleWebView')).ArticleWebView,
  ),
  freeHtml: new LateScreen(
    async () => (await import('@/features/boards/freeHtml/FreeHtmlPiece')).FreeHtmlPiece,
  ),
  forumVideo: new LateScreen(
    async () => (await import('@/features/boards/cards/ForumVideoCard')).ForumVideoCard,
  ),
  floatingFilm: new LateScreen(
    async () => (await import('@/features/video/overlay/GlobalVideoOverlayView')).GlobalVideoOverlayView,
  ),
  webBackground: new LateScreen(
    async () => (await import('@/features/web/background/WebBackground')).WebBackground,
  ),
  document: new LateScreen(async () => (await import('@/features/documents/PdfViewerView')).PdfViewerView),
  printVersion: new LateScreen(
    async () => (await import('@/features/documents/printedEdition/PrintVersionView')).PrintVersionView,
  ),
  myNews: screenIn(myNews, async () => (await import('@/features/myNews/page/MyNewsPage')).MyNewsPage),
  articleTopic: screenIn(
    myNews,
    async () => (await import('@/features/myNews/article/ArticleTopic')).ArticleTopic,
  ),
  sectionNotifications: new LateScreen(
    async () =>
      (await import('@/features/notifications/permission/SectionNotificationsSheet'))
        .SectionNotificationsSheet,
  ),
  comments: new LateScreen(async () => (await import('@/features/comments/LogoraComments')).LogoraComments),
  audioPlayer: new LateScreen(
    async () => (await import('@/features/audio/screen/AudioPlayerRoutePage')).AudioPlayerRoutePage,
  ),
  smallPlayer: new LateScreen(async () => (await import('@/features/audio/bar/SmallPlayer')).SmallPlayer),
  express: new LateScreen(
    async () => (await import('@/features/express/screen/ExpressTimeView')).ExpressTimeView,
  ),
  playlist: new LateScreen(
    async () => (await import('@/features/playlist/screen/PlaylistView')).PlaylistView,
  ),
  playlistOnboarding: new LateScreen(
    async () => (await import('@/features/playlist/onboarding/PlaylistOnboarding')).PlaylistOnboarding,
  ),
  articleSummary: new LateScreen(
    async () => (await import('@/features/audio/summary/ArticleSummarySheet')).ArticleSummarySheet,
  ),
  permissionQuestions: new LateScreen(
    async () => (await import('@/features/notifications/permission/PermissionQuestions')).PermissionQuestions,
  ),
  coachMark: new LateScreen(async () => (await import('@/ui/coachMarks/CoachMarkLayer')).CoachMarkLayer),
  savedArticles: new LateScreen(
    async () => (await import('@/features/saved/screen/SavedArticlesView')).SavedArticlesView,
  ),
  assistantButton: new LateScreen(
    async () => (await import('@/features/assistant/button/AssistantButton')).AssistantButton,
  ),
  textSize: new LateScreen(
    async () => (await import('@/features/articles/screen/FontSizeSheet')).FontSizeSheet,
  ),
}
