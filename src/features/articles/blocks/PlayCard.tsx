import { Pressable, StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { radius } from '@/ui/theme'
import { Caption } from './ArticleImageView'
import { WideFrame } from './WideFrame'

interface PlayCardProps {
  picture: string
  /** Width by height of the film. */
  aspectRatio: number
  label: string
  caption?: string
  onPress: () => void
}

/** The still of a video with its play button. */
export function PlayCard({ picture, aspectRatio, label, caption = '', onPress }: PlayCardProps) {
  return (
    <View>
      <WideFrame>
        <Pressable
          role="button"
          accessibilityLabel={label}
          onPress={onPress}
          style={({ pressed }) => pressed && styles.pressed}
        >
          <NetworkPicture url={picture} alt="" aspectRatio={aspectRatio} />
          <View style={styles.middle}>
            <View style={styles.button}>
              <Icon name="play" size={28} color="#FFFFFF" filled />
            </View>
          </View>
        </Pressable>
      </WideFrame>
      <Caption caption={caption} />
    </View>
  )
}

const styles = StyleSheet.create({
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
