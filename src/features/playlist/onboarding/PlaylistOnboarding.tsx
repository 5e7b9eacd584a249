import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { locationOf } from '@/navigation/location'
import { useRouter } from '@/navigation/RouterScope'
import { usePageTitle } from '@/navigation/usePageTitle'
import { guardTap } from '@/platform/secondTap/guardTap'
import { Button } from '@/ui/buttons/Button'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { TouchPlace } from '@/ui/layout/touchPlaces'
import { PageDots } from '@/ui/pager/PageDots'
import { Pager } from '@/ui/pager/Pager'
import { space, useScreen, useTheme } from '@/ui/theme'
import { usePlaylist } from '../PlaylistScope'
import { AddedSign } from './AddedSign'
import { onboardingShown } from './onboardingShown'
import { PicturePanel, type PicturePanelProps } from './PicturePanel'

const pages: readonly PicturePanelProps[] = [
  { text: 'Escucha artículos sin necesidad de mirar tu celular', image: 'handsFree' },
  { text: 'Agrega tus audios a la lista de reproducción', image: 'adding', isTextBelow: true },
  {
    text: 'Reproduce tu lista mientras te mueves, trabajas o descansas.',
    image: 'anywhere',
    top: 30,
    side: 35,
  },
]

/** What the playlist is for, once, before it is seen for the first time. */
export function PlaylistOnboarding() {
  const { preferences } = usePlaylist()
  const router = useRouter()
  const insets = useSafeInsets()
  const { roles } = useTheme()
  const { isTablet, height } = useScreen()
  const [current, setCurrent] = useState(0)
  const isLow = height < 560
  usePageTitle('Lista de reproducción')

  const goOn = () => {
    if (current + 1 < pages.length) {
      setCurrent(current + 1)
      // Who taps twice would miss the last page, which never comes again.
      return guardTap(true)
    }
    // Known at once. A phone may take its time to write it, and its reader would tap again, or have left by then.
    void preferences.setBool(onboardingShown, true)
    router.replace(locationOf('playlist'))
  }
  return (
    <View style={[styles.screen, { backgroundColor: roles.background }]}>
      <Pager
        count={pages.length}
        index={current}
        onIndexChange={setCurrent}
        renderPage={(index) => {
          const page = pages[index]!
          return (
            <PicturePanel {...page} isAtTop>
              {page.image === 'adding' && <AddedSign />}
            </PicturePanel>
          )
        }}
        label="Tutorial de playlist"
        hint="Deslice horizontalmente para ver más contenido"
      />
      <TouchPlace
        style={[
          styles.controls,
          { paddingBottom: insets.bottom + (isLow ? space.m : 30), gap: isLow ? space.m : space.xl },
        ]}
      >
        <PageDots
          count={pages.length}
          current={current}
          activeColor={roles.accent}
          // The page's own stands out, by night too; a paler grey for the others would hardly be seen.
          inactiveColor={roles.fieldOutline}
        />
        <Button
          label="Siguiente"
          onPress={goOn}
          style={isTablet ? [styles.wide, !isLow && styles.tall] : styles.full}
        />
      </TouchPlace>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  controls: { alignItems: 'center', paddingTop: 15, paddingHorizontal: space.xl },
  full: { alignSelf: 'stretch' },
  wide: { width: 400 },
  tall: { minHeight: 66 },
})
