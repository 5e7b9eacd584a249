import { useMemo } from 'react'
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
  if (!embed) return frame.fallback
  return <EmbedFrame key={frame.name} {...frame} embed={embed} limits={limits} mayOpen={mayOpen} />
}
