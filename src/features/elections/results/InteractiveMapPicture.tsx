import { Pressable, StyleSheet } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { radius, space } from '@/ui/theme'
import { electionBlue } from '../look'
import type { ElectionResults } from '../model/ElectionResults'

interface InteractiveMapPictureProps {
  results: ElectionResults
  onPress: () => void
}

/** Leads to the map of the departments. */
export function InteractiveMapPicture({ onPress }: InteractiveMapPictureProps) {
  return (
    <Pressable
      role="link"
      onPress={onPress}
      style={({ pressed }) => [styles.picture, pressed && styles.pressed]}
    >
      <Icon name="map" size={40} color="#FFFFFF" />
      <AppTranslatableText variant="label" style={styles.words}>
        Tocar para ampliar y navegar
      </AppTranslatableText>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  picture: {
    aspectRatio: 375 / 244,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.m,
    borderRadius: radius.l,
    backgroundColor: electionBlue,
  },
  pressed: { opacity: 0.85 },
  words: { color: '#FFFFFF' },
})
