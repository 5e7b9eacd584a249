import { StyleSheet, View } from 'react-native'
import { Logo } from '@/ui/brand/Logo'
import { space, useScreen } from '@/ui/theme'

const ink = '#1B1B1B'
const print = '#D9DEE2'

/** A front page in outlines, on white as paper is, until the edition itself is there. */
export function EditionCover() {
  const { width, height, isTablet } = useScreen()
  // A page more beside it where a tablet lies on its side, as when one opens a newspaper.
  const pages = isTablet && width > height ? 2 : 1
  const columns = isTablet ? 3 : 2
  return (
    <View aria-hidden style={styles.cover}>
      {Array.from({ length: pages }, (_, page) => (
        <View key={page} style={styles.page}>
          <View style={styles.name}>
            {page === 0 ? <Logo height={isTablet ? 52 : 36} color={ink} /> : <View style={styles.headline} />}
          </View>
          <View style={styles.picture} />
          <View style={styles.headline} />
          <View style={styles.columns}>
            {Array.from({ length: columns }, (_, column) => (
              <View key={column} style={styles.column}>
                {lines.map((length, line) => (
                  <View key={line} style={[styles.line, { width: length }]} />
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
    backgroundColor: '#FFFFFF',
    overflow: 'hidden',
  },
  page: { flex: 1, maxWidth: 560, gap: space.l },
  name: { alignItems: 'center', paddingBottom: space.m, borderBottomWidth: 2, borderColor: ink },
  picture: { aspectRatio: 16 / 9, backgroundColor: print },
  headline: { height: 20, width: '86%', backgroundColor: print },
  columns: { flexDirection: 'row', gap: space.l },
  column: { flex: 1, gap: space.s },
  line: { height: 7, backgroundColor: print },
})
