import { useEffect, useRef, useState } from 'react'
import { Pressable, StyleSheet, TextInput, type TextInputInstance, View } from 'react-native'
import { IconButton } from '@/ui/buttons/IconButton'
import { cursorLook, focusedField } from '@/ui/fields/fieldLook'
import { useOpenField } from '@/ui/fields/useOpenField'
import { Icon } from '@/ui/icons/Icon'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { lightTheme, radius, space } from '@/ui/theme'

const hint = 'Buscar beneficios'
/** Also by night the box is light. */
const { roles } = lightTheme

interface SearchEntryProps {
  label?: string
  /** Of what the entry unfolds, where it leads to no other page. */
  isOpen?: boolean
  onPress: () => void
}

/** Looks like a field, and leads to what there is to choose from. */
export function SearchEntry({ label = hint, isOpen, onPress }: SearchEntryProps) {
  return (
    <Pressable
      role={isOpen === undefined ? 'link' : 'button'}
      aria-expanded={isOpen}
      onPress={onPress}
      style={({ pressed }) => [styles.box, pressed && styles.pressed]}
    >
      <Icon name="search" size={20} color={roles.textSecondary} />
      <AppTranslatableText style={styles.hint}>{label}</AppTranslatableText>
      {isOpen !== undefined && (
        <View style={styles.fold}>
          <Icon name={isOpen ? 'close' : 'filter'} size={20} color={roles.textSecondary} />
        </View>
      )}
    </Pressable>
  )
}

interface BenefitSearchBoxProps {
  value: string
  onChange: (text: string) => void
}

export function BenefitSearchBox({ value, onChange }: BenefitSearchBoxProps) {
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
    <View style={[styles.box, isFocused && [styles.focused, focusedField(roles)]]}>
      <Icon name="search" size={20} color={roles.textSecondary} />
      <TextInput
        ref={field}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        value={value}
        onChangeText={onChange}
        aria-label={name}
        placeholder={name}
        placeholderTextColor={roles.textSecondary}
        {...cursorLook(roles)}
        autoCapitalize="sentences"
        returnKeyType="search"
        style={styles.field}
      />
      {value !== '' && (
        <IconButton
          icon="close"
          label="Borrar la búsqueda"
          size={20}
          color={roles.text}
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
    borderRadius: radius.s,
    borderColor: roles.fieldOutline,
    backgroundColor: roles.fieldFill,
  },
  fold: { paddingHorizontal: space.m, borderLeftWidth: 1, borderColor: roles.fieldOutline },
  focused: { borderColor: roles.accent },
  hint: { flex: 1, color: roles.textSecondary },
  field: {
    ...font('IBMPlexSans', 400),
    flex: 1,
    minWidth: 0,
    fontSize: 16,
    color: roles.text,
    paddingVertical: space.m,
    outlineWidth: 0,
  },
  pressed: { opacity: 0.7 },
})
