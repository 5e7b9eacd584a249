import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { LocalPicture } from '@/ui/pictures/LocalPicture'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { useTheme } from '@/ui/theme'
import { candidatePicture } from './candidatePictures'

interface CandidatePictureProps {
  imageUrl: string
  /** Gives it its size. */
  style?: StyleProp<ViewStyle>
}

/** A candidate's face, or the outline of a person. Their name stands beside it. */
export function CandidatePicture({ imageUrl, style }: CandidatePictureProps) {
  const { roles } = useTheme()
  const own = candidatePicture(imageUrl)
  const nobody = (
    <View style={styles.nobody}>
      <Icon name="user" size={26} color={roles.textTertiary} />
    </View>
  )
  return (
    <View aria-hidden style={[styles.frame, { backgroundColor: roles.surfaceMuted }, style]}>
      {own && <LocalPicture source={own} anchor="top" style={styles.picture} />}
      {!own &&
        (/^https?:/.test(imageUrl) ? (
          <NetworkPicture url={imageUrl} alt="" placeholder={nobody} style={styles.picture} />
        ) : (
          nobody
        ))}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  nobody: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
