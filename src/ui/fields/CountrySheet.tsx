import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { tellsChanges } from '@/platform/screenReader/spoken'
import { ChoiceRow } from '@/ui/menus/ChoiceRow'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { Sheet } from '@/ui/sheets/Sheet'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useTranslations } from '@/ui/text/translation/useTranslated'
import { radius, space, useScreen, useTheme } from '@/ui/theme'
import { type Country, dialCode, matchingCountries } from './countries'
import { TextField } from './TextField'

interface CountryListProps {
  countries: readonly Country[]
  selected: Country | undefined
  onSelect: (country: Country) => void
}

interface CountrySheetProps extends CountryListProps {
  isOpen: boolean
  onClose: () => void
}

/** The countries with their dial codes. Whoever shows it closes it after the choice. */
export function CountrySheet({ isOpen, onClose, ...list }: CountrySheetProps) {
  return (
    <Sheet isOpen={isOpen} onClose={onClose} title="Selecciona un país">
      <CountryList {...list} />
    </Sheet>
  )
}

function CountryList({ countries, selected, onSelect }: CountryListProps) {
  const { isDark } = useTheme()
  const { height } = useScreen()
  const [search, setSearch] = useState('')
  const names = useTranslations(countries.map(({ countryName }) => countryName))
  const found = matchingCountries(countries, search, names)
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
export function Flag({ country }: { country: Country }) {
  return <NetworkPicture url={country.url} alt="" style={styles.flag} placeholder={<View />} />
}

const styles = StyleSheet.create({
  content: { gap: space.m },
  // The rows light up from edge to edge of the sheet.
  list: { marginHorizontal: -space.l },
  name: { flex: 1 },
  flag: { width: 28, height: 20, borderRadius: radius.s },
})
