import { Pressable, StyleSheet, Text, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { radius, space, useTheme } from '@/ui/theme'
import { useArticleText } from './articleType'

interface PlayCardProps {
  picture: string
  aspectRatio?: number
  label: string
  caption?: string
  onPress: () => void
}

/** The still of a video with its play button. */
export function PlayCard({ picture, aspectRatio = 16 / 9, label, caption, onPress }: PlayCardProps) {
  const { roles } = useTheme()
  const style = useArticleText('note')
  return (
    <View style={styles.card}>
      <Pressable
        role="button"
        accessibilityLabel={label}
        onPress={onPress}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <NetworkPicture url={picture} alt="" aspectRatio={aspectRatio} style={styles.picture} />
        <View style={styles.middle}>
          <View style={styles.button}>
            <Icon name="play" size={28} color="#FFFFFF" filled />
          </View>
        </View>
      </Pressable>
      {caption ? <Text style={[style, { color: roles.textSecondary }]}>{caption}</Text> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  card: { gap: space.m },
  picture: { borderRadius: radius.m },
  middle: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  button: {
    width: 64,
    height: 64,
    borderRadius: radius.pill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 20, 35, 0.72)',
  },
  pressed: { opacity: 0.8 },
})
