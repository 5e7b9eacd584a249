import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View, type ViewInstance } from 'react-native'
import { tellsChanges } from '@/platform/screenReader/spoken'
import { guardTap } from '@/platform/secondTap/guardTap'
import { useTextScale } from '@/platform/textScale/useTextScale'
import { Button } from '@/ui/buttons/Button'
import { IconButton } from '@/ui/buttons/IconButton'
import type { Box } from '@/ui/layout/geometry'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { ModalLayer } from '@/ui/sheets/ModalLayer'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useAnnounce } from '@/ui/text/translation/useAnnounce'
import { radius, space, useTheme } from '@/ui/theme'
import type { CoachMark, CoachMarks, CoachMarkTour } from './CoachMarks'
import { isLarge, placeCard, spotlightWindow } from './coachMarkPlace'
import { Spotlight } from './Spotlight'
import { viewNamed } from './useCoachMarkTarget'

/** Where hints are shown, above every page. */
export const CoachMarkLayer = observer(function CoachMarkLayer({ coachMarks }: { coachMarks: CoachMarks }) {
  const { tour, current, step, close } = coachMarks
  const target = usePlaceOf(current, close)
  // It shows what it showed last on its way out, and until the place of the next hint is known: the screen stays dimmed.
  const last = useRef<OpenMarkProps>(undefined)
  if (tour && current && target) last.current = { coachMarks, tour, step, mark: current, target }
  return (
    <ModalLayer
      isOpen={tour !== undefined && last.current?.tour === tour}
      onClose={close}
      label={last.current?.mark.title ?? ''}
      placement="free"
    >
      {last.current && <OpenMark {...last.current} />}
    </ModalLayer>
  )
})

const lookAgain = 250
/** A bar that is made anew, as when the phone is turned, is gone for a moment. */
const looksInVain = 4

/** What a hint points at moves when the screen is turned, and with everything that loads above it. */
function usePlaceOf(mark: CoachMark | undefined, onGone: () => void): Box | undefined {
  const [place, setPlace] = useState<{ of: string; box: Box }>()
  useEffect(() => {
    if (!mark) return
    let inVain = 0
    const miss = () => {
      if (++inVain === looksInVain) onGone()
    }
    const look = () => {
      const view = viewNamed(mark.target)
      if (!view) return miss()
      view.measureInWindow((x, y, width, height) => {
        if (width <= 0 || height <= 0) return miss()
        inVain = 0
        const box = { x, y, width, height }
        setPlace((known) =>
          known?.of === mark.id && isSameBox(known.box, box) ? known : { of: mark.id, box },
        )
      })
    }
    look()
    const timer = setInterval(look, lookAgain)
    return () => clearInterval(timer)
  }, [mark, onGone])
  return place?.of === mark?.id ? place?.box : undefined
}

const isSameBox = (one: Box, other: Box) =>
  one.x === other.x && one.y === other.y && one.width === other.width && one.height === other.height

/** A phone held sideways, or the window beside another app. */
const lowWindow = 480

interface OpenMarkProps {
  coachMarks: CoachMarks
  tour: CoachMarkTour
  step: number
  mark: CoachMark
  target: Box
}

