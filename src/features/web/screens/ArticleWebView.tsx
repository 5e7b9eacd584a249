import { observer } from 'mobx-react-lite'
import { useMemo } from 'react'
import { usePage } from '@/navigation/RouterScope'
import { embeddedPage } from '@/navigation/screenArguments'
import { usePageTitle } from '@/navigation/usePageTitle'
import { basicScripts } from '../browser/siteScripts'
import { ToolbarPage } from '../browser/ToolbarPage'
import { useBrowsedPage } from '../browser/useBrowsedPage'
import { quietMedia } from '../scripts/quietMedia.text'
import { useWeb } from '../WebScope'

const screen = { name: 'Article_Web_View', class: 'ArticleWebView', feature: 'article_webview' } as const

/** A piece that only the site can show: letters, special formats. */
export const ArticleWebView = observer(function ArticleWebView() {
  const services = useWeb()
  const { entry } = usePage()
  const page = useBrowsedPage({
    address: embeddedPage(entry, services.hosts) ?? '',
    origin: 'site_version',
    screen,
  })
  const scripts = useMemo(() => [...basicScripts(services), quietMedia({ side: 'left' })], [services])
  usePageTitle(page.name)
  return <ToolbarPage page={page} title="Artículo" scripts={scripts} />
})
