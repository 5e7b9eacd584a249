import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { menuWebUrl } from '@/core/config/webLinks'
import { useMenu } from '@/features/menu/MenuScope'
import type { MenuItem } from '@/features/menu/model/MenuItem'
import { sectionOfPage } from '@/features/menu/SectionLinks'
import { locationOf } from '@/navigation/location'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { usePageTitle } from '@/navigation/usePageTitle'
import { BackArrowAppBar } from '@/ui/layout/BackArrowAppBar'
import { FailureMessage } from '@/ui/loading/FailureMessage'
import { MessagePage } from '@/ui/loading/MessagePage'
import { Spinner } from '@/ui/loading/Spinner'
import { useTheme } from '@/ui/theme'
import { isElectionsSection, normalizeSectionPath } from './data/sectionPaths'
import { useSections } from './SectionsScope'
import { SectionNewsList } from './screen/SectionNewsList'

/** A section or subsection on a page of its own. Its address alone is enough to open it. */
export const SubsectionNewsView = observer(function SubsectionNewsView() {
  const { menu } = useMenu()
  const { environment } = useSections()
  const { entry } = usePage()
  // A page opened from its address may be the first to need the menu.
  useEffect(() => void menu.ensureLoaded(), [menu])

  // Addresses are outside input: what the menu doesn't know is no section of ours, and nothing is asked for it.
  const item = sectionOfPage(entry, menu)
  const webPage = item && menuWebUrl(environment, item)
  if (webPage) return <PageOfSite address={webPage} title={item.title} />
  if (item) return <SectionPage item={item} />
  return <NoSection />
})

/** Some sections have no news of their own: their page of the site takes this one's place. */
function PageOfSite({ address, title }: { address: string; title: string }) {
  const router = useRouter()
  useEffect(
    () => router.replace(locationOf('render-web-view', { url: address }), { title }),
    [router, address, title],
  )
  return <Spinner style={styles.screen} />
}

const NoSection = observer(function NoSection() {
  const { menu } = useMenu()
  const router = useRouter()
  const { roles } = useTheme()
  const { failure, isLoading, sourceMenu } = menu
  const isKnown = sourceMenu.length > 0 && !isLoading
  const title = failure ? 'No pudimos cargar esta sección' : isKnown ? 'No encontramos esta sección' : ''
  usePageTitle(title)
  return (
    <View style={[styles.screen, { backgroundColor: roles.background }]}>
      <BackArrowAppBar onBack={router.back} />
      {failure ? (
        <FailureMessage failure={failure} title={title} isPageTitle onRetry={() => menu.loadMenu()} />
      ) : isKnown ? (
        <MessagePage
          icon="newspaper"
          title={title}
          isPageTitle
          message="Puede que haya cambiado de nombre o de lugar."
          action={{ label: 'Ver las secciones', onPress: () => router.replace('/menu-sections') }}
        />
      ) : (
        <Spinner style={styles.screen} />
      )}
    </View>
  )
})

function SectionPage({ item }: { item: MenuItem }) {
  const { environment, analytics, sections } = useSections()
  const router = useRouter()
  const { roles } = useTheme()

  const path = normalizeSectionPath(item.alias)
  const { title } = item
  // The magazines on travel and on the elections follow the bar without one.
  const hasLine = !sections.section(path, false).isTravel && !isElectionsSection(path)
  usePageTitle(title)
  useEffect(() => analytics.logPageView(environment.apiUrl + path), [analytics, environment, path])

  return (
    <View style={[styles.screen, { backgroundColor: roles.background }]}>
      <BackArrowAppBar title={title} onBack={router.back} />
      {hasLine && <View style={[styles.line, { backgroundColor: roles.divider }]} />}
      <SectionNewsList path={path} title={title} />
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1 }, line: { height: 1 } })
