import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { IconButton } from '@/ui/buttons/IconButton'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { TouchPlace } from '@/ui/layout/touchPlaces'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { radius, space } from '@/ui/theme'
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
          paddingTop: insets.top + space.s,
          // Held sideways, a phone may have its own buttons there.
          paddingLeft: space.l + insets.left,
          paddingRight: space.l + insets.right,
        },
      ]}
    >
      <IconButton
        icon={isSingle ? 'back' : 'chevronDown'}
        label={isSingle ? 'Cerrar el reproductor' : 'Minimizar el reproductor'}
        hint={isSingle ? 'Detiene el audio' : 'El audio sigue mientras lees'}
        color="#FFFFFF"
        onPress={router.back}
        style={styles.button}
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
        <IconButton
          icon="chevronDown"
          label="Seguir escuchando mientras lees"
          color="#FFFFFF"
          onPress={keepListening}
          style={styles.button}
        />
      ) : (
        <View style={styles.noButton} />
      )}
    </TouchPlace>
  )
})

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
  button: { backgroundColor: 'rgba(0, 10, 20, 0.46)', borderRadius: radius.pill },
  noButton: { width: 44 },
  middle: { flex: 1, alignItems: 'center', pointerEvents: 'none' },
  white: { color: '#FFFFFF' },
  place: { color: 'rgba(255, 255, 255, 0.82)', fontVariant: ['tabular-nums'] },
})
