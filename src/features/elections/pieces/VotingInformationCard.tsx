import { StyleSheet, View } from 'react-native'
import { electionsAlias } from '@/features/menu/model/MenuItem'
import type { Article } from '@/features/news/model/Article'
import { Button } from '@/ui/buttons/Button'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { radius, space, useTheme } from '@/ui/theme'
import { useElections } from '../ElectionsScope'
import { FlagLine } from '../FlagLine'
import { electionInfoText } from '../model/electionInfoText'
import { useIsInSection } from '../useIsInSection'
import { ElectionsLogo } from './ElectionsLogo'

/** What readers should know before they go and vote. */
export function VotingInformationCard({ article }: { article: Article }) {
  const { openLink } = useElections()
  const { roles } = useTheme()
  const { title, subtitle } = electionInfoText(article.leadLines ?? [article.lead])
  const address = article.mediaUrl.trim()
  const leadsHere = useIsInSection() && address.replace(/\/?([?#].*)?$/, '').endsWith(electionsAlias)
  return (
    <View style={[styles.card, { backgroundColor: roles.accentSoft }]}>
      <View style={styles.content}>
        <ElectionsLogo color={roles.onAccentSoft} />
        <AppTranslatableText
          variant="title"
          role="heading"
          style={[styles.centered, { color: roles.onAccentSoft }]}
        >
          {title}
        </AppTranslatableText>
        <AppTranslatableText variant="summary" style={[styles.centered, { color: roles.onAccentSoft }]}>
          {subtitle}
        </AppTranslatableText>
        {!leadsHere && (
          <Button
            label="VER MÁS"
            shape="pill"
            hint="Doble toque para ver más información"
            onPress={address === '' ? undefined : () => openLink(address)}
            style={styles.button}
          />
        )}
      </View>
      <FlagLine />
    </View>
  )
}

const styles = StyleSheet.create({
  card: { borderRadius: radius.m, overflow: 'hidden' },
  content: { alignItems: 'center', gap: space.s, padding: space.xl },
  centered: { textAlign: 'center', maxWidth: 560 },
  button: { marginTop: space.s },
})
