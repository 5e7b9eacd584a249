import { observer } from 'mobx-react-lite'
import { useEffect, useMemo, useRef, useState } from 'react'
import { PanResponder, Pressable, StyleSheet, View } from 'react-native'
import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import { seconds } from '@/core/time/durations'
import { useIsTyping } from '@/platform/keyboard/useIsTyping'
import { Transition } from '@/ui/layout/Transition'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { radius, useScreen, useTheme } from '@/ui/theme'
import { AssistantIcon } from './AssistantIcon'
import { resolveChatbotIconUrl } from './chatbotIcon'
import {
  buttonSize,
  clampX,
  clampY,
  loadFabPosition,
  placeOfButton,
  type Room,
  saveFabPosition,
} from './fabPosition'

interface AssistantButtonProps {
  config: Pick<RemoteConfigService, 'getString'>
  preferences: Pick<SharedPreferencesService, 'getText' | 'setText'>
  room: Room
  onOpen: () => void
}

/** A finger that shakes still taps. */
const slack = 6
/** Browsers count the end of a movement as a click. */
const afterwards = 100

const restsAfter = 3 * seconds
/** Then little more than the page's own margin lies under it. */
const aside = 40 / buttonSize
/** From here on pages have room beside them. */
const wide = 900

/** Opens the assistant from every page. Readers move it to where it is in nobody's way. */
export const AssistantButton = observer(function AssistantButton(props: AssistantButtonProps) {
  const { config, preferences, room, onOpen } = props
  const { width, height } = useScreen()
  const { roles, isDark } = useTheme()
  const isTyping = useIsTyping()
  const [kept, setKept] = useState(() => loadFabPosition(preferences))
  const [moved, setMoved] = useState<{ x: number; y: number }>()
  const movedAt = useRef(0)
  const url = resolveChatbotIconUrl(config)
  // It comes to its resting place: a page that has just opened is there to be read and touched.
  const [isAwake, setIsAwake] = useState(false)
  const isMoving = moved !== undefined
  useEffect(() => {
    if (!isAwake || isMoving) return
    const timer = setTimeout(() => setIsAwake(false), restsAfter)
    return () => clearTimeout(timer)
  }, [isAwake, isMoving])
  const resting = placeOfButton(kept, { width, height }, room)
  const { x, y } = moved ?? resting

  const now = useRef({ resting, width, height, room })
  now.current = { resting, width, height, room }
  const movements = useMemo(() => {
    const placeAt = ({ dx, dy }: { dx: number; dy: number }) => {
      const { resting, width, height, room } = now.current
      return { x: clampX(resting.x + dx, width, room), y: clampY(resting.y + dy, height, room) }
    }
    const release = (movement: { dx: number; dy: number }) => {
      const place = placeAt(movement)
      const position = { isRightSide: place.x + buttonSize / 2 > now.current.width / 2, dy: place.y }
      movedAt.current = Date.now()
      setMoved(undefined)
      setIsAwake(true)
      setKept(position)
      saveFabPosition(preferences, position)
    }
    return PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => Math.hypot(dx, dy) > slack,
      onPanResponderMove: (_, movement) => setMoved(placeAt(movement)),
      onPanResponderRelease: (_, movement) => release(movement),
      onPanResponderTerminate: (_, movement) => release(movement),
    }).panHandlers
  }, [preferences])

  const isRight = resting.x > width / 2
  // Where a bar of the app or of the phone stands at this side, it stays beside that.
  const canRest = width < wide && (isRight ? room.right : room.left) === 0
  const shiftX = isAwake || isMoving || !canRest ? 0 : isRight ? aside : -aside
  const label = useTranslated('Pregúntale a Kovarelo')
  if (isTyping) return null
  return (
    <View style={styles.layer}>
      <View {...movements} style={[styles.place, { left: x, top: y }]}>
        <Transition to={{ shiftX }} duration={250}>
          <Pressable
            onFocus={() => setIsAwake(true)}
            onHoverIn={() => setIsAwake(true)}
            role="button"
            aria-label={label}
            onPress={() => {
              if (!isMoving && Date.now() - movedAt.current > afterwards) onOpen()
            }}
            style={({ pressed }) => [
              styles.button,
              url === '' && styles.robot,
              url === '' && isDark && styles.onDark,
              isMoving && styles.moving,
              pressed && styles.pressed,
            ]}
          >
            <AssistantIcon
              url={url}
              size={url === '' ? 32 : buttonSize}
              color={url === '' ? '#0B5891' : roles.accent}
            />
          </Pressable>
        </Transition>
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'box-none' },
  place: {
    position: 'absolute',
    width: buttonSize,
    height: buttonSize,
    // Otherwise browsers scroll the page below the finger.
    ...({ touchAction: 'none', userSelect: 'none' } as object),
  },
  button: {
    width: buttonSize,
    height: buttonSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    overflow: 'hidden',
  },
  robot: { backgroundColor: '#E6F4FF', boxShadow: '0 1px 3px rgba(0, 20, 35, 0.2)' },
  onDark: { borderWidth: 1, borderColor: 'rgba(255, 255, 255, 0.3)' },
  moving: { boxShadow: '0 4px 8px rgba(0, 0, 0, 0.2)' },
  pressed: { opacity: 0.7 },
})
