import { observer } from 'mobx-react-lite'
import { type ReactNode, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { homeBridge } from '@/features/embeds/model/ElectionPageBridgeConfig'
import { HtmlBoardEmbed } from '@/features/embeds/views/HtmlBoardEmbed'
import { SiteEmbed } from '@/features/embeds/views/SiteEmbed'
import type { Article } from '@/features/news/model/Article'
import { useWeb } from '@/features/web/WebScope'
import { space, useIsTablet } from '@/ui/theme'
import { useBoards } from '../BoardsScope'
import { electionPageAt, electionPageMode } from './electionPages'
import { type FreeHtmlSource, freeHtmlSources } from './freeHtmlSources'
import { reportFreeHtmlError, reportFreeHtmlUnmeasured } from './reportFreeHtml'

interface FreeHtmlBoardProps {
  articles: readonly Article[]
  /** Without one, a piece that fails leaves no hole in the front page. */
  fallback?: ReactNode
}

/** What the editors made for this day alone: figures, live tables, a page of a special. One under the other. */
export const FreeHtmlBoard = observer(function FreeHtmlBoard({ articles, fallback }: FreeHtmlBoardProps) {
  const { electionPages, renderElectionPiece } = useBoards()
  const sources = useMemo(() => freeHtmlSources(articles), [articles])
  const switches = electionPages()
  const pieces = sources.flatMap((source) => {
    const variant = 'address' in source ? electionPageAt(source.address, switches) : undefined
    const mode = electionPageMode(variant, switches)
    if (mode === 'hidden') return []
    const results =
      mode === 'native' && variant ? renderElectionPiece?.({ kind: 'results', source: variant }) : undefined
    return [<View key={source.key}>{results ?? <Piece source={source} fallback={fallback} />}</View>]
  })
  return <View style={styles.pieces}>{pieces}</View>
})

function Piece({ source, fallback }: { source: FreeHtmlSource; fallback: ReactNode }) {
  const { reporter } = useWeb()
  const title = source.title || 'Contenido interactivo'
  const common = {
    title,
    bridge: homeBridge,
    fallback,
    start: useIsTablet() ? 860 : 620,
    onError: (error: Parameters<typeof reportFreeHtmlError>[2]) =>
      reportFreeHtmlError(reporter, source, error),
    onUnmeasured: (controller: Parameters<typeof reportFreeHtmlUnmeasured>[2]) =>
      reportFreeHtmlUnmeasured(reporter, source, controller),
  }
  return 'html' in source ? (
    <HtmlBoardEmbed html={source.html} name={source.key} {...common} />
  ) : (
    <SiteEmbed address={source.address} kind="board" {...common} />
  )
}

const styles = StyleSheet.create({ pieces: { gap: space.l, paddingTop: space.l } })
