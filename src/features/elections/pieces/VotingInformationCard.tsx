import { StyleSheet, View } from 'react-native'
import { centered } from '@/features/boards/cards/parts/headlineStyles'
import { electionsAlias } from '@/features/menu/model/MenuItem'
import type { Article } from '@/features/news/model/Article'
import { Button } from '@/ui/buttons/Button'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space, useIsTablet, useTheme } from '@/ui/theme'
import { useElections } from '../ElectionsScope'
import { FlagLine } from '../FlagLine'
import { electionInfoText } from '../model/electionInfoText'
import { useIsInSection } from '../useIsInSection'
import { ElectionsLogo } from './ElectionsLogo'

/** What readers should know before they go and vote. */
export function VotingInformationCard({ article }: { article: Article }) {
  const { openLink } = useElections()
  const { roles } = useTheme()
  const isTablet = useIsTablet()
  const words = [isTablet ? styles.large : styles.words, { color: roles.onAccentSoft }]
  const { title, subtitle } = electionInfoText(article.leadLines ?? [article.lead])
  const address = article.mediaUrl.trim()
  const leadsHere = useIsInSection() && address.replace(/\/?([?#].*)?$/, '').endsWith(electionsAlias)
  return (
    <View style={[styles.card, { backgroundColor: roles.accentSoft }]}>
      <View style={[styles.content, isTablet && styles.wide]}>
        <ElectionsLogo color={roles.onAccentSoft} isAtStart={isTablet} />
        <View style={isTablet ? styles.row : styles.stack}>
          <View style={[styles.texts, isTablet && styles.beside]}>
            <AppTranslatableText variant="title" role="heading" style={words}>
              {title}
            </AppTranslatableText>
            <AppTranslatableText variant="summary" style={words}>
              {subtitle}
            </AppTranslatableText>
          </View>
          {!leadsHere && (
            <Button
              label="VER MÁS"
              shape="pill"
              hint="Doble toque para ver más información"
              // As every link: a page of others is read in the browser, which shows whose it is.
              onPress={address === '' ? undefined : () => openLink(address)}
            />
          )}
        </View>
      </View>
      <FlagLine />
    </View>
  )
}

const styles = StyleSheet.create({
  card: { borderRadius: 12, overflow: 'hidden' },
  content: { gap: space.m, paddingVertical: 18, paddingHorizontal: space.l },
  wide: { gap: space.l, paddingVertical: 22, paddingHorizontal: 24 },
  stack: { alignItems: 'center', gap: space.l },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  texts: { gap: space.xs },
  beside: { flex: 1 },
  words: { ...centered, fontSize: 16, lineHeight: 22 },
  large: { fontSize: 18, lineHeight: 24 },
})
