import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { tellsChanges } from '@/platform/screenReader/spoken'
import { ChoiceField } from '@/ui/fields/ChoiceField'
import { TextField } from '@/ui/fields/TextField'
import { ChoiceRow } from '@/ui/menus/ChoiceRow'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { Sheet } from '@/ui/sheets/Sheet'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { radius, space, useScreen, useTheme } from '@/ui/theme'
import { type Country, dialCode, matchingCountries } from '../data/Country'

interface CountryFieldProps {
  countries: readonly Country[]
  selected: Country
  onSelect: (country: Country) => void
}

/** The country of a phone number: its flag and dial code, beside the field for the number. */
export function CountryField({ countries, selected, onSelect }: CountryFieldProps) {
  const [isOpen, setIsOpen] = useState(false)
  return (
    <>
      <ChoiceField
        label="Indicativo"
        value={`${selected.countryName} ${dialCode(selected)}`}
        isOpen={isOpen}
        onPress={() => setIsOpen(true)}
      >
        <Flag country={selected} />
        <AppText>{dialCode(selected)}</AppText>
      </ChoiceField>
      <Sheet isOpen={isOpen} onClose={() => setIsOpen(false)} title="Selecciona un país">
        <CountryList
          countries={countries}
          selected={selected}
          onSelect={(country) => {
            setIsOpen(false)
            onSelect(country)
          }}
        />
      </Sheet>
    </>
  )
}

function CountryList({ countries, selected, onSelect }: CountryFieldProps) {
  const { isDark } = useTheme()
  const { height } = useScreen()
  const [search, setSearch] = useState('')
  const found = matchingCountries(countries, search)
  return (
    // The sheet keeps its height while the list gets shorter, so that the search field stays under the finger.
    <View style={[styles.content, { minHeight: height * 0.6 }]}>
      <TextField
        label="Buscar por nombre o indicativo"
        placeholder="Colombia o +57"
        value={search}
        onChangeText={setSearch}
        autoCorrect={false}
        inputMode="search"
      />
      <View style={styles.list}>
        {found.map((country) => (
          <ChoiceRow
            key={`${country.countryName} ${country.phoneCode}`}
            isSelected={country === selected}
            onPress={() => onSelect(country)}
          >
            <Flag country={country} />
            <AppTranslatableText tone={isDark ? 'text' : 'textSecondary'} style={styles.name}>
              {country.countryName}
            </AppTranslatableText>
            <AppText tone={isDark ? 'text' : 'accent'}>{dialCode(country)}</AppText>
          </ChoiceRow>
        ))}
      </View>
      {found.length === 0 && (
        <AppTranslatableText variant="summary" {...tellsChanges}>
          No encontramos ese país.
        </AppTranslatableText>
      )}
    </View>
  )
}

/** Only decorates: the name or the code stands beside it. */
function Flag({ country }: { country: Country }) {
  return <NetworkPicture url={country.url} alt="" style={styles.flag} placeholder={<View />} />
}

const styles = StyleSheet.create({
  content: { gap: space.m },
  // The rows light up from edge to edge of the sheet.
  list: { marginHorizontal: -space.l },
  name: { flex: 1 },
  flag: { width: 28, height: 20, borderRadius: radius.s },
})
