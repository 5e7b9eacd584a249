import { Pressable, StyleSheet, View } from 'react-native'
import { HtmlText } from '@/features/news/html/HtmlText'
import { useFold } from '@/ui/buttons/useFold'
import { Icon } from '@/ui/icons/Icon'
import { textVariants } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space, useTheme } from '@/ui/theme'
import { useClub } from '../ClubScope'

/** What only some want to read. */
export function FoldedTerms({ html }: { html: string }) {
  const { openLink } = useClub()
  const { roles } = useTheme()
  const [isOpen, toggle] = useFold()
  if (html === '') return null
  return (
    <View style={[styles.terms, isOpen && styles.open, { borderColor: roles.divider }]}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={toggle}
        style={({ pressed }) => [styles.head, pressed && styles.pressed]}
      >
        <AppTranslatableText variant="label" style={styles.strong}>
          Términos y condiciones
        </AppTranslatableText>
        <Icon name={isOpen ? 'chevronUp' : 'chevronDown'} size={20} color={roles.textSecondary} />
      </Pressable>
      {isOpen && (
        <HtmlText
          fadesUntilTranslated
          html={html}
          style={textVariants.summary}
          family="IBMPlexSans"
          onLink={openLink}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  terms: { borderTopWidth: 1, borderBottomWidth: 1, paddingBottom: 2 },
  open: { paddingBottom: space.m },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 52 },
  strong: { flexShrink: 1, fontWeight: '600' },
  pressed: { opacity: 0.6 },
})
