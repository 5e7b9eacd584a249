import { StyleSheet } from 'react-native'
import { ScreenStack, ScreenStackItem } from 'react-native-screens'
import { PageScope } from './RouterScope'
import type { StackViewProps } from './StackViewProps'

const animations = { default: 'default', animated: 'fade', instant: 'none' } as const

/** The pages of the stack as the phone's own screens, with its gestures. */
export function StackView({ entries, fixed = 1, isOnTop = true, render, onBack }: StackViewProps) {
  return (
    <ScreenStack style={styles.fill}>
      {entries.map((entry, index) => {
        const isTop = index === entries.length - 1
        const isActive = isTop && isOnTop
        return (
          <ScreenStackItem
            key={entry.key}
            screenId={entry.key}
            style={StyleSheet.absoluteFill}
            activityState={isTop ? 2 : 0}
            headerConfig={{ hidden: true }}
            stackAnimation={animations[entry.route.transition]}
            transitionDuration={entry.route.duration}
            gestureEnabled={index >= fixed}
            onDismissed={onBack}
          >
            <PageScope entry={entry} isActive={isActive}>
              {render(entry, isActive)}
            </PageScope>
          </ScreenStackItem>
        )
      })}
    </ScreenStack>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
