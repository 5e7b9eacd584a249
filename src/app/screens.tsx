import type { ComponentType } from 'react'
import { DetailArticleView } from '@/features/articles/screen/DetailArticleView'
import { BoardsNewsView } from '@/features/home/BoardsNewsView'
import { SectionsMenuView } from '@/features/menu/sections/SectionsMenuView'
import { OpinionView } from '@/features/opinion/OpinionView'
import { SubsectionNewsView } from '@/features/sections/SubsectionNewsView'
import { TourView } from '@/features/welcome/TourView'
import { WalkthroughView } from '@/features/welcome/WalkthroughView'
import type { Entry } from '@/navigation/Router'
import type { RouteName } from '@/navigation/routes'
import { ComingScreen } from './ComingScreen'
import { SplashView } from './start/SplashView'

/** Which component shows which route. A route without one shows a plain page with its name. */
const screens: Partial<Record<RouteName, ComponentType>> = {
  splash: SplashView,
  home: BoardsNewsView,
  'article-detail': DetailArticleView,
  tour: TourView,
  walkthrough: WalkthroughView,
  'menu-sections': SectionsMenuView,
  'subsection-news': SubsectionNewsView,
  'opinion-view': OpinionView,
}

export function renderScreen(entry: Entry) {
  const Screen = screens[entry.route.name] ?? ComingScreen
  return <Screen />
}
