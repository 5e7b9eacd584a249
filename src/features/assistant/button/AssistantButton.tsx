import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import { useIsTyping } from '@/platform/keyboard/useIsTyping'
import type { Insets } from '@/ui/layout/geometry'
import { TouchPlace } from '@/ui/layout/touchPlaces'
import { useDragging } from '@/ui/layout/useDragging'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { radius, useScreen, useTheme } from '@/ui/theme'
import { AssistantIcon } from './AssistantIcon'
import { resolveChatbotIconUrl } from './chatbotIcon'
import { buttonSize, clampX, clampY, loadFabPosition, placeOfButton, saveFabPosition } from './fabPosition'
import { keepsPointer } from './keepsPointer'

interface AssistantButtonProps {
  config: Pick<RemoteConfigService, 'getString'>
  preferences: Pick<SharedPreferencesService, 'getText' | 'setText'>
  /** What the phone's edges and the bars of the page take from it. */
  room: Insets
  onOpen: () => void
}

/** Words and signs of a page keep 20 points from its edge: the resting button covers neither. */
const tabWidth = 18
/** Fingers may be a little off. */
const reach = 24
/** From here on the widest pages have room for all of it beside them. A tablet on its side is not so wide. */
const wide = 1228

/** Opens the assistant from every page. Readers move it to where it is in nobody's way. */
export const AssistantButton = observer(function AssistantButton(props: AssistantButtonProps) {
  const { config, preferences, room, onOpen } = props
  const { width, height } = useScreen()
  const { roles, isDark } = useTheme()
  const isTyping = useIsTyping()
  const [kept, setKept] = useState(() => loadFabPosition(preferences))
  /** A mouse gets all of it: more to aim at, and enough to take hold of. */
  const [isHovered, setIsHovered] = useState(false)
  const url = resolveChatbotIconUrl(config)
  const resting = placeOfButton(kept, { width, height }, room)
  const { moved, movements, isStill } = useDragging(resting, (place) => {
    const position = {
      isRightSide: place.x + buttonSize / 2 > width / 2,
      dy: clampY(place.y, height, room),
    }
    setKept(position)
    saveFabPosition(preferences, position)
  })
  const isMoving = moved !== undefined
  const x = clampX((moved ?? resting).x, width, room)
  const y = clampY((moved ?? resting).y, height, room)

  const isRight = resting.x > width / 2
  const isAside = !isMoving && width < wide
  const isResting = isAside && !isHovered
  const label = useTranslated('Pregúntale a Kovarelo')
  if (isTyping) return null
  const restingPlace = isRight ? { right: room.right, top: y } : { left: room.left, top: y }
  return (
    <View style={styles.layer}>
      <TouchPlace
        {...movements}
        {...keepsPointer}
        style={[styles.place, isAside ? restingPlace : { left: x, top: y }]}
      >
        <Pressable
          onHoverIn={() => setIsHovered(true)}
          onHoverOut={() => setIsHovered(false)}
          role="button"
          aria-label={label}
          onPress={() => isStill() && onOpen()}
          style={({ pressed }) => [
            isResting ? styles.reach : styles.whole,
            isRight && styles.atRight,
            pressed && styles.pressed,
          ]}
        >
          <View
            style={[
              styles.button,
              isResting ? [styles.tab, isRight ? styles.tabAtRight : styles.tabAtLeft] : styles.whole,
              (url === '' || isResting) && styles.robot,
              url === '' && !isResting && isDark && styles.onDark,
              isResting && isDark && { backgroundColor: roles.raised },
              isMoving && styles.moving,
            ]}
          >
            <AssistantIcon
              url={url}
              size={isResting ? tabWidth - 4 : url === '' ? 42 : buttonSize}
              color={url === '' && !(isResting && isDark) ? '#0B5891' : roles.accent}
              fallback={
                isResting ? undefined : (
                  <View style={[styles.button, styles.whole, styles.robot, isDark && styles.onDark]}>
                    <AssistantIcon url="" size={42} color="#0B5891" />
                  </View>
                )
              }
            />
          </View>
        </Pressable>
      </TouchPlace>
    </View>
  )
})

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'box-none' },
  place: {
    position: 'absolute',
    // Otherwise browsers scroll the page below the finger.
    ...({ touchAction: 'none', userSelect: 'none' } as object),
  },
  reach: { width: reach, height: buttonSize },
  atRight: { alignItems: 'flex-end' },
  button: {
    height: buttonSize,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    // Browsers let it grow. On phones it is large at once, for the finger that has taken it.
    ...({ transitionProperty: 'width, background-color, box-shadow', transitionDuration: '200ms' } as object),
  },
  whole: { width: buttonSize, height: buttonSize, borderRadius: radius.pill },
  tab: { width: tabWidth },
  tabAtRight: { borderTopLeftRadius: radius.m, borderBottomLeftRadius: radius.m },
  tabAtLeft: { borderTopRightRadius: radius.m, borderBottomRightRadius: radius.m },
  robot: { backgroundColor: '#E6F4FF' },
  onDark: { borderWidth: 1, borderColor: 'rgba(255, 255, 255, 0.3)' },
  moving: { boxShadow: '0 4px 8px rgba(0, 0, 0, 0.2)' },
  pressed: { opacity: 0.7 },
})
