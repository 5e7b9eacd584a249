import { forumVideo } from '@/features/boards/cards/ForumCard'
import { freeHtmlPiece } from '@/features/boards/freeHtml/FreeHtmlBoard'
import { myNews } from '@/features/myNews/feature'
import { opinion } from '@/features/opinion/feature'
import { LateScreen } from '@/ui/late/LateScreen'
import { screenIn } from '../features/featureScreens'

/** Parts of features that stand on the pages of others. In the order in which readers mostly come to need them. */
export const latePieces = {
  sectionTab: new LateScreen(
    async () => (await import('@/features/sections/SectionsNewsView')).SectionsNewsView,
  ),
  opinionTab: screenIn(
    opinion,
    async () => (await import('@/features/opinion/screen/OpinionPages')).OpinionPages,
  ),
  shortVideos: new LateScreen(
    async () => (await import('@/features/video/VerticalVideosView')).VerticalVideosView,
  ),
  webTab: new LateScreen(async () => (await import('@/features/web/screens/SectionWebPage')).SectionWebPage),
  freeHtml: freeHtmlPiece,
  forumVideo,
  floatingFilm: new LateScreen(
    async () => (await import('@/features/video/overlay/GlobalVideoOverlayView')).GlobalVideoOverlayView,
  ),
  webBackground: new LateScreen(
    async () => (await import('@/features/web/background/WebBackground')).WebBackground,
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
  smallPlayer: new LateScreen(async () => (await import('@/features/audio/bar/SmallPlayer')).SmallPlayer),
  express: new LateScreen(
    async () => (await import('@/features/express/screen/ExpressTimeView')).ExpressTimeView,
  ),
  articleSummary: new LateScreen(
    async () => (await import('@/features/audio/summary/ArticleSummarySheet')).ArticleSummarySheet,
  ),
  permissionQuestions: new LateScreen(
    async () => (await import('@/features/notifications/permission/PermissionQuestions')).PermissionQuestions,
  ),
  coachMark: new LateScreen(async () => (await import('@/ui/coachMarks/CoachMarkLayer')).CoachMarkLayer),
  assistantButton: new LateScreen(
    async () => (await import('@/features/assistant/button/AssistantButton')).AssistantButton,
  ),
  textSize: new LateScreen(
    async () => (await import('@/features/articles/screen/FontSizeSheet')).FontSizeSheet,
  ),
}
