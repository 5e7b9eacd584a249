import type { Ref } from 'react'
import { StyleSheet, type TextInputInstance, View } from 'react-native'
import { Chip } from '@/ui/chips/Chip'
import { TextField } from '@/ui/fields/TextField'
import { growsFrom } from '@/ui/layout/growsFrom'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useGrowth } from '@/ui/text/useGrowth'
import { space, useTheme } from '@/ui/theme'
import { fittingDocument, type TypeDocument, typeDocuments } from './documents'

interface DocumentFieldsProps {
  type: TypeDocument | undefined
  number: string
  onChange: (type: TypeDocument | undefined, number: string) => void
  /** Stands with the number, also where the kind is missing: that field gets the focus, and reads it out. */
  error?: string
  disabled?: boolean
  onSubmit?: () => void
  /** Of the number. */
  ref?: Ref<TextInputInstance>
}

/** An identity document: its kind, and its number as far as that kind has digits. */
export function DocumentFields({
  type,
  number,
  onChange,
  error,
  disabled,
  onSubmit,
  ref,
}: DocumentFieldsProps) {
  const { roles } = useTheme()
  return (
    <View style={styles.fields}>
      <View style={styles.types}>
        <AppTranslatableText variant="label" tone="textSecondary" aria-hidden>
          Tipo de documento
        </AppTranslatableText>
        <View role="group" aria-label={useTranslated('Tipo de documento')} style={styles.choice}>
          {typeDocuments.map((each) => (
            <Chip
              key={each.id}
              label={each.nameShort}
              selected={each === type}
              disabled={disabled}
              onPress={() => onChange(each, fittingDocument(number, each))}
              style={error !== undefined && !type && { borderColor: roles.error }}
            />
          ))}
        </View>
      </View>
      <View style={growsFrom(150 * useGrowth())}>
        <TextField
          ref={ref}
          label="Número de documento"
          value={number}
          onChangeText={(text) => onChange(type, fittingDocument(text, type))}
          inputMode="numeric"
          autoComplete="off"
          editable={!disabled}
          error={error}
          onSubmitEditing={onSubmit}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  fields: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.m, rowGap: space.l },
  types: { gap: 6 },
  // Each kind is as wide as a finger needs it, all of them as high as the field beside them.
  choice: { flexDirection: 'row', alignItems: 'center', gap: space.s, minHeight: 48 },
})
