import { useMemo } from 'react'
import { showsSomething } from '@/features/news/html/whatShows'
import { useWeb } from '@/features/web/WebScope'
import { useFrameLetters } from '@/platform/textScale/useFrameLetters'
import { type Theme, useTheme } from '@/ui/theme'
import { useEmbeds } from '../EmbedsScope'
import { prepareEmbedHtml } from '../html/prepareEmbedHtml'
import { isKnownService } from '../model/networks'

type PageBuilder = (body: string, theme: Theme, siteOrigin: string, letters: number) => string

/** Others' HTML in a page of ours; nothing where none of it can be shown. */
export function usePastedHtml(html: string, buildPage: PageBuilder) {
  const { hosts, siteOrigin } = useWeb()
  const directory = useEmbeds().directory()
  const theme = useTheme()
  const letters = useFrameLetters()
  const body = useMemo(
    () => prepareEmbedHtml(html, hosts, (address) => isKnownService(address, directory)),
    [html, hosts, directory],
  )
  return useMemo(
    () =>
      showsSomething(body)
        ? ({ kind: 'text', html: buildPage(body, theme, siteOrigin, letters) } as const)
        : undefined,
    [body, buildPage, theme, siteOrigin, letters],
  )
}