const OpenMark = observer(function OpenMark({ coachMarks, tour, step, mark, target }: OpenMarkProps) {
  const { next, back, close } = coachMarks
  const { roles } = useTheme()
  const { top, bottom } = useSafeInsets()
  const { width, height } = useWindowDimensions()
  const textScale = useTextScale()
  // Its place depends on its height, which shows only once it is laid out.
  const [textHeight, setTextHeight] = useState<number>()
  const [actionHeight, setActionHeight] = useState<number>()
  const announce = useAnnounce()
  useEffect(() => announce(mark.title, mark.description), [mark, announce])

  // Who taps twice goes on by one hint, whichever button of the moved card lies there now.
  const turn = (page: () => void) => () => {
    page()
    guardTap(true)
  }
  // The first hint has no way back: whoever uses keys is at the way on again.
  const onward = useRef<ViewInstance>(null)
  const turnBack = turn(() => {
    back()
    onward.current?.focus()
  })

  const large = isLarge({ width, height })
  // Where the window is low, the card lies: else it would not fit beside what it explains.
  const isLow = height < lowWindow
  const padding = large ? 24 : isLow ? 14 : 18
  const usualWidth = large ? 320 : isLow ? 400 : 260
  const cardWidth = Math.min(usualWidth * Math.min(textScale, 1.5), width - 2 * space.l)
  const crossSize = large ? 24 : 20
  // There is more to touch than to see: the cross itself ends where the texts do.
  const corner = padding - (44 - crossSize) / 2
  const total = tour.marks.length
  const isLast = step === total
  const { maxHeight, ...place } = placeCard(
    target,
    { width: cardWidth, height: (textHeight ?? 0) + (actionHeight ?? 0) },
    { width, height, top, bottom },
    mark.isAbove,
  )
  return (
    <>
      <Spotlight {...spotlightWindow(target, { width, height })} />
      <View
        style={[
          styles.card,
          place,
          { width: cardWidth, maxHeight, backgroundColor: roles.raised },
          (textHeight === undefined || actionHeight === undefined) && styles.unseen,
        ]}
      >
        <ScrollView
          style={styles.scroll}
          onContentSizeChange={(_, size) => setTextHeight(size)}
          contentContainerStyle={{ padding, paddingBottom: 0 }}
        >
          <AppText
            variant="caption"
            style={[styles.step, { color: roles.textSecondary }, large && styles.largeStep]}
          >
            {`${step}/${total}`}
          </AppText>
          <View
            {...tellsChanges}
            style={[styles.texts, { marginTop: large ? space.l : isLow ? space.s : space.m }]}
          >
            <AppTranslatableText
              variant="label"
              role="heading"
              style={[styles.title, { fontSize: large ? 18 : 16, lineHeight: large ? 24 : 22 }]}
            >
              {mark.title}
            </AppTranslatableText>
            <AppTranslatableText
              variant="summary"
              style={{ fontSize: large ? 15 : 13, lineHeight: large ? 21 : 19 }}
            >
              {mark.description}
            </AppTranslatableText>
          </View>
        </ScrollView>
        {/* The way on stands last and is met first, by whoever uses keys. */}
        <View
          onLayout={({ nativeEvent }) => setActionHeight(nativeEvent.layout.height)}
          style={[styles.actions, { padding, paddingTop: large ? 20 : isLow ? 10 : 16 }]}
        >
          <Button
            ref={onward}
            label={isLast ? 'Entendido' : 'Siguiente'}
            kind={isLast || !tour.canGoBack ? 'filled' : 'outlined'}
            shape="pill"
            onPress={turn(next)}
            style={styles.onward}
          />
          {tour.canGoBack && step > 1 && <Button label="Regresar" kind="link" onPress={turnBack} />}
        </View>
        <IconButton
          icon="close"
          label="Cerrar"
          size={crossSize}
          onPress={close}
          style={[styles.close, { top: corner, right: corner }]}
        />
      </View>
    </>
  )
})

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    borderRadius: radius.m,
    boxShadow: '0 5px 10px rgba(0, 0, 0, 0.1)',
  },
  scroll: { flexGrow: 0, flexShrink: 1 },
  unseen: { opacity: 0 },
  close: { position: 'absolute' },
  // As high as the cross beside it.
  step: { lineHeight: 20 },
  largeStep: { fontSize: 14, lineHeight: 24 },
  texts: { gap: space.s },
  title: font('IBMPlexSans', 600),
  /** Large letters put one below the other. */
  actions: {
    flexDirection: 'row-reverse',
    flexWrap: 'wrap-reverse',
    justifyContent: 'flex-end',
    alignItems: 'center',
    columnGap: space.l,
    rowGap: space.s,
  },
  onward: { flexGrow: 1, maxWidth: '100%' },
})
