import { StyleSheet, View } from 'react-native'
import { Entrance } from '@/ui/layout/Entrance'
import { radius, space, useTheme } from '@/ui/theme'
import { Column } from '../blocks/Column'

const paragraph = ['100%', '96%', '100%', '92%', '60%'] as const

/** Where the text will stand. */
export function TextSkeleton({ hasHeadline = false }: { hasHeadline?: boolean }) {
  const { roles } = useTheme()
  const line = (width: `${number}%`, height: number, key: number) => (
    <View key={key} style={[styles.line, { width, height, backgroundColor: roles.surfaceMuted }]} />
  )
  return (
    <Entrance duration={400}>
      <Column>
        <View role="progressbar" accessibilityLabel="Cargando el artículo" style={styles.lines}>
          {hasHeadline && (
            <>
              {line('100%', 26, 0)}
              {line('70%', 26, 1)}
              <View style={[styles.picture, { backgroundColor: roles.surfaceMuted }]} />
            </>
          )}
          {[0, 1, 2].map((part) => (
            <View key={part} style={styles.paragraph}>
              {paragraph.map((width, index) => line(width, 14, index))}
            </View>
          ))}
        </View>
      </Column>
    </Entrance>
  )
}

const styles = StyleSheet.create({
  lines: { gap: space.m, paddingTop: space.xxl },
  line: { borderRadius: radius.s },
  picture: { aspectRatio: 16 / 9, marginTop: space.s, marginBottom: space.xl },
  paragraph: { gap: 14, marginBottom: space.xl },
})
