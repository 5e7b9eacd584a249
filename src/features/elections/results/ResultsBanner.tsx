import { Pressable, StyleSheet, View } from 'react-native'
import { electionsAlias } from '@/features/menu/model/MenuItem'
import { Icon } from '@/ui/icons/Icon'
import { Moving } from '@/ui/loading/Moving'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { TranslatableSegmentsText } from '@/ui/text/TranslatableSegmentsText'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useGrowth } from '@/ui/text/useGrowth'
import { radius, space } from '@/ui/theme'
import { useElections } from '../ElectionsScope'
import { FlagLine } from '../FlagLine'
import { electionBlue } from '../look'
import type { ElectionResults } from '../model/ElectionResults'
import { formatPercentText } from '../model/figures'
import { useIsInSection } from '../useIsInSection'

const title = 'Resultados Presidenciales Primera Vuelta'
const ofTables = 'de las mesas'

interface ResultsBannerProps {
  /** Nothing until they are here. */
  results: ElectionResults | undefined
}

/** Stands over the results and says how far the count is. From everywhere else it leads to all of the coverage. */
export function ResultsBanner({ results }: ResultsBannerProps) {
  const { openLink } = useElections()
  const share =
    results && results.tablesReportedPercent > 0 && formatPercentText(results.tablesReportedPercent)
  const spoken = [useTranslated('En vivo'), useTranslated(title), useTranslated(ofTables)]
  const hint = useTranslated('Doble toque para ir a Elecciones 2026')
  const isInSection = useIsInSection()
  const content = (
    <>
      <View style={styles.row}>
        <Words share={share} />
        {!isInSection && <Icon name="chevronRight" size={22} color="#FFFFFF" />}
      </View>
      <FlagLine />
    </>
  )
  if (isInSection) return <View style={styles.banner}>{content}</View>
  return (
    <Pressable
      role="link"
      accessibilityLabel={`${spoken[0]}. ${spoken[1]}${share ? `. ${share} ${spoken[2]}` : ''}`}
      accessibilityHint={hint}
      onPress={() => openLink(`/${electionsAlias}`)}
      style={({ pressed }) => [styles.banner, pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  )
}

function Words({ share }: { share?: string | false }) {
  const isLarge = useGrowth() > 1.3
  return (
    <View style={styles.words}>
      <View style={styles.live}>
        <Moving duration={1200} moments={pulse} alternates isBrief style={styles.dot} />
        <AppTranslatableText variant="kicker" style={styles.kicker}>
          EN VIVO
        </AppTranslatableText>
        {share && (
          <TranslatableSegmentsText
            variant="caption"
            style={[styles.share, !isLarge && styles.atEnd]}
            segments={[{ text: `${share} `, translate: false }, { text: ofTables }]}
          />
        )}
      </View>
      <AppTranslatableText variant="title" role="heading" aria-level={2} style={styles.title}>
        {title}
      </AppTranslatableText>
    </View>
  )
}

const pulse = [
  [0, { opacity: 1 }],
  [1, { opacity: 0.35 }],
] as const

const styles = StyleSheet.create({
  banner: { backgroundColor: electionBlue, borderRadius: radius.m, overflow: 'hidden' },
  pressed: { opacity: 0.85 },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.m, padding: space.l },
  words: { flex: 1, gap: 4 },
  live: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  dot: { width: 9, height: 9, borderRadius: 5, backgroundColor: '#FCD116' },
  kicker: { ...font('IBMPlexSans', 700), color: '#FFFFFF', letterSpacing: 1 },
  share: { ...font('IBMPlexSans', 600), color: '#FFFFFF' },
  atEnd: { marginLeft: 'auto' },
  title: { ...font('PublicoHeadline', 800), fontSize: 21, lineHeight: 25, color: '#FFFFFF' },
})
