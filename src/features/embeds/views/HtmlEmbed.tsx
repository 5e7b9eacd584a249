import { type ReactNode, useMemo } from 'react'
import { useEmbeds } from '../EmbedsScope'
import { buildEmbedPage } from '../html/buildEmbedPage'
import { htmlBlockMaxHeight } from '../html/prepareEmbedHtml'
import { htmlBridge } from '../model/ElectionPageBridgeConfig'
import { fitFrames } from '../page/fitFrames.text'
import { EmbedFrame } from './EmbedFrame'
import { useEmbedLinks } from './useEmbedLinks'
import { usePastedHtml } from './usePastedHtml'

interface HtmlEmbedProps {
  html: string
  title: string
  /** For code that shows nothing without a program of its own, too. */
  fallback: ReactNode
}

/** Pasted HTML that needs a page of its own: posts, frames, intricate tables. */
export function HtmlEmbed({ html, title, fallback }: HtmlEmbedProps) {
  const directory = useEmbeds().directory()
  const embed = usePastedHtml(html, buildEmbedPage)
  const mayOpen = useEmbedLinks('html')
  // However low it is: a short piece leaves no white below it.
  const limits = useMemo(() => ({ start: 200, most: htmlBlockMaxHeight(html) }), [html])
  const scripts = useMemo(() => [fitFrames({ scripts: directory.scripts })], [directory])
  if (!embed) return fallback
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
