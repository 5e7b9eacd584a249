import { StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/IconName'
import { useTheme } from '@/ui/theme'
import { AppTranslatableText } from './AppTranslatableText'

/** A line of text led by its icon. */
export function IconText({ icon, text }: { icon: IconName; text: string }) {
  const { roles } = useTheme()
  return (
    <View style={styles.row}>
      <Icon name={icon} size={21} color={roles.text} />
      <AppTranslatableText variant="summary" tone="text" style={styles.text}>
        {text}
      </AppTranslatableText>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flex: 1 },
})
