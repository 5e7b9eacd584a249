import { useEffect, useRef, useState } from 'react'
import { Pressable, StyleSheet, TextInput, type TextInputInstance, View } from 'react-native'
import { IconButton } from '@/ui/buttons/IconButton'
import { cursorLook, focusedField } from '@/ui/fields/fieldLook'
import { useOpenField } from '@/ui/fields/useOpenField'
import { Icon } from '@/ui/icons/Icon'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { radius, space, useTheme } from '@/ui/theme'

const hint = 'Buscar beneficios'

/** Looks like the field that it leads to. */
export function SearchEntry({ onPress }: { onPress: () => void }) {
  const { roles } = useTheme()
  return (
    <Pressable
      role="link"
      onPress={onPress}
      style={({ pressed }) => [
        styles.box,
        { backgroundColor: roles.fieldFill, borderColor: roles.fieldOutline },
        pressed && styles.pressed,
      ]}
    >
      <Icon name="search" size={20} color={roles.textSecondary} />
      <AppTranslatableText tone="textTertiary" style={styles.hint}>
        {hint}
      </AppTranslatableText>
    </Pressable>
  )
}

interface BenefitSearchBoxProps {
  value: string
  onChange: (text: string) => void
}

export function BenefitSearchBox({ value, onChange }: BenefitSearchBoxProps) {
  const { roles } = useTheme()
  const name = useTranslated(hint)
  useOpenField()
  const field = useRef<TextInputInstance>(null)
  const [isFocused, setIsFocused] = useState(false)
  useEffect(() => {
    // Once the page has come in: a keyboard that rises meanwhile makes both jerk.
    const timer = setTimeout(() => field.current?.focus(), 350)
    return () => clearTimeout(timer)
  }, [])
  return (
    <View
      style={[
        styles.box,
        { backgroundColor: roles.fieldFill, borderColor: isFocused ? roles.accent : roles.fieldOutline },
        isFocused && focusedField(roles),
      ]}
    >
      <Icon name="search" size={20} color={roles.textSecondary} />
      <TextInput
        ref={field}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        value={value}
        onChangeText={onChange}
        aria-label={name}
        placeholder={name}
        placeholderTextColor={roles.textTertiary}
        {...cursorLook(roles)}
        autoCapitalize="sentences"
        returnKeyType="search"
        style={[styles.field, { color: roles.text }]}
      />
      {value !== '' && (
        <IconButton
          icon="close"
          label="Borrar la búsqueda"
          size={20}
          onPress={() => {
            onChange('')
            // The button goes, and its reader looks for something else.
            field.current?.focus()
          }}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    minHeight: 50,
    paddingLeft: space.l,
    paddingRight: space.xs,
    borderWidth: 1,
    borderRadius: radius.m,
  },
  hint: { flex: 1 },
  field: {
    ...font('IBMPlexSans', 400),
    flex: 1,
    minWidth: 0,
    fontSize: 16,
    paddingVertical: space.m,
    outlineWidth: 0,
  },
  pressed: { opacity: 0.7 },
})
