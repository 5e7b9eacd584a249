import { StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space, useTheme } from '@/ui/theme'

/** Beside the button that didn't do what the reader wanted. */
export function FormWarning({ text }: { text: string | undefined }) {
  const { roles } = useTheme()
  if (text === undefined) return null
  return (
    <View role="alert" style={styles.row}>
      <Icon name="warning" size={18} color={roles.error} />
      <AppTranslatableText variant="label" tone="error" style={styles.text}>
        {text}
      </AppTranslatableText>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.s },
  text: { flex: 1 },
})
