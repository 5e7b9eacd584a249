import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import {
  isSupportedLanguage,
  type LanguageOption,
  supportedLanguages,
} from '@/core/translation/supportedLanguages'
import type { TranslationProvider } from '@/core/translation/TranslationProvider'
import { Button } from '@/ui/buttons/Button'
import { BorderedCheckTile } from '@/ui/fields/CheckTile'
import { Sheet } from '@/ui/sheets/Sheet'
import { useChoice } from '@/ui/sheets/useChoice'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { space, useTheme } from '@/ui/theme'

interface LanguageSelectionSheetProps {
  translation: Pick<TranslationProvider, 'isEnabled' | 'target' | 'setLanguage'>
  isOpen: boolean
  onClose: () => void
}

const spanish = 'es'

/** In which language the paper is read. Nothing changes before the reader says so. */
export function LanguageSelectionSheet({ translation, isOpen, onClose }: LanguageSelectionSheetProps) {
  const [chosen, setChosen] = useChoice<string>(isOpen)
  const current =
    translation.isEnabled && isSupportedLanguage(translation.target) ? translation.target : spanish
  const selected = chosen ?? current
  const apply = () => {
    void translation.setLanguage(selected !== spanish, selected)
    onClose()
  }
  return (
    <Sheet
      isOpen={isOpen}
      onClose={onClose}
      title="Idioma"
      footer={<Button label="Aplicar" onPress={apply} />}
    >
      <Languages selected={selected} onSelect={setChosen} />
    </Sheet>
  )
}

interface LanguagesProps {
  selected: string
  onSelect: (code: string) => void
}

/** The two that most readers come for stand first, and once more where the alphabet puts them. */
function Languages({ selected, onSelect }: LanguagesProps) {
  const { roles } = useTheme()
  const [languages] = useState(supportedLanguages)
  const first = [spanish, 'en'].flatMap((code) => languages.find((language) => language.code === code) ?? [])
  const rows = (options: readonly LanguageOption[]) =>
    options.map(({ code, name, isSuggested }) => (
      <BorderedCheckTile
        key={code}
        role="radio"
        checked={code === selected}
        onChanged={() => onSelect(code)}
        title={
          <View style={styles.words}>
            <AppTranslatableText style={font('IBMPlexSans', 600)}>{name}</AppTranslatableText>
            {code === spanish && <AppTranslatableText variant="label">(Predeterminado)</AppTranslatableText>}
            {isSuggested && <AppTranslatableText variant="label">(Sugerido)</AppTranslatableText>}
          </View>
        }
      />
    ))
  return (
    <View role="radiogroup" aria-label={useTranslated('Idioma')}>
      {rows(first)}
      <View style={[styles.rule, { backgroundColor: roles.divider }]} />
      {rows(languages)}
    </View>
  )
}

const styles = StyleSheet.create({
  words: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: space.s },
  rule: { height: StyleSheet.hairlineWidth, marginVertical: space.s },
})
