import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { radius, space, useTheme } from '@/ui/theme'
import { AppTranslatableText } from './AppTranslatableText'
import { font } from './fonts'
import { useTranslation } from './translation/TranslationScope'

/** Beside a heading, while the translator is out of reach and some texts stay in Spanish. */
export const PartialTranslationBadge = observer(function PartialTranslationBadge() {
  const translation = useTranslation()
  const { roles } = useTheme()
  if (!translation?.isEnabled || !translation.remoteFallback) return null
  return (
    <View style={styles.badge}>
      <View style={[StyleSheet.absoluteFill, styles.ground, { backgroundColor: roles.accent }]} />
      <View style={[StyleSheet.absoluteFill, styles.outline, { borderColor: roles.accent }]} />
      <Icon name="translate" size={14} color={roles.accent} />
      <AppTranslatableText variant="caption" tone="accent" style={font('IBMPlexSans', 500)}>
        Traducción parcial por conexión
      </AppTranslatableText>
    </View>
  )
})

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: space.xs,
    paddingHorizontal: space.s,
    paddingVertical: 2,
  },
  ground: { opacity: 0.1, borderRadius: radius.s },
  outline: { opacity: 0.3, borderRadius: radius.s, borderWidth: 1 },
})
