import { type Ref, useId, useState } from 'react'
import { StyleSheet, TextInput, type TextInputInstance, type TextInputProps, View } from 'react-native'
import { tellsChanges } from '@/platform/screenReader/spoken'
import { IconButton } from '@/ui/buttons/IconButton'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { space, useTheme } from '@/ui/theme'
import { cursorLook, FieldLabel, fieldLook, focusedField } from './fieldLook'
import { useOpenField } from './useOpenField'

interface TextFieldProps extends Omit<TextInputProps, 'onChange'> {
  label: string
  /** What is wrong with the text, in words that help to mend it. */
  error?: string
  hint?: string
  /** An example of what to write; gone with the first letter, so it never stands for the label. */
  placeholder?: string
  ref?: Ref<TextInputInstance>
}

/** The one text field of the app. A password can be looked at. */
export function TextField({
  label,
  error,
  hint,
  placeholder = '',
  secureTextEntry,
  style,
  onFocus,
  onBlur,
  ref,
  ...input
}: TextFieldProps) {
  const { roles } = useTheme()
  const [isFocused, setIsFocused] = useState(false)
  const [isVisible, setIsVisible] = useState(false)
  const noteId = useId()
  useOpenField()
  const name = useTranslated(label)
  const example = useTranslated(placeholder)
  const note = error ?? hint
  const outline = error ? roles.error : isFocused ? roles.accent : roles.fieldOutline
  return (
    <View style={fieldLook.field}>
      <FieldLabel>{label}</FieldLabel>
      <View
        style={[
          fieldLook.box,
          { backgroundColor: roles.fieldFill, borderColor: outline },
          isFocused && !error && focusedField(roles),
        ]}
      >
        <TextInput
          ref={ref}
          {...input}
          // Browsers know only this: after a mistake one writes on.
          {...(input.submitBehavior === 'submit' && { blurOnSubmit: false })}
          secureTextEntry={secureTextEntry && !isVisible}
          {...(input.inputMode === 'email' && { autoCorrect: false, autoCapitalize: 'none' })}
          // While a password can be read, no keyboard learns it and no spelling service gets it.
          {...(secureTextEntry && { spellCheck: false, autoCorrect: false, autoCapitalize: 'none' })}
          aria-label={name}
          aria-describedby={note === undefined ? undefined : noteId}
          aria-invalid={error !== undefined}
          placeholder={example}
          placeholderTextColor={roles.textSecondary}
          {...cursorLook(roles)}
          onFocus={(event) => {
            setIsFocused(true)
            onFocus?.(event)
          }}
          onBlur={(event) => {
            setIsFocused(false)
            onBlur?.(event)
          }}
          style={[styles.input, { color: roles.text }, style]}
        />
        {secureTextEntry && (
          <IconButton
            icon={isVisible ? 'eye' : 'eyeOff'}
            label={isVisible ? 'Ocultar contraseña' : 'Mostrar contraseña'}
            size={20}
            color={roles.textSecondary}
            onPress={() => setIsVisible(!isVisible)}
          />
        )}
      </View>
      {note !== undefined && (
        <AppTranslatableText
          variant={error ? 'label' : 'caption'}
          nativeID={noteId}
          {...tellsChanges}
          tone={error ? 'error' : 'textTertiary'}
        >
          {note}
        </AppTranslatableText>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  input: {
    ...font('IBMPlexSans', 400),
    flex: 1,
    // Browsers want room for twenty letters otherwise.
    minWidth: 0,
    alignSelf: 'stretch',
    fontSize: 16,
    paddingHorizontal: space.m,
    paddingVertical: space.m,
    outlineWidth: 0,
  },
})
