import { observer } from 'mobx-react-lite'
import { useEffect, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { toSpanishTitleCase } from '@/core/text/titleCase'
import { shouldHideSectionAds } from '@/features/ads/adRules'
import { useMenu } from '@/features/menu/MenuScope'
import { sectionOfPage } from '@/features/menu/sectionLinks'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { usePageTitle } from '@/navigation/usePageTitle'
import { BackArrowAppBar } from '@/ui/layout/BackArrowAppBar'
import { useTheme } from '@/ui/theme'
import { normalizeSectionPath } from './data/sectionPaths'
import { useSections } from './SectionsScope'
import { SectionNewsList } from './screen/SectionNewsList'
import { sectionScreenName } from './screen/screenNames'
import { useOpenSectionNews } from './screen/useOpenSectionNews'

const noAds = {}

/** A section or subsection on a page of its own. Its address alone is enough to open it. */
export const SubsectionNewsView = observer(function SubsectionNewsView() {
  const { sections, environment, analytics } = useSections()
  const { menu } = useMenu()
  const { entry } = usePage()
  const router = useRouter()
  const { roles } = useTheme()

  const item = sectionOfPage(entry, menu)
  const path = normalizeSectionPath(item?.alias ?? entry.query.section ?? '')
  const section = sections.section(path)
  const title = item?.title || titleFromPath(path)
  const open = useOpenSectionNews(title)
  usePageTitle(title)
  const ads = useMemo(
    () =>
      shouldHideSectionAds(path)
        ? noAds
        : {
            header: environment.get('KEY_ADS_SECTIONS'),
            footer: environment.get('KEY_ADS_SECTIONS_TWO'),
            inline: environment.get('KEY_ADS_SECTIONS_THREE'),
          },
    [environment, path],
  )

  // The menu knows the section's name; a page opened from its address may be the first to need it.
  useEffect(() => void menu.ensureLoaded(), [menu])
  useEffect(() => analytics.logScreenView(sectionScreenName(path), 'SubsectionNewsView'), [analytics, path])

  return (
    <View style={[styles.screen, { backgroundColor: roles.background }]}>
      <BackArrowAppBar title={title} onBack={router.back} />
      <View style={[styles.line, { backgroundColor: roles.divider }]} />
      <SectionNewsList section={section} page={entry.key} ads={ads} onPress={open} label={title} />
    </View>
  )
})

/** "economia/finanzas-personales" is at least "Finanzas Personales". */
function titleFromPath(path: string): string {
  return toSpanishTitleCase((path.split('/').at(-1) ?? '').replaceAll('-', ' '))
}

const styles = StyleSheet.create({ screen: { flex: 1 }, line: { height: 1 } })
