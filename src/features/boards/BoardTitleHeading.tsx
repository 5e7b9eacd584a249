import { StyleSheet, Text, View } from 'react-native'
import { font } from '@/ui/text/fonts'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { space, useTheme } from '@/ui/theme'

/** A title in capitals over a lead story, with a short rule below it. */
export function BoardTitleHeading({ title }: { title: string }) {
  const { roles } = useTheme()
  const shown = useTranslated(title.trim())
  if (title.trim() === '') return null
  return (
    <View style={styles.heading}>
      <Text role="heading" aria-level={2} style={[styles.text, { color: roles.text }]}>
        {shown.toUpperCase()}
      </Text>
      <View style={[styles.rule, { backgroundColor: roles.text }]} />
    </View>
  )
}

const styles = StyleSheet.create({
  heading: { alignSelf: 'center', alignItems: 'center', marginBottom: space.xl },
  text: { ...font('NotoSerif', 800), fontSize: 18, lineHeight: 36, textAlign: 'center' },
  rule: { width: '65%', maxWidth: 96, height: 1, opacity: 0.6 },
})
