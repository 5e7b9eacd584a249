import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import {
  isSupportedLanguage,
  type LanguageOption,
  supportedLanguages,
} from '@/core/translation/supportedLanguages'
import type { TranslationProvider } from '@/core/translation/TranslationProvider'
import { Button } from '@/ui/buttons/Button'
import { Sheet } from '@/ui/sheets/Sheet'
import { useChoice } from '@/ui/sheets/useChoice'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useGrowth } from '@/ui/text/useGrowth'
import { space, useScreen, useTheme } from '@/ui/theme'

interface LanguageSelectionSheetProps {
  translation: Pick<TranslationProvider, 'isEnabled' | 'target' | 'setLanguage'>
  isOpen: boolean
  onClose: () => void
}

const spanish = 'es'

/** In which language the paper is read. Nothing changes before the reader says so. */
export function LanguageSelectionSheet({ translation, isOpen, onClose }: LanguageSelectionSheetProps) {
  const [chosen, setChosen] = useChoice<string>(isOpen)
  const [languages] = useState(supportedLanguages)
  const { roles } = useTheme()
  const { height } = useScreen()
  const growth = useGrowth()
  const current =
    translation.isEnabled && isSupportedLanguage(translation.target) ? translation.target : spanish
  const selected = chosen ?? current
  const apply = () => {
    void translation.setLanguage(selected !== spanish, selected)
    onClose()
  }
  /** The two that most readers come for stand first, and once more where the alphabet puts them. */
  const first = [spanish, 'en'].flatMap((code) => languages.find((language) => language.code === code) ?? [])
  const choice = { selected, onSelect: setChosen }
  const lead = (
    <>
      <Languages {...choice} languages={first} />
      <View style={[styles.rule, { backgroundColor: roles.divider }]} />
    </>
  )
  // Elsewhere hardly a row of the list would be seen.
  const isSmall = height >= 700 && growth < 1.3
  return (
    <Sheet
      isOpen={isOpen}
      onClose={onClose}
      title="Idioma"
      lead={isSmall && lead}
      share={isSmall ? 0.52 : undefined}
      footer={<Button label="Aplicar" onPress={apply} />}
    >
      {!isSmall && lead}
      <Languages {...choice} languages={languages} />
    </Sheet>
  )
}

interface LanguagesProps {
  languages: readonly LanguageOption[]
  selected: string
  onSelect: (code: string) => void
}

function Languages({ languages, selected, onSelect }: LanguagesProps) {
  const { roles } = useTheme()
  return (
    <View role="radiogroup" aria-label={useTranslated('Idioma')} style={styles.languages}>
      {languages.map(({ code, name, isSuggested }) => (
        <Pressable
          key={code}
          role="radio"
          aria-checked={code === selected}
          onPress={() => onSelect(code)}
          style={({ pressed }) => [styles.language, pressed && styles.pressed]}
        >
          <View style={styles.words}>
            <AppTranslatableText style={font('IBMPlexSans', 600)}>{name}</AppTranslatableText>
            {code === spanish && (
              <AppTranslatableText style={styles.note}>(Predeterminado)</AppTranslatableText>
            )}
            {isSuggested && <AppTranslatableText style={styles.note}>(Sugerido)</AppTranslatableText>}
          </View>
          <View style={[styles.mark, { borderColor: roles.accent }]}>
            {code === selected && <View style={[styles.dot, { backgroundColor: roles.accent }]} />}
          </View>
        </Pressable>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  languages: { gap: space.xs },
  rule: { height: StyleSheet.hairlineWidth, marginTop: space.xs },
  language: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    minHeight: 44,
    paddingVertical: space.s,
  },
  pressed: { opacity: 0.7 },
  words: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: space.s },
  note: { fontSize: 14, lineHeight: 20 },
  mark: {
    width: 22,
    height: 22,
    borderRadius: 11,
    borderWidth: 1.2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 12, height: 12, borderRadius: 6 },
})
