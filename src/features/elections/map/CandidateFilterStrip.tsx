import { observer } from 'mobx-react-lite'
import { useRef, useState } from 'react'
import {
  type LayoutChangeEvent,
  type LayoutRectangle,
  Pressable,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  View,
} from 'react-native'
import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import { keepAsWritten } from '@/platform/pageElement/keepAsWritten'
import { chosen } from '@/platform/screenReader/spoken'
import { guardTap } from '@/platform/secondTap/guardTap'
import { IconButton } from '@/ui/buttons/IconButton'
import { Entrance } from '@/ui/layout/Entrance'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useGrowth } from '@/ui/text/useGrowth'
import { radius, space, useTheme } from '@/ui/theme'
import { CandidatePicture } from '../candidates/CandidatePicture'
import { builtInRoster } from '../data/builtInRoster'
import type { ElectionMap } from './ElectionMap'
import { shortName } from './leaders'

interface CandidateFilterStripProps {
  map: ElectionMap
  /** Names stand beside the portraits, where the map is low. */
  isLow: boolean
}

/** Whoever is chosen here keeps their colour on the map; all others lose theirs. */
export const CandidateFilterStrip = observer(function CandidateFilterStrip(props: CandidateFilterStripProps) {
  const { map, isLow } = props
  const { roles } = useTheme()
  const growth = useGrowth()
  const { list, measures, isAtStart, isAtEnd, turn, keepInSight } = useTurns()
  // In the order of the ballot: nobody moves when the first results come, nor when others lead.
  const candidates = [...(map.results ?? builtInRoster()).candidates].sort(
    (one, other) => one.number - other.number,
  )
  const step = (icon: 'chevronLeft' | 'chevronRight', label: string, direction: 1 | -1) => (
    <View
      style={[styles.step, direction > 0 ? styles.atEnd : styles.atStart, { backgroundColor: roles.raised }]}
    >
      <IconButton
        icon={icon}
        label={label}
        color={roles.accent}
        onPress={() => turn(direction)}
        style={styles.narrow}
      />
    </View>
  )
  return (
    <Entrance
      duration={200}
      rise={12}
      // Candidates pass below its arrows: the map can't show through.
      style={[styles.card, !isLow && styles.high, { backgroundColor: roles.raised }]}
    >
      {!isLow && (
        <AppTranslatableText variant="label" role="heading" style={styles.title}>
          Filtro por candidato:
        </AppTranslatableText>
      )}
      <View>
        <ScrollView
          ref={list}
          horizontal
          showsHorizontalScrollIndicator={false}
          {...measures}
          style={styles.strip}
          contentContainerStyle={[styles.list, isLow && styles.lowList]}
        >
          {candidates.map((candidate) => {
            const isSelected = candidate.number === map.filter?.number
            return (
              <Pressable
                key={candidate.number}
                role="button"
                accessibilityLabel={candidate.name}
                {...chosen(isSelected)}
                disabled={!map.results}
                onPress={() => {
                  map.filterBy(candidate)
                  guardTap(true)
                }}
                onLayout={isSelected ? keepInSight : undefined}
                style={({ pressed }) => [
                  styles.candidate,
                  isLow ? styles.beside : { width: 82 * growth },
                  pressed && styles.pressed,
                  !map.results && styles.waiting,
                ]}
              >
                <View style={[styles.ring, { borderColor: isSelected ? roles.accent : 'transparent' }]}>
                  <CandidatePicture
                    imageUrl={candidate.imageUrl}
                    style={[styles.portrait, isLow && styles.small]}
                  />
                </View>
                <AppText
                  ref={keepAsWritten}
                  variant="caption"
                  tone={isSelected ? 'accent' : 'textSecondary'}
                  numberOfLines={1}
                  style={[styles.name, isSelected && font('IBMPlexSans', 700)]}
                >
                  {shortName(candidate.name)}
                </AppText>
              </Pressable>
            )
          })}
        </ScrollView>
        {!isAtStart && step('chevronLeft', 'Candidatos anteriores', -1)}
        {!isAtEnd && step('chevronRight', 'Siguientes candidatos', 1)}
      </View>
    </Entrance>
  )
})

/**
 * Whoever has a mouse can't push the list: it goes on by about as many candidates as are seen. Whoever comes back to it
 * finds theirs in the middle.
 */
function useTurns() {
  const list = useRef<ScrollViewInstance>(null)
  const room = useRef(0)
  const chosenPlace = useRef<LayoutRectangle>(undefined)
  const scrollTo = (x: number) => list.current?.scrollTo({ x: Math.max(0, x), animated: !prefersCalm() })
  const showChosen = () => {
    const { x, width: own } = chosenPlace.current ?? {}
    if (x !== undefined && own && room.current > 0) scrollTo(x - (room.current - own) / 2)
  }
  const [place, setPlace] = useState({ offset: 0, width: 0, length: 0 })
  const { offset, width, length } = place
  const follow = ({ nativeEvent }: { nativeEvent: { contentOffset: { x: number } } }) =>
    setPlace((before) => ({ ...before, offset: nativeEvent.contentOffset.x }))
  return {
    list,
    measures: {
      scrollEventThrottle: 100,
      onScroll: follow,
      // Told now and then only, phones don't say where it has come to rest.
      onScrollEndDrag: follow,
      onMomentumScrollEnd: follow,
      onLayout({ nativeEvent }: LayoutChangeEvent) {
        room.current = nativeEvent.layout.width
        setPlace((before) => ({ ...before, width: nativeEvent.layout.width }))
        showChosen()
      },
      onContentSizeChange: (size: number) => setPlace((before) => ({ ...before, length: size })),
    },
    keepInSight({ nativeEvent }: LayoutChangeEvent) {
      chosenPlace.current = nativeEvent.layout
      showChosen()
    },
    isAtStart: offset <= steady,
    isAtEnd: offset + width >= length - steady,
    turn: (direction: 1 | -1) => scrollTo(offset + direction * (width - 2 * stepWidth)),
  }
}

const steady = 4
const stepWidth = 32

const styles = StyleSheet.create({
  card: {
    // Tablets have room for nearly all candidates at once.
    maxWidth: '100%',
    paddingVertical: space.s,
    borderRadius: 26,
    overflow: 'hidden',
    boxShadow: '0 3px 14px rgba(0, 0, 0, 0.22)',
  },
  high: { minHeight: 150, justifyContent: 'center' },
  title: { ...font('IBMPlexSans', 700), fontSize: 13, paddingHorizontal: space.l },
  // As high as its candidates: it would take all the height that the map's foot has.
  strip: { flexGrow: 0 },
  list: { paddingLeft: space.l, paddingRight: space.m, paddingTop: 5, gap: space.s },
  lowList: { paddingTop: 0, gap: space.m },
  candidate: { alignItems: 'center', gap: 3 },
  beside: { flexDirection: 'row', gap: space.xs },
  pressed: { opacity: 0.6 },
  /** There is nothing yet to colour the map by. */
  waiting: { opacity: 0.5 },
  name: { fontSize: 11.5 },
  ring: { borderWidth: 2, borderRadius: radius.pill },
  portrait: { width: 64, height: 64, borderRadius: radius.pill },
  small: { width: 32, height: 32 },
  step: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  atStart: { left: 0 },
  atEnd: { right: 0 },
  narrow: { width: stepWidth },
})
