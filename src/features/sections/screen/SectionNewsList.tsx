import { observer } from 'mobx-react-lite'
import { useCallback, useDeferredValue, useEffect, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { seconds } from '@/core/time/durations'
import { shouldHideSectionAds } from '@/features/ads/adRules'
import { NewsSkeleton } from '@/features/boards/NewsSkeleton'
import { usePageColumn } from '@/features/boards/usePageColumn'
import type { Article } from '@/features/news/model/Article'
import { usePage } from '@/navigation/RouterScope'
import { useIsVisit } from '@/navigation/useIsVisit'
import { useWhenHere } from '@/navigation/useWhenHere'
import { LongList } from '@/ui/lists/LongList'
import { useKeptPlace } from '@/ui/lists/useKeptPlace'
import { FailureMessage } from '@/ui/loading/FailureMessage'
import { MessagePage } from '@/ui/loading/MessagePage'
import { useLasting } from '@/ui/loading/useLasting'
import { useNewFailure } from '@/ui/loading/useNewFailure'
import { useRefresh } from '@/ui/loading/useRefresh'
import { useReloadOnReturn } from '@/ui/loading/useReloadOnReturn'
import { space } from '@/ui/theme'
import { isElectionsSection } from '../data/sectionPaths'
import { withId } from '../data/withId'
import { useSections } from '../SectionsScope'
import { AdsAllowed } from './AdPlace'
import { electionRows } from './electionRows'
import { SectionEnd } from './SectionEnd'
import { SectionRowView } from './SectionRowView'
import { sectionScreenName } from './screenNames'
import { type SectionRow, sectionRows, subsectionRows } from './sectionRows'

interface SectionNewsListProps {
  /** The section's alias in the menu. */
  path: string
  title: string
  /** Among the tabs of the home, not on a page of its own. */
  isTab?: boolean
  /** False for a tab that is not the chosen one: it loads nothing and has no advertising. */
  isSelected?: boolean
}

/** What belongs above the news may be late; whoever has waited so long reads what is there. */
const patience = 3 * seconds

/** Everything that a section has, from its boards to its last news. */
export const SectionNewsList = observer(function SectionNewsList({
  path: alias,
  title,
  isTab = false,
  isSelected = true,
}: SectionNewsListProps) {
  const { isTablet } = usePageColumn()
  const { analytics, environment, openItem, sections } = useSections()
  const section = sections.section(alias, isTab)
  const { path, boards, news, isSubsection, isTravel } = section

  const page = usePage()
  useWhenHere(() => section.open(), [section])

  const isVisit = useIsVisit(isSelected)
  useEffect(() => {
    if (isVisit)
      analytics.logScreenView(
        sectionScreenName(alias, isTab),
        isTab ? 'SectionsNewsView' : 'SubsectionNewsView',
      )
  }, [analytics, alias, isTab, isVisit])

  const rows = useMemo(() => {
    const ads = shouldHideSectionAds(alias)
      ? {}
      : {
          header: environment.get('KEY_ADS_SECTIONS'),
          footer: environment.get(isTab ? 'KEY_ADS_SECTIONS_THREE' : 'KEY_ADS_SECTIONS_TWO'),
          inline: isTab ? undefined : environment.get('KEY_ADS_SECTIONS_THREE'),
        }
    const content = { path, boards, news, isTravel, isTablet, isTab, ads }
    if (isElectionsSection(path)) return electionRows(content)
    return isSubsection ? subsectionRows(content) : sectionRows(content)
  }, [path, boards, news, isSubsection, isTravel, isTablet, isTab, alias, environment])

  const renderRow = useMemo(() => {
    // On a page of its own all that has a number is an article.
    const open = (article: Article) =>
      isTab ? openItem(withId(article), title) : openItem(withId(article, environment.apiUrl))
    return (row: SectionRow) => <SectionRowView row={row} onPress={open} />
  }, [openItem, title, isTab, environment])
  const footer = useMemo(() => <SectionEnd section={section} />, [section])
  const reload = useCallback(() => section.open(true), [section])
  const pull = useRefresh(reload, section)
  const failure = useNewFailure(section, page.isActive)
  useReloadOnReturn(page.isActive && (section.failure ?? section.more.failure), section.resume)

  // The news is drawn behind the skeleton, bit by bit: the tab that the reader tapped must not wait for it.
  const hasWaited = useLasting(news.length > 0 && !section.isOpen, patience)
  const hasNews = rows.length > 0 && (section.isOpen || hasWaited)
  const isShown = useDeferredValue(hasNews, false) && hasNews
  const list = useKeptPlace(isTab ? `tab ${alias}` : page.entry.key, isShown)

  if (!isShown) {
    const isOnItsWay = section.isLoading || !section.isComplete
    const hasFailed = section.hasFailed && failure !== undefined
    if (hasNews || (isOnItsWay && !hasFailed)) return <NewsSkeleton />
    return hasFailed ? (
      <FailureMessage failure={failure} title="No pudimos cargar esta sección" onRetry={reload} />
    ) : (
      <MessagePage
        icon="newspaper"
        title="Aún no hay noticias aquí"
        message="Vuelve más tarde: esta sección se actualiza durante el día."
      />
    )
  }
  return (
    <AdsAllowed value={isSelected}>
      <LongList
        ref={list}
        items={rows}
        keyOf={keyOf}
        renderItem={renderRow}
        header={rows[0]?.kind !== 'ad' && roomAbove}
        footer={footer}
        onEndReached={section.loadMore}
        onRefresh={pull}
        label={title}
      />
    </AdsAllowed>
  )
})

const keyOf = (row: SectionRow) => row.key

const styles = StyleSheet.create({
  /** Advertising brings its own white along. */
  top: { height: space.xl },
})

const roomAbove = <View style={styles.top} />
