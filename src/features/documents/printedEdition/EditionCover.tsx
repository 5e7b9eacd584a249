import { StyleSheet, View } from 'react-native'
import { Logo } from '@/ui/brand/Logo'
import { space, useScreen, useTheme } from '@/ui/theme'

/** A front page in outlines, until the edition itself is there. At night no white sheet lights up for a moment. */
export function EditionCover() {
  const { roles, isDark } = useTheme()
  const ink = isDark ? roles.text : '#1B1B1B'
  const print = { backgroundColor: isDark ? roles.skeleton : '#D9DEE2' }
  const { width, height, isTablet } = useScreen()
  // A page more beside it where a tablet lies on its side, as when one opens a newspaper.
  const pages = isTablet && width > height ? 2 : 1
  const columns = isTablet ? 3 : 2
  return (
    <View aria-hidden style={[styles.cover, { backgroundColor: roles.background }]}>
      {Array.from({ length: pages }, (_, page) => (
        <View key={page} style={styles.page}>
          <View style={[styles.name, { borderColor: ink }]}>
            {page === 0 ? (
              <Logo height={isTablet ? 52 : 36} color={ink} />
            ) : (
              <View style={[styles.headline, print]} />
            )}
          </View>
          <View style={[styles.picture, print]} />
          <View style={[styles.headline, print]} />
          <View style={styles.columns}>
            {Array.from({ length: columns }, (_, column) => (
              <View key={column} style={styles.column}>
                {lines.map((length, line) => (
                  <View key={line} style={[styles.line, print, { width: length }]} />
                ))}
              </View>
            ))}
          </View>
        </View>
      ))}
    </View>
  )
}

const lines = ['100%', '94%', '98%', '100%', '72%', '100%', '96%', '88%', '100%', '60%'] as const

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: space.xl,
    padding: space.xl,
    overflow: 'hidden',
  },
  page: { flex: 1, maxWidth: 560, gap: space.l },
  name: { alignItems: 'center', paddingBottom: space.m, borderBottomWidth: 2 },
  picture: { aspectRatio: 16 / 9 },
  headline: { height: 20, width: '86%' },
  columns: { flexDirection: 'row', gap: space.l },
  column: { flex: 1, gap: space.s },
  line: { height: 7 },
})
