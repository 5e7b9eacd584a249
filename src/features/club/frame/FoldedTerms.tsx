import { Pressable, StyleSheet, View } from 'react-native'
import { HtmlText } from '@/features/news/html/HtmlText'
import { useFold } from '@/ui/buttons/useFold'
import { Icon } from '@/ui/icons/Icon'
import { textVariants } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { space, useTheme } from '@/ui/theme'
import { useClub } from '../ClubScope'

/** What only some want to read. */
export function FoldedTerms({ html }: { html: string }) {
  const { openLink } = useClub()
  const { roles } = useTheme()
  const [isOpen, toggle] = useFold()
  if (html === '') return null
  return (
    <View style={[styles.terms, { borderColor: roles.divider }]}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={toggle}
        style={({ pressed }) => [styles.head, pressed && styles.pressed]}
      >
        <AppTranslatableText style={styles.strong}>Términos y condiciones</AppTranslatableText>
        <Icon name={isOpen ? 'chevronUp' : 'chevronDown'} size={20} color={roles.textSecondary} />
      </Pressable>
      {isOpen && (
        <View style={styles.text}>
          <HtmlText
            fadesUntilTranslated
            html={html}
            style={textVariants.body}
            family="IBMPlexSans"
            onLink={openLink}
          />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  terms: { borderTopWidth: 1, borderBottomWidth: 1, paddingBottom: 2 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 52 },
  strong: { ...font('IBMPlexSans', 700), flexShrink: 1 },
  text: { paddingHorizontal: space.l, paddingVertical: space.s },
  pressed: { opacity: 0.6 },
})
