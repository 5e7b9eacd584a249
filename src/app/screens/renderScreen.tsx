import type { ComponentType } from 'react'
import { BoardsNewsView } from '@/features/home/BoardsNewsView'
import { SectionsMenuView } from '@/features/menu/sections/SectionsMenuView'
import type { Entry } from '@/navigation/Router'
import type { RouteName } from '@/navigation/routes'
import { SplashView } from '../start/SplashView'
import { ComingScreen } from './ComingScreen'
import { HomeExpressScreen } from './HomeExpressScreen'
import { LateScreen, LateScreenView } from './LateScreen'
import { lateScreens } from './lateScreens'
import { PageBoundary } from './PageBoundary'

/** Which component shows which route. A route without one shows a plain page with its name. */
const screens: Partial<Record<RouteName, ComponentType | LateScreen>> = {
  splash: SplashView,
  tour: lateScreens.tour,
  walkthrough: lateScreens.walkthrough,
  home: BoardsNewsView,
  'article-detail': lateScreens.article,
  'menu-sections': SectionsMenuView,
  'subsection-news': lateScreens.section,
  'opinion-view': lateScreens.opinion,
  'render-web-view': lateScreens.web,
  'home-express': HomeExpressScreen,
  'board-videos-player': lateScreens.boardVideos,
}

/** Fetches the code of the screen that the app is opened with while the rest of the start goes on. */
export function prepareScreen(name: RouteName | undefined) {
  const screen = name && screens[name]
  if (screen instanceof LateScreen) screen.load().catch(() => {})
}

export function renderScreen(entry: Entry) {
  const { name } = entry.route
  const Screen = screens[name] ?? ComingScreen
  return (
    <PageBoundary name={name}>
      {Screen instanceof LateScreen ? <LateScreenView screen={Screen} given={{}} /> : <Screen />}
    </PageBoundary>
  )
}
