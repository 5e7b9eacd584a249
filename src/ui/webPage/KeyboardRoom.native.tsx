import { type ReactNode, useEffect, useRef, useState } from 'react'
import { Keyboard, Platform, StyleSheet, View, type ViewInstance } from 'react-native'

/** From Android 10 on web views are renewed with the phone's browser, and leave room for the keyboard themselves. */
const android10 = 29

/** Around a whole web page: on old phones the keyboard would cover the fields in its lower half. */
export function KeyboardRoom({ children }: { children: ReactNode }) {
  const room = useRef<ViewInstance>(null)
  const [covered, setCovered] = useState(0)
  useEffect(() => {
    if (Platform.OS !== 'android' || Platform.Version >= android10) return
    const opened = Keyboard.addListener('keyboardDidShow', ({ endCoordinates: { screenY } }) =>
      room.current?.measureInWindow((_x, top, _width, height) =>
        setCovered(Math.max(0, top + height - screenY)),
      ),
    )
    const closed = Keyboard.addListener('keyboardDidHide', () => setCovered(0))
    return () => {
      opened.remove()
      closed.remove()
    }
  }, [])
  return (
    <View ref={room} collapsable={false} style={[styles.room, { paddingBottom: covered }]}>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({ room: { flex: 1 } })
