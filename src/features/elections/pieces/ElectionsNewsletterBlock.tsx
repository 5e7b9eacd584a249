import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { radius, space, useTheme } from '@/ui/theme'
import { useElections } from '../ElectionsScope'
import { ElectionsLogo } from './ElectionsLogo'

/** Invites to get the news of the elections by mail. */
export const ElectionsNewsletterBlock = observer(function ElectionsNewsletterBlock() {
  const { settings, openLink } = useElections()
  const { roles } = useTheme()
  const { intro, description, button, address } = settings.newsletter
  return (
    <View style={[styles.block, { backgroundColor: roles.surfaceMuted }]}>
      <AppTranslatableText variant="title" style={styles.centered}>
        {intro}
      </AppTranslatableText>
      <ElectionsLogo />
      <AppTranslatableText variant="summary" style={styles.centered}>
        {description}
      </AppTranslatableText>
      <Button
        label={button}
        icon="mail"
        onPress={address === '' ? undefined : () => openLink(address)}
        style={styles.button}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    gap: space.m,
    paddingVertical: 28,
    paddingHorizontal: space.xl,
    borderRadius: radius.l,
  },
  centered: { textAlign: 'center', maxWidth: 460 },
  button: { marginTop: space.s },
})
