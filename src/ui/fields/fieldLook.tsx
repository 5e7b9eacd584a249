import { Platform, StyleSheet } from 'react-native'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { radius, type ThemeRoles } from '@/ui/theme'

/** What a field is called, above it. The field itself says it to screen readers. */
export function FieldLabel({ children }: { children: string }) {
  return (
    <AppTranslatableText variant="label" tone="textSecondary" aria-hidden>
      {children}
    </AppTranslatableText>
  )
}

/** The look that all fields of a form share. */
export const fieldLook = StyleSheet.create({
  field: { gap: 6 },
  box: { flexDirection: 'row', alignItems: 'center', minHeight: 48, borderWidth: 1, borderRadius: radius.m },
})

/** Where the reader writes. Phones draw no shadow whose colour they don't know, such as "currentColor". */
export const focusedField = ({ accent }: ThemeRoles) => ({ boxShadow: `inset 0 0 0 1px ${accent}` })

/** Of the cursor, and of chosen words. Android lays their colour behind them as it is given, iOS makes it fainter. */
export const cursorLook = ({ accent }: ThemeRoles) =>
  Platform.OS === 'android'
    ? { selectionColor: `${accent}4d`, cursorColor: accent, selectionHandleColor: accent }
    : { selectionColor: accent }
