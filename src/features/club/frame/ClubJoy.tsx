import { StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/IconName'
import { BottomShade } from '@/ui/pictures/BottomShade'
import { LocalPicture } from '@/ui/pictures/LocalPicture'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { radius, space, useTheme } from '@/ui/theme'
import { joyPictures } from './joyPictures'

interface Joy {
  picture: keyof typeof joyPictures
  label: string
  icon: IconName
}

/** What the club is good for. */
export const clubJoys: readonly Joy[] = [
  { picture: 'marcas', label: 'Marcas', icon: 'star' },
  { picture: 'gastronomia', label: 'Gastronomía', icon: 'food' },
  { picture: 'entretenimiento', label: 'Entretenimiento', icon: 'ticket' },
  { picture: 'ropa', label: 'Ropa y accesorios', icon: 'shirt' },
  { picture: 'turismo', label: 'Turismo', icon: 'plane' },
]

/** A picture of it, as large as its place. */
export function ClubJoy({ joy, foot, margin = space.m }: { joy: Joy; foot: number; margin?: number }) {
  const { colors } = useTheme()
  const { picture, label, icon } = joy
  return (
    <View style={styles.joy}>
      <LocalPicture source={joyPictures[picture]} style={styles.picture} />
      <BottomShade />
      <View style={[styles.label, { bottom: foot, left: margin, right: margin }]}>
        <View style={styles.badge}>
          <Icon name={icon} size={15} color={colors.infoDark} />
        </View>
        <AppTranslatableText variant="caption" style={styles.white}>
          {label}
        </AppTranslatableText>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  joy: { flex: 1 },
  picture: { position: 'absolute', inset: 0, width: '100%', height: '100%' },
  label: {
    position: 'absolute',
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
  },
  badge: { padding: 4, borderRadius: radius.pill, backgroundColor: '#FFFFFF' },
  white: { flexShrink: 1, color: '#FFFFFF' },
})
