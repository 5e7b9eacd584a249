import { type ReactNode, useState } from 'react'
import { Platform, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ScreenStack, ScreenStackItem } from 'react-native-screens'
import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import { forgetTap, useTapGuard } from '@/platform/secondTap/guardTap.native'
import { useIsUnderDark } from '@/platform/systemBars/useDarkHead.native'
import type { Entry } from '../Router'
import { PageScope, useRouter } from '../RouterScope'
import type { StackViewProps } from './StackViewProps'
import { OwnWayContext, useOwnWay } from './useBackButton.native'

const animations = { default: 'default', animated: 'fade', instant: 'none' } as const

/** Who wants little movement sees pages fade in, not slide. */
const animationOf = ({ route: { transition } }: Entry) =>
  animations[transition === 'default' && prefersCalm() ? 'animated' : transition]

/** The pages of the stack as the phone's own screens, with its gestures. */
export function StackView({ entries, fixed = 1, isOnTop = true, ground, render, onClosed }: StackViewProps) {
  const top = entries.length - 1
  return (
    <ScreenStack style={styles.fill}>
      {entries.map((entry, index) => {
        const isActive = index === top && isOnTop
        const place = { entry, depth: top - index, canBeSwiped: index >= fixed, ground, onClosed }
        return (
          <Screen key={entry.key} {...place}>
            <PageScope entry={entry} isActive={isActive}>
              {render(entry, isActive)}
            </PageScope>
          </Screen>
        )
      })}
    </ScreenStack>
  )
}

interface ScreenProps extends Pick<StackViewProps, 'ground' | 'onClosed'> {
  entry: Entry
  /** How many pages lie over it. */
  depth: number
  canBeSwiped: boolean
  children: ReactNode
}

function Screen({ entry, depth, canBeSwiped, ground, onClosed, children }: ScreenProps) {
  const isReturning = useRouter().lastMove?.kind === 'back'
  const [ownWay, setOwnWay] = useState<() => boolean>()
  const isUnderDark = useIsUnderDark()
  // A swipe at the screen around this whole stack would take the page along.
  useOwnWay(ownWay)
  const guard = useTapGuard(depth === 0)
  const ownGround = entry.route.isBlack ? '#000000' : ground
  // Else a strip of the app's own lies there, in the colours of the theme.
  const isBehindClock = useSafeAreaInsets().top > 0
  const hasDarkHead = isDark(isBehindClock ? ownGround : ground) || (isBehindClock && entry.route.hasDarkHead)
  return (
    <ScreenStackItem
      screenId={entry.key}
      // For covered pages too: it may never decrease, and the order alone says who is on top.
      activityState={2}
      // Pages below are never frozen: two of them that change shortly after each other would make React draw for ever.
      accessibilityElementsHidden={depth > 0}
      importantForAccessibility={depth > 0 ? 'no-hide-descendants' : 'auto'}
      headerConfig={{ hidden: true }}
      stackAnimation={animationOf(entry)}
      // For iPhones: Android has a time of its own.
      transitionDuration={entry.route.duration}
      replaceAnimation={isReturning ? 'pop' : 'push'}
      gestureEnabled={Platform.OS === 'ios' && canBeSwiped}
      // From iOS 26 on any drag to the right would be the way back, also that of a slider.
      fullScreenSwipeEnabled={false}
      // iOS asks the page on top for the colour of clock and battery.
      statusBarStyle={Platform.OS === 'ios' ? (isUnderDark || hasDarkHead ? 'light' : 'dark') : undefined}
      preventNativeDismiss={ownWay !== undefined}
      onNativeDismissCancelled={ownWay}
      // Also comes, late, for a page that the router itself has closed.
      onDismissed={() => {
        forgetTap()
        onClosed(entry)
      }}
      style={StyleSheet.absoluteFill}
      contentStyle={{ backgroundColor: ownGround }}
    >
      <View style={styles.fill} {...guard}>
        <OwnWayContext value={setOwnWay}>{children}</OwnWayContext>
      </View>
    </ScreenStackItem>
  )
}

/** Of "#RRGGBB", for grounds, which are all nearly grey. */
const isDark = (colour: string) => Number.parseInt(colour.slice(1, 3), 16) < 128

const styles = StyleSheet.create({ fill: { flex: 1 } })
