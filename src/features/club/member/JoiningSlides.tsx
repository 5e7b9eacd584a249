import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/IconName'
import { PageDots } from '@/ui/pager/PageDots'
import { Pager } from '@/ui/pager/Pager'
import { BottomShade } from '@/ui/pictures/BottomShade'
import { LocalPicture } from '@/ui/pictures/LocalPicture'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { radius, space, useTheme } from '@/ui/theme'
import { joiningPictures } from './joiningPictures'

const slides: readonly { picture: keyof typeof joiningPictures; label: string; icon: IconName }[] = [
  { picture: 'marcas', label: 'Marcas', icon: 'star' },
  { picture: 'gastronomia', label: 'Gastronomía', icon: 'food' },
  { picture: 'entretenimiento', label: 'Entretenimiento', icon: 'ticket' },
  { picture: 'ropa', label: 'Ropa y accesorios', icon: 'shirt' },
  { picture: 'turismo', label: 'Turismo', icon: 'plane' },
]

/** What the club is good for, in pictures. */
export function JoiningSlides() {
  const { colors } = useTheme()
  const [current, setCurrent] = useState(0)
  return (
    <View style={styles.slides}>
      <Pager
        count={slides.length}
        index={current}
        onIndexChange={setCurrent}
        label="Beneficios del club"
        hint="Deslice horizontalmente para ver más contenido"
        renderPage={(index) => {
          const { picture, label, icon } = slides[index]!
          return (
            <View style={styles.slide}>
              <LocalPicture source={joiningPictures[picture]} style={styles.picture} />
              <BottomShade />
              <View style={styles.label}>
                <View style={styles.badge}>
                  <Icon name={icon} size={15} color={colors.infoDark} />
                </View>
                <AppTranslatableText variant="label" style={styles.white}>
                  {label}
                </AppTranslatableText>
              </View>
            </View>
          )
        }}
      />
      <View style={styles.dots}>
        <PageDots
          count={slides.length}
          current={current}
          activeColor="#FFFFFF"
          inactiveColor="rgba(255, 255, 255, 0.4)"
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  slides: { height: 170, borderRadius: radius.m, overflow: 'hidden' },
  slide: { flex: 1 },
  picture: { position: 'absolute', inset: 0, width: '100%', height: '100%' },
  label: {
    position: 'absolute',
    left: space.m,
    right: space.m,
    bottom: 30,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
  },
  badge: { padding: 4, borderRadius: radius.pill, backgroundColor: '#FFFFFF' },
  white: { color: '#FFFFFF' },
  dots: { position: 'absolute', left: 0, right: 0, bottom: 10, pointerEvents: 'none' },
})
