import { type ReactNode, useMemo } from 'react'
import { useWeb } from '@/features/web/WebScope'
import { useFrameLetters } from '@/platform/textScale/useFrameLetters'
import { useTheme } from '@/ui/theme'
import { useEmbeds } from '../EmbedsScope'
import { buildEmbedPage } from '../html/buildEmbedPage'
import { hasContent } from '../html/hasContent'
import { htmlBlockMaxHeight, prepareEmbedHtml } from '../html/prepareEmbedHtml'
import { htmlBridge } from '../model/ElectionPageBridgeConfig'
import { isKnownService } from '../model/networks'
import { fitFrames } from '../page/fitFrames.text'
import { EmbedFrame } from './EmbedFrame'
import { useEmbedLinks } from './useEmbedLinks'

interface HtmlEmbedProps {
  html: string
  title: string
  /** For code that shows nothing without a program of its own, too. */
  fallback: ReactNode
}

/** Pasted HTML that needs a page of its own: posts, frames, intricate tables. */
export function HtmlEmbed({ html, title, fallback }: HtmlEmbedProps) {
  const { hosts, siteOrigin } = useWeb()
  const embeds = useEmbeds()
  const theme = useTheme()
  const letters = useFrameLetters()
  const mayOpen = useEmbedLinks('html')
  const directory = embeds.directory()
  const body = useMemo(
    () => prepareEmbedHtml(html, hosts, (address) => isKnownService(address, directory)),
    [html, hosts, directory],
  )
  const embed = useMemo(
    () => ({ kind: 'text', html: buildEmbedPage(body, theme, siteOrigin, letters) }) as const,
    [body, theme, siteOrigin, letters],
  )
  const limits = useMemo(() => ({ start: 200, most: htmlBlockMaxHeight(html) }), [html])
  const scripts = useMemo(() => [fitFrames({ scripts: directory.scripts })], [directory])
  if (!hasContent(body)) return fallback
  return (
    <EmbedFrame
      key={html}
      name={`html ${html.length} ${html.slice(0, 400)}`}
      embed={embed}
      title={title}
      limits={limits}
      bridge={htmlBridge}
      scripts={scripts}
      mayOpen={mayOpen}
      fallback={fallback}
    />
  )
}
