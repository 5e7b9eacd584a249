import { observer } from 'mobx-react-lite'
import { useMemo, useRef } from 'react'
import { isJsonObject } from '@/core/text/json'
import { searchAddress } from '@/navigation/links/searchPlace'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { usePageTitle } from '@/navigation/usePageTitle'
import { basicScripts } from '../browser/siteScripts'
import { ToolbarPage } from '../browser/ToolbarPage'
import { useBrowsedPage } from '../browser/useBrowsedPage'
import { quietMedia } from '../scripts/quietMedia.text'
import { searchFilters } from '../scripts/search/searchFilters.text'
import { searchForm } from '../scripts/search/searchForm.text'
import { searchResults } from '../scripts/search/searchResults.text'
import { useWeb } from '../WebScope'
import { useSearchTranslation } from './useSearchTranslation'

const screen = { name: 'Search', class: 'SearchHomeView', feature: 'search_webview' } as const

const repeatAfter = 1_000

/** The site's own search, made to fit the app. */
export const SearchHomeView = observer(function SearchHomeView() {
  const services = useWeb()
  const { analytics, environment } = services
  const { entry } = usePage()
  const below = useRouter().livePages.at(-2)
  const page = useBrowsedPage({
    address: searchAddress(environment.get('URL_SEARCH_WEB') ?? '', entry),
    screen,
    // In browsers, what was found lies over the search.
    isContinued: below?.route === entry.route,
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
  useSearchTranslation(page)
  usePageTitle('Buscar', entry.query.buscar?.trim())

  const last = useRef({ query: '', at: 0 })
  const onSearchSubmit = (search: unknown) => {
    const query = String((isJsonObject(search) ? search.query : search) ?? '').trim()
    const at = Date.now()
    if (query === '' || (query === last.current.query && at - last.current.at < repeatAfter)) return
    last.current = { query, at }
    const found = { query, query_length: query.length, source: 'search_webview' }
    analytics.tellCampaigns('search_performed', found)
  }
  return <ToolbarPage page={page} title="Buscar" scripts={scripts} handlers={{ onSearchSubmit }} />
})
