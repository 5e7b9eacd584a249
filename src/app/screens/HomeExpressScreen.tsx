import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { expressAlias } from '@/features/menu/model/MenuItem'
import { locationOf } from '@/navigation/location'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { LateScreenView } from '@/ui/late/LateScreen'
import { useServices } from '../services/ServicesScope'
import { latePieces } from './latePieces'

/** The second tab: short videos, or the bulletin where the newsroom has none. */
export const HomeExpressScreen = observer(function HomeExpressScreen() {
  const { config } = useServices()
  const hasFilms = config.isHomeExpressVideoEnabled
  useBulletinAmongSections(hasFilms)
  return (
    // Both are dark, also while their code is on its way.
    <View style={styles.ground}>
      {hasFilms ? (
        <LateScreenView screen={latePieces.shortVideos} given={{}} ground="#000000" />
      ) : (
        <LateScreenView screen={latePieces.express} given={{}} ground="#000000" />
      )}
    </View>
  )
})

/**
 * The newsroom's first settings may make films of this tab just after its reader has touched "En 3 minutos": they follow the
 * bulletin to its place among the sections. Whoever came by the address finds what is there now.
 */
function useBulletinAmongSections(hasFilms: boolean) {
  const router = useRouter()
  const { isActive } = usePage()
  const [wantsBulletin] = useState(() => !hasFilms && router.lastMove?.from !== undefined)
  const isElsewhere = wantsBulletin && hasFilms && isActive
  useEffect(() => {
    if (isElsewhere) router.replace(locationOf('home', {}, { section: expressAlias }))
  }, [isElsewhere, router])
}

const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: '#000000' } })
