import { useState } from 'react'
import { AppText } from '@/ui/text/AppText'
import { useTranslated } from '@/ui/text/translation/useTranslated'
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
  const name = useTranslated(selected?.countryName ?? '')
  return (
    <>
      <ChoiceField
        label={label}
        value={selected ? `${name} ${dialCode(selected)}` : ''}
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
