import type { ComponentType } from 'react'
import { BoardsNewsView } from '@/features/home/BoardsNewsView'
import { SectionsMenuView } from '@/features/menu/sections/SectionsMenuView'
import { OpinionView } from '@/features/opinion/OpinionView'
import { SubsectionNewsView } from '@/features/sections/SubsectionNewsView'
import { TourView } from '@/features/welcome/TourView'
import { WalkthroughView } from '@/features/welcome/WalkthroughView'
import type { Entry } from '@/navigation/Router'
import type { RouteName } from '@/navigation/routes'
import { ComingScreen } from './ComingScreen'
import { LateScreen, LateScreenView } from './LateScreen'
import { PageBoundary } from './PageBoundary'
import { SplashView } from './start/SplashView'

/** Which component shows which route. A route without one shows a plain page with its name. */
const screens: Partial<Record<RouteName, ComponentType | LateScreen>> = {
  splash: SplashView,
  home: BoardsNewsView,
  'article-detail': new LateScreen(
    async () => (await import('@/features/articles/screen/DetailArticleView')).DetailArticleView,
  ),
  tour: TourView,
  walkthrough: WalkthroughView,
  'menu-sections': SectionsMenuView,
  'subsection-news': SubsectionNewsView,
  'opinion-view': OpinionView,
}

/** Fetches the code of a screen that will probably be opened. A failure is no matter: opening it tries again. */
export function prepareScreen(name: RouteName | undefined) {
  const screen = name && screens[name]
  if (screen instanceof LateScreen) screen.load().catch(() => {})
}

export function renderScreen(entry: Entry) {
  const { name } = entry.route
  const Screen = screens[name] ?? ComingScreen
  return (
    <PageBoundary name={name}>
      {Screen instanceof LateScreen ? <LateScreenView screen={Screen} /> : <Screen />}
    </PageBoundary>
  )
}
