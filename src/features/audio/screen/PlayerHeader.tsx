import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { DiscButton, discMargin } from '@/ui/buttons/DiscButton'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { TouchPlace } from '@/ui/layout/touchPlaces'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space } from '@/ui/theme'
import { useAudio } from '../AudioScope'

/** The way out, and where in the queue the listener is. */
export const PlayerHeader = observer(function PlayerHeader() {
  const { player } = useAudio()
  const router = useRouter()
  const insets = useSafeInsets()
  const { current, index, queue, owner } = player
  const { isActive } = usePage()
  const [isSingle, setSingle] = useState(owner === 'single')
  // On its way out the page keeps its buttons.
  if (isActive && isSingle !== (owner === 'single')) setSingle(!isSingle)
  const keepListening = () => {
    player.letGo()
    router.back()
  }
  return (
    <TouchPlace
      style={[
        styles.bar,
        {
          paddingTop: insets.top + edge,
          // Held sideways, a phone may have its own buttons there.
          paddingLeft: edge + insets.left,
          paddingRight: edge + insets.right,
        },
      ]}
    >
      <DiscButton
        icon={isSingle ? 'back' : 'chevronDown'}
        label={isSingle ? 'Cerrar el reproductor' : 'Minimizar el reproductor'}
        hint={isSingle ? 'Detiene el audio' : 'El audio sigue mientras lees'}
        onPress={router.back}
      />
      <View style={styles.middle}>
        <AppTranslatableText variant="kicker" numberOfLines={1} style={styles.white}>
          {current?.album ?? ''}
        </AppTranslatableText>
        {queue.length > 1 && (
          <AppTranslatableText variant="caption" style={styles.place}>
            {`${index + 1} de ${queue.length}`}
          </AppTranslatableText>
        )}
      </View>
      {isSingle ? (
        <DiscButton icon="chevronDown" label="Seguir escuchando mientras lees" onPress={keepListening} />
      ) : (
        <View style={styles.noButton} />
      )}
    </TouchPlace>
  )
})

/** What is seen of the buttons stands at the usual distance from the edges. */
const edge = space.xl - discMargin

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    pointerEvents: 'box-none',
  },
  noButton: { width: 44 },
  middle: { flex: 1, alignItems: 'center', pointerEvents: 'none' },
  white: { color: '#FFFFFF' },
  place: { color: 'rgba(255, 255, 255, 0.82)', fontVariant: ['tabular-nums'] },
})
