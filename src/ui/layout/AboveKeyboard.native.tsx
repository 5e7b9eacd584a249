import { useEffect, useRef, useState } from 'react'
import { Keyboard, type KeyboardEvent, Platform, StyleSheet, View, type ViewInstance } from 'react-native'
import type { AboveKeyboardProps } from './AboveKeyboardProps'

/** Android tells it afterwards only; an iPhone beforehand, and the page goes along. */
const moment = Platform.OS === 'ios' ? 'Will' : 'Did'

const nowhere = Number.POSITIVE_INFINITY

/**
 * Ends where the keyboard begins, wherever it lies in the window. React Native's own view for this takes what it lies in
 * for the whole window, but a banner may have pushed that down.
 */
export function AboveKeyboard({ isNeeded = true, children }: AboveKeyboardProps) {
  const room = useRef<ViewInstance>(null)
  const latest = useRef({ keyboardTop: nowhere, covered: 0 }).current
  const [covered, setCovered] = useState(0)
  const measure = (movement?: KeyboardEvent) =>
    room.current?.measureInWindow((_x, top, _width, height) => {
      const next = Math.max(0, top + height - latest.keyboardTop)
      // Without a change here it would move whatever changes next.
      if (movement && next !== latest.covered) Keyboard.scheduleLayoutAnimation(movement)
      latest.covered = next
      setCovered(next)
    })
  // biome-ignore lint/correctness/useExhaustiveDependencies: it reads only what stays
  useEffect(() => {
    if (!isNeeded) return
    const follow = (event: KeyboardEvent, top: number) => {
      latest.keyboardTop = top
      measure(event)
    }
    const listeners = [
      Keyboard.addListener(`keyboard${moment}Show`, (event) =>
        // Some iPhones that fade instead of moving don't say where.
        follow(event, event.endCoordinates.screenY || nowhere),
      ),
      Keyboard.addListener(`keyboard${moment}Hide`, (event) => follow(event, nowhere)),
    ]
    return () => {
      for (const listener of listeners) listener.remove()
    }
  }, [isNeeded])
  return (
    <View
      ref={room}
      collapsable={false}
      onLayout={() => measure()}
      style={[styles.room, { paddingBottom: covered }]}
    >
      {children}
    </View>
  )
}

const styles = StyleSheet.create({ room: { flex: 1 } })
