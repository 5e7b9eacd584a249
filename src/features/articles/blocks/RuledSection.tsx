import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { PartialTranslationBadge } from '@/ui/text/PartialTranslationBadge'
import { space, useTheme } from '@/ui/theme'

/** What stands beside the story itself (notes, sources, further articles) begins with a rule and its name. */
export function RuledSection({ title, children }: { title: string; children: ReactNode }) {
  const { roles } = useTheme()
  return (
    <View style={[styles.section, { borderColor: roles.text }]}>
      {title !== '' && (
        <View style={styles.title}>
          <AppTranslatableText variant="title" role="heading" aria-level={2}>
            {title}
          </AppTranslatableText>
          <PartialTranslationBadge />
        </View>
      )}
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  section: { borderTopWidth: 2, paddingTop: space.m, gap: space.m },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.s },
})
