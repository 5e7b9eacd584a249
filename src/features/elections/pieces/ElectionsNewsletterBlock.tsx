import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { holds, useColumn } from '@/ui/layout/columns'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { radius, space, useScreen, useTheme } from '@/ui/theme'
import { useElections } from '../ElectionsScope'
import { ElectionsLogo } from './ElectionsLogo'

/** Invites to get the news of the elections by mail. */
export const ElectionsNewsletterBlock = observer(function ElectionsNewsletterBlock() {
  const { settings, openLink } = useElections()
  const { roles } = useTheme()
  const { intro, description, button, address } = settings.newsletter
  const isBeside = holds(useColumn(useScreen().width), 'page')
  const text = [styles.text, !isBeside && styles.narrow]
  return (
    <View style={[styles.block, isBeside && styles.beside, { backgroundColor: roles.surfaceMuted }]}>
      <View style={[styles.words, isBeside && styles.wordsBeside]}>
        <AppTranslatableText style={text}>{intro}</AppTranslatableText>
        {/* The introduction ends with it. */}
        <ElectionsLogo />
        <AppTranslatableText style={text}>{description}</AppTranslatableText>
      </View>
      <Button label={button} onPress={address === '' ? undefined : () => openLink(address)} />
    </View>
  )
})

const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    gap: space.l,
    padding: 24,
    borderRadius: radius.l,
  },
  beside: { flexDirection: 'row', gap: 24, paddingHorizontal: 30 },
  words: { gap: space.m },
  wordsBeside: { flex: 1, paddingLeft: 90 },
  narrow: { paddingHorizontal: 24 },
  text: { ...font('PublicoHeadline', 400), fontSize: 16, lineHeight: 22, textAlign: 'center' },
})
