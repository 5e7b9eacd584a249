import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { PageDots } from '@/ui/pager/PageDots'
import { Pager } from '@/ui/pager/Pager'
import { radius, space, useScreen } from '@/ui/theme'
import { ClubJoy, clubJoys } from '../frame/ClubJoy'

/** They go round: nobody swipes as often to either side. */
const middle = 5 * clubJoys.length

/** What the club is good for, picture by picture. */
export function JoiningSlides() {
  const [current, setCurrent] = useState(middle)
  const { isTablet, isLow } = useScreen()
  return (
    <View style={[styles.slides, isTablet && !isLow && styles.onTablet]}>
      <Pager
        count={2 * middle}
        index={current}
        onIndexChange={setCurrent}
        label="Beneficios del club"
        hint="Deslice horizontalmente para ver más contenido"
        renderPage={(index) => (
          <ClubJoy
            joy={clubJoys[index % clubJoys.length]!}
            foot={30}
            margin={isTablet ? space.xl : undefined}
          />
        )}
      />
      <View style={styles.dots}>
        <PageDots
          count={clubJoys.length}
          current={current % clubJoys.length}
          activeColor="#FFFFFF"
          // The club's blue would be lost in the shade behind it.
          inactiveColor="rgba(255, 255, 255, 0.4)"
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  slides: { alignSelf: 'stretch', height: 160, borderRadius: radius.m, overflow: 'hidden' },
  onTablet: { height: 250 },
  dots: { position: 'absolute', left: 0, right: 0, bottom: 10, pointerEvents: 'none' },
})
