import { collectFreeHtmlPreloadUrls } from '@/features/boards/freeHtml/collectFreeHtmlPreloadUrls'
import { type EmbedDirectory, readEmbedDirectory } from '@/features/embeds/model/networks'
import { isOwnSiteHost, type WebHosts } from '@/features/web/rules/WebHosts'
import type { WebServices } from '@/features/web/WebScope'
import { isWebLink, parseLink } from '@/navigation/links/parseLink'
import type { LateServices } from './LateServices'

/** What the web pages inside the app get from it. */
export function webServices(late: LateServices): WebServices {
  const { app, articles, audio, session, web } = late
  const { analytics, config, environment, errorReporter } = app
  return {
    hosts: web.hosts,
    siteSession: web.siteSession,
    preloader: web.preloader,
    frontPageEmbeds: {
      addresses() {
        const { boards, lastUpdate } = app.boardNews
        if (lastUpdate === undefined || !config.getFlag('home_free_html_preload_enabled')) return []
        return collectFreeHtmlPreloadUrls(boards, (address) => isOwnPage(address, web.hosts))
      },
      pause() {
        const published = config.getInt('home_free_html_preload_stagger_ms')
        return published < 0 ? 150 : Math.min(published, 4_000)
      },
    },
    environment,
    session,
    isOn: (name) => config.getFlag(name),
    findArticle: (id) => articles.lookUp(id),
    analytics,
    reporter: errorReporter,
    soundFloor: audio.floor,
    siteOrigin: app.site.origin,
    openLink: (address) => void app.links.handleUrl(address),
    openWhatsApp: (phone, text) => app.links.openWhatsApp(phone, text),
    openPrintedEdition: () => openPrintedEdition(late),
    addBreadcrumb: (name, fields) => app.errors.addBreadcrumb(name, fields),
  }
}

/** Read anew only when another text is published. */
export function embedDirectory(published: () => string): () => EmbedDirectory {
  let text: string | undefined
  let directory = readEmbedDirectory('')
  return () => {
    const next = published()
    if (next !== text) directory = readEmbedDirectory(next)
    text = next
    return directory
  }
}

function isOwnPage(address: string, hosts: WebHosts): boolean {
  const link = parseLink(address)
  return link !== undefined && isWebLink(link) && isOwnSiteHost(link, hosts)
}

/** Timed, because the phone's reader starts with a program of its own. Where the site stands in for it, it has failed. */
async function openPrintedEdition({ app, web }: LateServices): Promise<boolean> {
  const { config, performance, runtime } = app
  const isTimed = config.getFlag('performance_pressreader_enabled')
  if (isTimed) void performance.startTrace('pressreader_load', { platform: runtime.platform })
  const hasOpened = await web.pressReader.open()
  if (isTimed)
    void performance.stopTrace('pressreader_load', { operation_result: hasOpened ? 'success' : 'failure' })
  return hasOpened
}
