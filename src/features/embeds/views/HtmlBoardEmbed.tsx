import { useMemo } from 'react'
import { WebViewAnalytics } from '@/features/web/browser/WebViewAnalytics'
import { webAnalytics } from '@/features/web/scripts/webAnalytics.text'
import { useWeb } from '@/features/web/WebScope'
import { buildBoardPage } from '../html/buildBoardPage'
import { EmbedFrame, type EmbedFrameProps } from './EmbedFrame'
import { useEmbedLinks } from './useEmbedLinks'
import { usePastedHtml } from './usePastedHtml'

interface HtmlBoardEmbedProps
  extends Pick<
    EmbedFrameProps,
    'name' | 'title' | 'bridge' | 'fallback' | 'onError' | 'onMissingFile' | 'onUnmeasured'
  > {
  html: string
  start: number
}

/** The editors' own HTML on the front page, with their own look. */
export function HtmlBoardEmbed({ html, start, ...frame }: HtmlBoardEmbedProps) {
  const embed = usePastedHtml(html, buildBoardPage)
  const mayOpen = useEmbedLinks('board')
  const limits = useMemo(() => ({ start }), [start])
  const { analytics } = useWeb()
  const handlers = useMemo(
    () => ({ AnalyticsWebInterface: new WebViewAnalytics(analytics).handleAnalyticsCall }),
    [analytics],
  )
  if (!embed) return frame.fallback
  return (
    <EmbedFrame
      key={frame.name}
      {...frame}
      embed={embed}
      limits={limits}
      scripts={scripts}
      handlers={handlers}
      mayOpen={mayOpen}
    />
  )
}

/** The election results in a frame of the piece tell it what readers do there. */
const scripts = [webAnalytics()]
