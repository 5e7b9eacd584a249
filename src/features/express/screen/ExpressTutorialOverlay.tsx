import { useRef, useState } from 'react'
import { Pressable, ScrollView, StyleSheet, View, type ViewInstance } from 'react-native'
import { formatDateSpanish } from '@/core/time/spanishDates'
import { useTimely } from '@/navigation/useTimely'
import { Icon } from '@/ui/icons/Icon'
import { useFootRoom } from '@/ui/layout/FootRoom'
import { Moving } from '@/ui/loading/Moving'
import { useWheelTurns } from '@/ui/pager/useWheelTurns'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useGrowth } from '@/ui/text/useGrowth'
import { radius, space, useIsTablet, useScreen } from '@/ui/theme'
import { useIsUpright } from './useIsUpright'

const white = '#FFFFFF'

/** How far a finger goes before it means what is shown here. */
const tried = 24

/** How the bulletin is used, once. A tap anywhere takes it away for good, and so does who tries it out. */
export function ExpressTutorialOverlay({ onDismiss }: { onDismiss: () => void }) {
  const fingerFrom = useRef(0)
  /** Large letters may have no room for all: who goes on to the rest tries out nothing yet. */
  const words = useRef({ height: 0, passed: 0 })
  const cover = useRef<ViewInstance>(null)
  useWheelTurns(cover, onDismiss)
  const isUpright = useIsUpright()
  const footRoom = useFootRoom()
  const [height, setHeight] = useState(0)
  const isLow = height < 640
  const { width } = useScreen()
  /** A phone on its side has no room for one below the other. */
  const isFlat = height < 440 && width > height * 1.2
  const isTablet = useIsTablet() && !isUpright && !isFlat
  const icon = isTablet ? 91 : isFlat ? 48 : isLow ? 56 : 72
  const pagesHeight = isFlat ? (height < 320 ? 64 : 96) : isTablet ? 260 : heightOfPages(height)
  const headline = [styles.headline, isTablet || !isLow ? styles.tall : undefined]
  const gesture = [styles.gesture, isLow && styles.closeGesture, isFlat && styles.half]
  const instruction = [styles.instruction, isTablet && styles.largeInstruction]
  const growth = useGrowth()
  /** Larger letters find their own ends of lines. */
  const inLines = (text: string) => (growth > 1 ? text.replace('\n', ' ') : text)
  const today = useTimely((now) => formatDateSpanish(new Date(now), "dd 'de' MMMM 'de' yyyy"))
  return (
    <Pressable
      ref={cover}
      role="button"
      accessibilityLabel={useTranslated('Empezar a ver las noticias')}
      onPress={onDismiss}
      onTouchStart={({ nativeEvent: { touches } }) => {
        const isRead = words.current.height - words.current.passed <= height + 1
        fingerFrom.current = isRead ? (touches[0]?.pageY ?? 0) : Number.NEGATIVE_INFINITY
      }}
      // Not sooner: the finger would go on over the first page, and turn it.
      onTouchEnd={({ nativeEvent: { changedTouches } }) => {
        if (changedTouches[0] && fingerFrom.current - changedTouches[0].pageY > tried) onDismiss()
      }}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={styles.overlay}
    >
      {height > 0 && (
        <ScrollView
          onContentSizeChange={(_, all) => {
            words.current.height = all
          }}
          onScroll={({ nativeEvent }) => {
            words.current.passed = nativeEvent.contentOffset.y
          }}
          scrollEventThrottle={16}
          contentContainerStyle={[
            styles.content,
            isTablet && styles.tabletContent,
            isLow && styles.lowContent,
            footRoom > 0 && { paddingBottom: space.l + footRoom },
            // Over the news, which stands upright in the middle.
            isUpright && { width: (height * 9) / 16, alignSelf: 'center' },
          ]}
        >
          <View />
          <View style={[styles.instructions, isFlat && styles.row, { gap: isLow ? 24 : 60 }]}>
            <View style={gesture}>
              <View style={styles.swipe}>
                {!isFlat && <Icon name="swipe" size={icon} color={white} />}
                <TurningPages height={pagesHeight} />
              </View>
              <AppTranslatableText style={instruction}>
                {inLines('DESLIZA VERTICALMENTE PARA VER\nMÁS NOTICIAS.')}
              </AppTranslatableText>
            </View>
            <View style={gesture}>
              <Icon name="tap" size={icon} color={white} />
              <AppTranslatableText style={instruction}>
                {inLines('HAZ TAP SOBRE EL TÍTULO PARA\nVER EL DETALLE DE LA NOTICIA.')}
              </AppTranslatableText>
            </View>
          </View>
          <View style={styles.welcome}>
            <AppTranslatableText style={[...headline, styles.date]}>{today ?? ''}</AppTranslatableText>
            <AppTranslatableText style={headline}>
              ¡Bienvenidos a la selección de las 10 noticias más importantes del día de hoy!
            </AppTranslatableText>
          </View>
        </ScrollView>
      )}
    </Pressable>
  )
}

/** They leave room for the words: what has to be scrolled takes the first swipe for itself. */
const heightOfPages = (height: number) =>
  height < 640 ? Math.max(64, Math.min(150, height - 355)) : Math.min(height < 720 ? 180 : 220, height - 490)

/** What the finger brings about: one page after the other leaves upwards. */
function TurningPages({ height }: { height: number }) {
  return (
    <View style={[styles.phone, { height, width: height * 0.58 }]} aria-hidden>
      <Moving
        duration={1800}
        moments={[
          [0, { translateY: 0 }],
          [0.35, { translateY: 0 }],
          [0.85, { translateY: -height }],
          [1, { translateY: -height }],
        ]}
      >
        {[0, 1].map((page) => (
          <View key={page} style={[styles.miniature, { height }]}>
            <View style={styles.line} />
            <View style={[styles.line, styles.shortLine]} />
          </View>
        ))}
      </Moving>
    </View>
  )
}

const styles = StyleSheet.create({
  /** So dark that the small words can be read on any picture. */
  overlay: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 10, 20, 0.62)' },
  content: {
    flexGrow: 1,
    justifyContent: 'space-between',
    paddingHorizontal: space.xl,
    paddingTop: 24,
    paddingBottom: 40,
    gap: space.l,
  },
  tabletContent: { paddingHorizontal: '12%' },
  lowContent: { paddingTop: space.m, paddingBottom: space.xl },
  instructions: { alignItems: 'center' },
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-evenly' },
  gesture: { alignItems: 'center', gap: space.l },
  swipe: { alignItems: 'center' },
  closeGesture: { gap: 10 },
  half: { flex: 1 },
  phone: {
    overflow: 'hidden',
    borderWidth: 2,
    borderColor: white,
    borderRadius: radius.l,
  },
  miniature: { justifyContent: 'flex-end', gap: space.s, padding: space.m },
  line: { height: 4, borderRadius: 2, backgroundColor: white },
  shortLine: { width: '60%' },
  instruction: {
    ...font('IBMPlexSans', 400),
    fontSize: 11,
    lineHeight: 16,
    textAlign: 'center',
    color: white,
  },
  largeInstruction: { fontSize: 22, lineHeight: 30 },
  welcome: { gap: space.xs, paddingHorizontal: space.xs },
  headline: {
    ...font('PublicoHeadline', 800),
    fontSize: 16,
    lineHeight: 20,
    letterSpacing: 0.3,
    color: white,
  },
  tall: { fontSize: 21, lineHeight: 26 },
  date: font('PublicoHeadline', 400),
})
