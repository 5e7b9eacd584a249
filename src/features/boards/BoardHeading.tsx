import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { font } from '@/ui/text/fonts'
import { space, useTheme } from '@/ui/theme'
import { Headline } from './cards/parts/Headline'

/** A board's title under its rule, with what belongs beside it. A board without a name has the rule alone. */
export function BoardHeading({ title, children }: { title: string; children?: ReactNode }) {
  const { roles } = useTheme()
  return (
    <View style={[styles.heading, { borderColor: roles.text }, title === '' && styles.bare]}>
      {title !== '' && (
        <View accessible role="heading" aria-level={2} style={styles.title}>
          <Headline text={title} style={styles.text} />
        </View>
      )}
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: 2,
    paddingTop: space.m,
    marginBottom: space.l,
  },
  bare: { paddingTop: 0 },
  title: { flex: 1 },
  text: { ...font('PublicoHeadline', 800), fontSize: 22, lineHeight: 26 },
})
