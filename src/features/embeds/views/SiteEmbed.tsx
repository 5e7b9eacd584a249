import { useMemo } from 'react'
import { WebViewAnalytics } from '@/features/web/browser/WebViewAnalytics'
import { isOwnSiteHost } from '@/features/web/rules/WebHosts'
import { installBridge } from '@/features/web/scripts/installBridge.text'
import { webAnalytics } from '@/features/web/scripts/webAnalytics.text'
import { useWeb } from '@/features/web/WebScope'
import { parseLink } from '@/navigation/links/parseLink'
import { useScreen } from '@/ui/theme'
import type { EmbedPlace } from '../model/decideEmbedNavigation'
import { articleBridge } from '../model/ElectionPageBridgeConfig'
import { withWebviewQuery } from '../model/embedAddress'
import { EmbedFrame, type EmbedFrameProps } from './EmbedFrame'
import { useEmbedLinks } from './useEmbedLinks'

interface SiteEmbedProps
  extends Pick<EmbedFrameProps, 'fallback' | 'onError' | 'onMissingFile' | 'onUnmeasured'> {
  address: string
  title?: string
  kind?: Extract<EmbedPlace['kind'], 'page' | 'infographic' | 'board'>
  bridge?: EmbedFrameProps['bridge']
  scripts?: readonly string[]
  /** Until the page says how high it is. */
  start?: number
}

const noScripts: readonly string[] = []

/** A page by its address: an interactive piece of the newspaper, or a chart of others. */
export function SiteEmbed(props: SiteEmbedProps) {
  const { address, title = 'Contenido interactivo', kind = 'page', bridge = articleBridge } = props
  const { hosts, analytics } = useWeb()
  const { width, shortestSide } = useScreen()
  const link = parseLink(address)
  const isOwn = link !== undefined && isOwnSiteHost(link, hosts)
  const mayOpen = useEmbedLinks(kind, address, !isOwn)
  const embed = useMemo(
    () =>
      isOwn
        ? ({ kind: 'page', address: withWebviewQuery(address, bridge.location) } as const)
        : ({ kind: 'foreign', address } as const),
    [isOwn, address, bridge],
  )
  // Nobody knows how high a chart of others is, but they are made for the width of a column.
  const unknown = isOwn ? (shortestSide >= 600 ? 980 : 760) : Math.round(Math.min(360, width * 0.75))
  const limits = useMemo(
    () => ({ start: props.start ?? unknown, expandsToContent: kind === 'infographic' }),
    [props.start, unknown, kind],
  )
  // An infographic stands for a picture: what it reports of itself is no event of the app.
  const isCounted = isOwn && kind !== 'infographic'
  const scripts = useMemo(() => {
    if (!isOwn) return noScripts
    return [installBridge(), ...(isCounted ? [webAnalytics()] : []), ...(props.scripts ?? noScripts)]
  }, [isOwn, isCounted, props.scripts])
  const handlers = useMemo(
    () =>
      isCounted ? { AnalyticsWebInterface: new WebViewAnalytics(analytics).handleAnalyticsCall } : undefined,
    [isCounted, analytics],
  )
  return (
    <EmbedFrame
      key={address}
      name={address}
      embed={embed}
      title={title}
      limits={limits}
      bridge={bridge}
      scripts={scripts}
      handlers={handlers}
      mayOpen={mayOpen}
      fallback={props.fallback}
      onError={props.onError}
      onMissingFile={props.onMissingFile}
      onUnmeasured={props.onUnmeasured}
    />
  )
}
