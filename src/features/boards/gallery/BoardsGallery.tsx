import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Environment } from '@/core/config/environment'
import { ApiClient } from '@/core/network/ApiClient'
import { minutes } from '@/core/time/durations'
import type { EconomicIndicator } from '@/features/indicators/EconomicIndicator'
import { IndicatorsFeed } from '@/features/indicators/IndicatorsFeed'
import { newsroomOrigin } from '@/platform/newsroom/newsroomOrigin'
import { space, useTheme } from '@/ui/theme'
import { BoardSection } from '../BoardSection'
import { BoardsScope, type BoardsServices } from '../BoardsScope'
import { BoardsFeed } from '../data/BoardsFeed'
import { IndicatorsBoard } from '../indicators/IndicatorsBoard'
import type { Board } from '../model/Board'

const nothing = () => {}
const services: BoardsServices = {
  openRelatedLink: nothing,
  openLink: nothing,
  breakingNews: { breakingNewsClosed: false, closeBreakingNews: nothing },
  radioUrl: 'https://radio.example',
}

/** For developers: every board of the newsroom's front page, one below the other, without the rest of the app. */
export function BoardsGallery({ only = '' }: { only?: string }) {
  const { roles } = useTheme()
  const [boards, setBoards] = useState<readonly Board[]>([])
  const [indicators, setIndicators] = useState<readonly EconomicIndicator[]>([])

  useEffect(() => {
    const api = new ApiClient({ baseUrl: newsroomOrigin() })
    new BoardsFeed(api, { boards: 5 * minutes }).getBoardsNews().then(setBoards)
    new IndicatorsFeed(api, { economicIndicators: 5 * minutes }, new Environment(newsroomOrigin()))
      .fetchEconomicIndicators()
      .then(setIndicators)
  }, [])

  return (
    <BoardsScope services={services}>
      <ScrollView style={{ backgroundColor: roles.background }}>
        <View style={styles.page}>
          {boards
            .filter((board) => board.board.includes(only))
            .map((board, position) => (
              <BoardSection key={board.board} board={board} position={position} onPress={nothing} />
            ))}
          {only === '' && <IndicatorsBoard indicators={indicators} />}
        </View>
      </ScrollView>
    </BoardsScope>
  )
}

const styles = StyleSheet.create({ page: { paddingTop: space.l } })
