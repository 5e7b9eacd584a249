import { Pressable, StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { Moving } from '@/ui/loading/Moving'
import { LocalPicture } from '@/ui/pictures/LocalPicture'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { space } from '@/ui/theme'
import { electionBlue } from '../look'
import { teaserPicture } from '../mapPictures'
import { useMapPlace } from './useMapPlace'

interface InteractiveMapPictureProps {
  isInArticle: boolean
  onPress: () => void
}

/** Leads to the map of the departments. */
export function InteractiveMapPicture({ isInArticle, onPress }: InteractiveMapPictureProps) {
  const place = useMapPlace(isInArticle)
  return (
    <Pressable
      role="link"
      onPress={onPress}
      style={({ pressed }) => [styles.picture, place, pressed && styles.pressed]}
    >
      <LocalPicture source={teaserPicture} style={styles.map} />
      <AppTranslatableText style={styles.hint}>Tocar para ampliar y navegar</AppTranslatableText>
      <Moving duration={1800} moments={beckoning} alternates isBrief>
        <Moving duration={1800} moments={glowing} alternates isBrief style={styles.glow} />
        <View style={styles.hand}>
          <Icon name="tap" size={38} color={electionBlue} />
        </View>
      </Moving>
    </Pressable>
  )
}

const beckoning = [
  [0, { translateY: 0 }],
  [1, { translateY: -4 }],
] as const
const glowing = [
  [0, { opacity: 0 }],
  [1, { opacity: 1 }],
] as const

const styles = StyleSheet.create({
  picture: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 14,
    overflow: 'hidden',
    backgroundColor: electionBlue,
  },
  pressed: { opacity: 0.85 },
  map: { position: 'absolute', inset: 0, width: '100%', height: '100%' },
  hint: {
    ...font('IBMPlexSans', 700),
    fontSize: 16,
    lineHeight: 20,
    paddingHorizontal: space.xl,
    textAlign: 'center',
    color: '#FFFFFF',
  },
  glow: {
    position: 'absolute',
    left: -6,
    top: -6,
    width: 62,
    height: 62,
    borderRadius: 31,
    backgroundColor: 'rgba(255, 255, 255, 0.3)',
  },
  hand: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: '#FFFFFF',
  },
})
