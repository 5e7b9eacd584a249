import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet, View } from 'react-native'
import { evenLines } from '@/features/welcome/evenLines'
import { Button } from '@/ui/buttons/Button'
import { font } from '@/ui/text/fonts'
import { HighlightedTermsText } from '@/ui/text/HighlightedTermsText'
import { useGrowth } from '@/ui/text/useGrowth'
import { space, useScreen } from '@/ui/theme'
import { PicturePanel } from '../onboarding/PicturePanel'
import { usePlaylist } from '../PlaylistScope'

/** Says how something comes onto the list. Whoever isn't signed in may have a full one behind the door. */
export const NoSavedAudios = observer(function NoSavedAudios() {
  const { session } = usePlaylist()
  const { height } = useScreen()
  const growth = useGrowth()
  const isGuest = !session.isSignedIn
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={{ flex: 2, minHeight: Math.min(380, height * 0.5) * growth }}>
        <PicturePanel
          text={isGuest ? 'Ingresa para escuchar tu lista' : 'En este momento no tienes audios guardados'}
          image="nothingKept"
        />
      </View>
      <View style={styles.words}>
        <HighlightedTermsText
          variant="body"
          style={[styles.centred, evenLines]}
          text={'Para guardar un audio debes ir a un artículo y seleccionar la opción de "Audio"'}
          terms={['"Audio"']}
          highlightStyle={font('IBMPlexSans', 700)}
        />
        {isGuest && <Button label="Ingresar" onPress={() => void session.ensureSignedIn()} />}
      </View>
    </ScrollView>
  )
})

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  words: {
    flex: 1,
    minHeight: 160,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xl,
    paddingVertical: space.xxl,
    paddingHorizontal: 50,
  },
  centred: { textAlign: 'center', maxWidth: 400 },
})
