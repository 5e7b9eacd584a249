import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { evenLines } from '@/features/welcome/evenLines'
import { Entrance } from '@/ui/layout/Entrance'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { LocalPicture } from '@/ui/pictures/LocalPicture'
import { publicoHeadlineExtraBoldStyle } from '@/ui/text/AppTextStyles'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space, useIsTablet, useTheme } from '@/ui/theme'
import { playlistImages } from './playlistImages'

export interface PicturePanelProps {
  text: string
  image: keyof typeof playlistImages
  /** The picture comes first. */
  isTextBelow?: boolean
  /** The panel reaches up to the edge of the screen. */
  isAtTop?: boolean
  /** Above the first of both. */
  top?: number
  /** On both sides of the picture. */
  side?: number
  /** Lies over the picture, whatever its size. */
  children?: ReactNode
}

/** Width to height of the pictures. */
const shape = 540 / 600

const entrance = 1300

/** The paper's blue with rounded feet, a few words, and a picture as large as there is room for. */
export function PicturePanel(props: PicturePanelProps) {
  const { text, image, isTextBelow = false, isAtTop, top = 40, side = space.xl, children } = props
  const { isDark } = useTheme()
  const isTablet = useIsTablet()
  const insets = useSafeInsets()
  const [panel, setPanel] = useState({ width: 0, height: 0 })
  const [room, setRoom] = useState({ width: 0, height: 0 })
  const isLow = panel.height > 0 && panel.height < 420 && panel.width > panel.height * 1.3
  // Where there is no room for both even so, the words have it alone.
  const hasPicture = !isLow || panel.width >= 400
  const width = Math.min(room.width, room.height * shape)
  return (
    <View
      onLayout={({ nativeEvent }) => setPanel(nativeEvent.layout)}
      style={[
        styles.panel,
        {
          // So dark that white words can be read on it.
          backgroundColor: isDark ? '#4A4F54' : '#0B5891',
          paddingTop: (isAtTop ? insets.top : 0) + (isLow || isTextBelow ? space.xl : top),
        },
        isTextBelow && styles.reversed,
        // Beside each other, where there is no height for both.
        isLow && (isTextBelow ? styles.reversedRow : styles.row),
      ]}
    >
      <Entrance
        duration={entrance}
        rise={16}
        style={[
          styles.words,
          isLow && styles.wordsInRow,
          isTextBelow && !isLow && { minHeight: panel.height / (isTablet ? 4 : 3) },
        ]}
      >
        <AppTranslatableText
          role="heading"
          aria-level={1}
          style={[styles.text, publicoHeadlineExtraBoldStyle('#FFFFFF', 24), evenLines]}
        >
          {text}
        </AppTranslatableText>
      </Entrance>
      {hasPicture && (
        <View
          style={[styles.room, { marginHorizontal: side - space.xl }, !isTextBelow && !isLow && styles.foot]}
          onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)}
        >
          {width > 0 && (
            <Entrance duration={entrance} rise={36}>
              <View style={{ width, height: width / shape }}>
                <LocalPicture source={playlistImages[image]} fit="contain" style={styles.picture} />
                {children}
              </View>
            </Entrance>
          )}
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    alignItems: 'center',
    paddingHorizontal: space.xl,
    // So that the round corners cut nothing off a picture.
    paddingBottom: space.xl,
    gap: space.l,
    borderBottomLeftRadius: 35,
    borderBottomRightRadius: 35,
    overflow: 'hidden',
  },
  reversed: { flexDirection: 'column-reverse' },
  row: { flexDirection: 'row' },
  reversedRow: { flexDirection: 'row-reverse' },
  words: { width: '100%', maxWidth: 560, paddingHorizontal: 30, justifyContent: 'center' },
  wordsInRow: { flex: 1, width: undefined },
  text: { textAlign: 'center' },
  room: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  foot: { justifyContent: 'flex-end' },
  picture: { width: '100%', height: '100%' },
})
