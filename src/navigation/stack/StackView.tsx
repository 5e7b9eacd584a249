import { type ReactNode, useLayoutEffect, useMemo, useRef, useState } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { engine } from '@/platform/engine/engine'
import { guardTap } from '@/platform/secondTap/guardTap'
import type { Entry } from '../Router'
import { PageScope } from '../RouterScope'
import { PageTitleContext } from '../usePageTitle'
import type { StackViewProps } from './StackViewProps'
import { useKeptFocus } from './useKeptFocus'

/** The pages of the stack, one over the other. Those below stay as they were left, at no cost to the browser. */
export function StackView({ entries, isOnTop = true, isFrame, render }: StackViewProps) {
  const atStart = useRef(new Set(entries.map(({ key }) => key))).current
  return (
    <View style={styles.fill}>
      {entries.map((entry, index) => {
        const isTop = index === entries.length - 1
        const isActive = isTop && isOnTop
        return (
          <Layer
            key={entry.key}
            entry={entry}
            isTop={isTop}
            isActive={isActive}
            isPage={!isFrame?.(entry)}
            enters={!atStart.has(entry.key)}
          >
            {render(entry, isActive)}
          </Layer>
        )
      })}
    </View>
  )
}

interface LayerProps {
  entry: Entry
  isTop: boolean
  isActive: boolean
  isPage: boolean
  enters: boolean
  children: ReactNode
}

function Layer({ entry, isTop, isActive, isPage, enters, children }: LayerProps) {
  const { transition, duration } = entry.route
  const entrance = useMemo(
    () =>
      enters &&
      transition !== 'instant' &&
      entranceOf(transition === 'animated' ? duration : defaultDuration),
    [enters, transition, duration],
  )
  const room = useKeptFocus(isActive, !enters)
  useLayoutEffect(() => {
    if (isTop) guardTap()
  }, [isTop])
  const [title, setTitle] = useState<string>()
  useLayoutEffect(() => {
    if (isActive && isPage) document.title = title ? `${title} | Kovarelo` : 'Kovarelo'
  }, [isActive, isPage, title])
  return (
    <View
      ref={room}
      tabIndex={-1}
      role={isPage ? 'main' : undefined}
      aria-label={title}
      style={[StyleSheet.absoluteFill, styles.layer, entrance, !isTop && styles.covered]}
      aria-hidden={!isTop}
    >
      <PageTitleContext.Provider value={setTitle}>
        <PageScope entry={entry} isActive={isActive}>
          {children}
        </PageScope>
      </PageTitleContext.Provider>
    </View>
  )
}

const defaultDuration = 180

// Styles that only browsers know.
const browserStyle = (style: Record<string, unknown>) => style as ViewStyle

/** Whoever goes back is there at once: browsers move the page by themselves when a finger does it. */
const entranceOf = (duration: number) =>
  browserStyle({
    animationKeyframes: [
      { '0%': { opacity: 0, transform: 'translateY(12px)' }, '100%': { opacity: 1, transform: 'none' } },
    ],
    animationDuration: `${duration}ms`,
    animationTimingFunction: 'cubic-bezier(0.2, 0, 0, 1)',
  })

const styles = StyleSheet.create({
  // What is hidden can still be scrolled, by the focus or by a search in the page, and nobody could scroll it back.
  fill: browserStyle({ flex: 1, overflow: 'clip' }),
  layer: browserStyle({ outlineStyle: 'none' }),
  // Firefox would forget how high the rows of a list are, and its reader would come back to others.
  covered: browserStyle({
    visibility: 'hidden',
    contentVisibility: engine.canDrawRowsAhead() ? 'hidden' : undefined,
  }),
})
