import { useState } from 'react'
import { formatDateSpanish } from '@/core/time/spanishDates'
import { DatePicker } from '@/ui/calendar/DatePicker'
import { ChoiceField } from '@/ui/fields/ChoiceField'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'

interface BirthDateFieldProps {
  value: Date | undefined
  onChange: (date: Date) => void
}

const firstDate = new Date(1900, 0, 1)

/** An account is for grown-ups: the last day to choose is eighteen years ago. */
function lastDate(): Date {
  const today = new Date()
  return new Date(today.getFullYear() - 18, today.getMonth(), today.getDate())
}

const written = (date: Date) => formatDateSpanish(date, 'dd/MM/yyyy') ?? ''

export function BirthDateField({ value, onChange }: BirthDateFieldProps) {
  const [isOpen, setIsOpen] = useState(false)
  const label = 'Fecha de nacimiento'
  return (
    <>
      <ChoiceField
        label={label}
        value={value ? written(value) : ''}
        icon="calendar"
        isOpen={isOpen}
        onPress={() => setIsOpen(true)}
      >
        {value ? (
          <AppText>{written(value)}</AppText>
        ) : (
          <AppTranslatableText tone="textTertiary">DD / MM / AAAA</AppTranslatableText>
        )}
      </ChoiceField>
      <DatePicker
        isOpen={isOpen}
        onClose={() => setIsOpen(false)}
        label={label}
        selected={value ?? lastDate()}
        today={new Date()}
        first={firstDate}
        last={lastDate()}
        onPick={(date) => {
          setIsOpen(false)
          onChange(date)
        }}
      />
    </>
  )
}
