import { type ReactNode, type RefObject, useRef } from 'react'
import { StyleSheet, View, type ViewInstance } from 'react-native'
import { useVisibleRoom } from '@/ui/sheets/useVisibleRoom'

/** A page with a field at its foot, which stays in view while the reader writes. Browsers lay the keyboard over the page. */
export function WritingRoom({ children }: { children: ReactNode }) {
  const room = useRef<ViewInstance>(null)
  useVisibleRoom(room as unknown as RefObject<HTMLElement | null>, true)
  return (
    <View style={styles.place}>
      <View ref={room} style={StyleSheet.absoluteFill}>
        {children}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({ place: { flex: 1 } })
