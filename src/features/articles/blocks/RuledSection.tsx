import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { PartialTranslationBadge } from '@/ui/text/PartialTranslationBadge'
import { useTranslation } from '@/ui/text/translation/TranslationScope'
import { space, useTheme } from '@/ui/theme'

interface RuledSectionProps {
  title: string
  /** Of what leads to further articles. Names of the newspaper's sections have none while articles are translated. */
  capitals?: 'always' | 'inSpanish'
  children: ReactNode
}

/** What stands beside the story itself (notes, sources, further articles) begins with a rule and its name. */
export const RuledSection = observer(function RuledSection(props: RuledSectionProps) {
  const { title, capitals, children } = props
  const { roles } = useTheme()
  const isTranslated = useTranslation()?.isEnabled ?? false
  return (
    <View style={[styles.section, { borderColor: roles.text }]}>
      {title !== '' && (
        <View style={styles.title}>
          <AppTranslatableText
            // Inside the text only its own headings are large.
            variant={capitals === 'inSpanish' ? 'title' : 'label'}
            role="heading"
            aria-level={2}
            forceCapitals={capitals === 'always' || (capitals === 'inSpanish' && !isTranslated)}
            style={capitals !== 'inSpanish' && font('IBMPlexSans', 700)}
          >
            {title}
          </AppTranslatableText>
          <PartialTranslationBadge />
        </View>
      )}
      {children}
    </View>
  )
})

const styles = StyleSheet.create({
  section: { borderTopWidth: 2, paddingTop: space.m, gap: space.s },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.s },
})
