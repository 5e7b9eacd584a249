import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { LateScreenView } from '@/ui/late/LateScreen'
import { useServices } from '../services/ServicesScope'
import { latePieces } from './latePieces'

/** The second tab: short videos, or the bulletin where the newsroom has none. */
export const HomeExpressScreen = observer(function HomeExpressScreen() {
  const { config } = useServices()
  return (
    // Both are dark, also while their code is on its way.
    <View style={styles.ground}>
      {config.isHomeExpressVideoEnabled ? (
        <LateScreenView screen={latePieces.shortVideos} given={{}} />
      ) : (
        <LateScreenView screen={latePieces.express} given={{}} />
      )}
    </View>
  )
})

const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: '#000000' } })
