import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { radius, space, useTheme } from '@/ui/theme'
import { LiveResultsMapTeaser } from './LiveResultsMapTeaser'
import { ResultsSummary } from './ResultsSummary'
import { useFollowedResults } from './useFollowedResults'

/** The bulletin in an article, under the page that shows the candidates. Without one it takes no room. */
export const ArticleElectionResults = observer(function ArticleElectionResults() {
  const followed = useFollowedResults('live')
  const { roles } = useTheme()
  const { results } = followed
  if (!results) return null
  return (
    <View style={[styles.frame, { backgroundColor: roles.surfaceMuted }]}>
      <ResultsSummary results={results} followed={followed} />
      <LiveResultsMapTeaser results={results} source="live" place="articleDetail" />
    </View>
  )
})

const styles = StyleSheet.create({ frame: { gap: space.l, padding: space.m, borderRadius: radius.l } })
