import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { useShare } from '@/ui/overlays/useShare'
import { space, useTheme } from '@/ui/theme'
import { useElections } from '../ElectionsScope'
import type { ElectionResults, ElectionResultsSource } from '../model/ElectionResults'
import { InteractiveMapPicture } from './InteractiveMapPicture'
import { type ElectionsEvent, electionsEvent, type ResultsPlace } from './resultsEvents'
import { SectionLabel } from './SectionLabel'
import { TablesReported } from './TablesReported'

interface LiveResultsMapTeaserProps {
  results: ElectionResults
  source: ElectionResultsSource
  place: ResultsPlace
}

/** Under the country's results: the way to the map, how much has been counted, and to share it all. */
export const LiveResultsMapTeaser = observer(function LiveResultsMapTeaser(props: LiveResultsMapTeaserProps) {
  const { results, source, place } = props
  const { logEvent, openMap, settings } = useElections()
  const { roles } = useTheme()
  const share = useShare()
  const tell = (event: ElectionsEvent) => logEvent(...electionsEvent(event, place, source))
  return (
    <View style={styles.block}>
      {openMap && (
        <View style={styles.map}>
          <SectionLabel text="MAPA INTERACTIVO" />
          <InteractiveMapPicture
            isInArticle={place === 'articleDetail'}
            onPress={() => {
              tell('elections_map_clic')
              openMap()
            }}
          />
        </View>
      )}
      <TablesReported results={results} />
      <Button
        label="Comparta los resultados en vivo"
        icon="share"
        kind="outlined"
        shape="pill"
        background={roles.surface}
        onPress={() => {
          tell('elections_share_results')
          void share(settings.shareMessage)
        }}
        style={styles.share}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  block: { gap: space.xl, paddingBottom: 22 },
  map: { gap: space.s, marginBottom: 4 },
  share: { alignSelf: 'center', minHeight: 46, paddingHorizontal: 28 },
})
