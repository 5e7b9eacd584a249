import { observer } from 'mobx-react-lite'
import { useEffect, useMemo, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { isJsonObject } from '@/core/text/json'
import { appendWebviewFlag } from '@/core/text/webviewFlag'
import { parseLink, withoutTrailingSlash } from '@/navigation/links/parseLink'
import { usePageTitle } from '@/navigation/usePageTitle'
import { BrowsedPageView } from '../browser/BrowsedPageView'
import { PageToolbar } from '../browser/PageToolbar'
import { basicScripts } from '../browser/siteScripts'
import { thisDevice } from '../browser/thisDevice'
import { useBrowsedPage } from '../browser/useBrowsedPage'
import { quietMedia } from '../scripts/quietMedia.text'
import { searchFilters } from '../scripts/search/searchFilters.text'
import { searchForm } from '../scripts/search/searchForm.text'
import { searchResults } from '../scripts/search/searchResults.text'
import { useWeb } from '../WebScope'
import { useSearchTranslation } from './useSearchTranslation'

const screen = { name: 'Search', class: 'SearchHomeView', feature: 'search_webview' } as const

/** From one list of results to the next the reader stays in the same view. */
const opensHere = (address: string) => {
  const path = parseLink(address)?.path.toLowerCase() ?? ''
  return withoutTrailingSlash(path) === '/buscar' || !thisDevice.eachPageIsOwn
}

const repeatAfter = 1_000

/** The site's own search, made to fit the app. */
export const SearchHomeView = observer(function SearchHomeView() {
  const services = useWeb()
  const { analytics, environment } = services
  const page = useBrowsedPage({
    address: appendWebviewFlag(environment.get('URL_SEARCH_WEB') ?? ''),
    screen,
    opensHere,
  })
  const scripts = useMemo(
    () => [
      ...basicScripts(services),
      searchForm(),
      searchResults(),
      searchFilters(),
      quietMedia({ side: 'right' }),
    ],
    [services],
  )
  const translate = useSearchTranslation(services.translation, page)
  useEffect(translate, [translate])
  usePageTitle('Buscar')

  const last = useRef({ query: '', at: 0 })
  const onSearchSubmit = (search: unknown) => {
    const query = String((isJsonObject(search) ? search.query : search) ?? '').trim()
    const at = Date.now()
    if (query === '' || (query === last.current.query && at - last.current.at < repeatAfter)) return
    last.current = { query, at }
    const found = { query, query_length: query.length, source: 'search_webview' }
    analytics.logEvent('search_performed', found)
  }
  return (
    <View style={styles.screen}>
      <PageToolbar onBack={page.goBack} />
      <BrowsedPageView page={page} title="Buscar" scripts={scripts} handlers={{ onSearchSubmit }} />
    </View>
  )
})

const styles = StyleSheet.create({ screen: { flex: 1 } })
