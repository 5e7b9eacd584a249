import { useState } from 'react'
import { AppText } from '@/ui/text/AppText'
import { ChoiceField } from './ChoiceField'
import { CountrySheet, Flag } from './CountrySheet'
import { type Country, dialCode } from './countries'

interface CountryFieldProps {
  label: string
  countries: readonly Country[]
  selected: Country | undefined
  onSelect: (country: Country) => void
}

/** The country of a phone number: its flag and dial code, beside the field for the number. */
export function CountryField({ label, countries, selected, onSelect }: CountryFieldProps) {
  const [isOpen, setIsOpen] = useState(false)
  return (
    <>
      <ChoiceField
        label={label}
        value={selected ? `${selected.countryName} ${dialCode(selected)}` : ''}
        isOpen={isOpen}
        onPress={() => setIsOpen(true)}
      >
        {selected && (
          <>
            <Flag country={selected} />
            <AppText>{dialCode(selected)}</AppText>
          </>
        )}
      </ChoiceField>
      <CountrySheet
        isOpen={isOpen}
        onClose={() => setIsOpen(false)}
        countries={countries}
        selected={selected}
        onSelect={(country) => {
          setIsOpen(false)
          onSelect(country)
        }}
      />
    </>
  )
}
