import { useMemo } from 'react'
import { useWeb } from '@/features/web/WebScope'
import { useFrameLetters } from '@/platform/textScale/useFrameLetters'
import { useTheme } from '@/ui/theme'
import { useEmbeds } from '../EmbedsScope'
import { buildBoardPage } from '../html/buildBoardPage'
import { hasContent } from '../html/hasContent'
import { prepareEmbedHtml } from '../html/prepareEmbedHtml'
import { isKnownService } from '../model/networks'
import { EmbedFrame, type EmbedFrameProps } from './EmbedFrame'
import { useEmbedLinks } from './useEmbedLinks'

interface HtmlBoardEmbedProps
  extends Pick<EmbedFrameProps, 'name' | 'title' | 'bridge' | 'fallback' | 'onError' | 'onUnmeasured'> {
  html: string
  start: number
}

/** The editors' own HTML on the front page, with their own look. */
export function HtmlBoardEmbed({ html, start, ...frame }: HtmlBoardEmbedProps) {
  const { hosts, siteOrigin } = useWeb()
  const embeds = useEmbeds()
  const theme = useTheme()
  const letters = useFrameLetters()
  const mayOpen = useEmbedLinks('board')
  const directory = embeds.directory()
  const body = useMemo(
    () => prepareEmbedHtml(html, hosts, (address) => isKnownService(address, directory)),
    [html, hosts, directory],
  )
  const embed = useMemo(
    () => ({ kind: 'text', html: buildBoardPage(body, theme, siteOrigin, letters) }) as const,
    [body, theme, siteOrigin, letters],
  )
  const limits = useMemo(() => ({ start }), [start])
  if (!hasContent(body)) return frame.fallback
  return <EmbedFrame key={frame.name} {...frame} embed={embed} limits={limits} mayOpen={mayOpen} />
}
