import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppText } from '@/ui/text/AppText'
import { space, useTheme } from '@/ui/theme'

/** What stands beside the story itself (notes, sources, further articles) begins with a rule and its name. */
export function RuledSection({ title, children }: { title: string; children: ReactNode }) {
  const { roles } = useTheme()
  return (
    <View style={[styles.section, { borderColor: roles.text }]}>
      {title !== '' && (
        <AppText variant="title" role="heading" aria-level={2}>
          {title}
        </AppText>
      )}
      {children}
    </View>
  )
}

const styles = StyleSheet.create({ section: { borderTopWidth: 2, paddingTop: space.m, gap: space.m } })
