import type { ReactNode } from 'react'
import { homeBridge } from '@/features/embeds/model/ElectionPageBridgeConfig'
import { HtmlBoardEmbed } from '@/features/embeds/views/HtmlBoardEmbed'
import { SiteEmbed } from '@/features/embeds/views/SiteEmbed'
import { useWeb } from '@/features/web/WebScope'
import { useIsTablet } from '@/ui/theme'
import type { FreeHtmlSource } from './freeHtmlSources'
import { reportFreeHtmlError, reportFreeHtmlUnmeasured } from './reportFreeHtml'

interface FreeHtmlPieceProps {
  source: FreeHtmlSource
  /** Without one, a piece that fails leaves no hole in the front page. */
  fallback?: ReactNode
}

/** A text or a page of the editors, in a frame of its own. */
export function FreeHtmlPiece({ source, fallback }: FreeHtmlPieceProps) {
  const { reporter } = useWeb()
  const tell = (error: Parameters<typeof reportFreeHtmlError>[2]) =>
    reportFreeHtmlError(reporter, source, error)
  const title = source.title || 'Contenido interactivo'
  const common = {
    title,
    bridge: homeBridge,
    fallback,
    start: useIsTablet() ? 860 : 620,
    onError: tell,
    onMissingFile: tell,
    onUnmeasured: (controller: Parameters<typeof reportFreeHtmlUnmeasured>[2]) =>
      reportFreeHtmlUnmeasured(reporter, source, controller),
  }
  return 'html' in source ? (
    <HtmlBoardEmbed html={source.html} name={source.key} {...common} />
  ) : (
    <SiteEmbed address={source.address} kind="board" {...common} />
  )
}
