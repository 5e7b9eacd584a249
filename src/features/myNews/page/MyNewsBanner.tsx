import { Pressable, StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { radius, space, useIsLow, useTheme } from '@/ui/theme'

/** Leads from the reader's news to their choice of topics. */
export function MyNewsBanner({ width, onTap }: { width: number; onTap: () => void }) {
  const { roles, isDark } = useTheme()
  const isLow = useIsLow()
  const ink = isDark ? '#363636' : roles.accent
  return (
    <Pressable
      role="button"
      onPress={onTap}
      style={({ pressed }) => [
        styles.banner,
        // Low windows have no white to give away.
        !isLow && styles.apart,
        { width, backgroundColor: isDark ? '#F0F0F0' : roles.accentSoft },
        pressed && styles.pressed,
      ]}
    >
      <AppTranslatableText
        variant="label"
        style={[styles.text, { color: isDark ? ink : roles.onAccentSoft }]}
      >
        Personaliza y lee solo el contenido que se ajuste a tus intereses.
      </AppTranslatableText>
      <View style={[styles.rule, { backgroundColor: ink }]} />
      <Icon name="filter" size={21} color={ink} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  banner: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.l,
    minHeight: 70,
    marginVertical: 10,
    paddingHorizontal: space.xl,
    paddingVertical: space.m,
    borderRadius: radius.s,
  },
  apart: { marginTop: 30 },
  pressed: { opacity: 0.7 },
  text: { flex: 1 },
  rule: { width: 1, alignSelf: 'stretch', marginVertical: space.s },
})
