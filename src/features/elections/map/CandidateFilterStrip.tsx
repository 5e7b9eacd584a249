import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { chosen } from '@/platform/screenReader/spoken'
import { Entrance } from '@/ui/layout/Entrance'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useGrowth } from '@/ui/text/useGrowth'
import { radius, space, useTheme } from '@/ui/theme'
import { CandidatePicture } from '../candidates/CandidatePicture'
import type { ElectionCandidate } from '../model/ElectionResults'
import { shortName } from './leaders'

interface CandidateFilterStripProps {
  candidates: readonly ElectionCandidate[]
  selected: ElectionCandidate | undefined
  /** Names stand beside the portraits, where the map is low. */
  isLow: boolean
  onSelectCandidate: (candidate: ElectionCandidate) => void
}

/** Whoever is chosen here keeps their colour on the map; all others lose theirs. */
export function CandidateFilterStrip(props: CandidateFilterStripProps) {
  const { candidates, selected, isLow, onSelectCandidate } = props
  const { roles } = useTheme()
  const growth = useGrowth()
  return (
    <Entrance duration={200} rise={12} style={[styles.card, { backgroundColor: roles.raised }]}>
      {!isLow && (
        <AppTranslatableText variant="label" role="heading" style={styles.title}>
          Filtro por candidato:
        </AppTranslatableText>
      )}
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[styles.list, isLow && styles.lowList]}
      >
        {candidates.map((candidate) => {
          const isSelected = candidate.number === selected?.number
          return (
            <Pressable
              key={candidate.number}
              role="button"
              accessibilityLabel={candidate.name}
              {...chosen(isSelected)}
              onPress={() => onSelectCandidate(candidate)}
              style={({ pressed }) => [
                styles.candidate,
                isLow ? styles.beside : { width: 78 * growth },
                pressed && styles.pressed,
              ]}
            >
              <View style={[styles.ring, { borderColor: isSelected ? roles.accent : 'transparent' }]}>
                <CandidatePicture
                  imageUrl={candidate.imageUrl}
                  style={[styles.portrait, isLow && styles.small]}
                />
              </View>
              <AppText
                variant="caption"
                tone={isSelected ? 'accent' : 'textSecondary'}
                numberOfLines={1}
                style={[isSelected && font('IBMPlexSans', 700)]}
              >
                {shortName(candidate.name)}
              </AppText>
            </Pressable>
          )
        })}
      </ScrollView>
    </Entrance>
  )
}

const styles = StyleSheet.create({
  card: {
    maxWidth: '100%',
    paddingVertical: space.s,
    borderRadius: 24,
    overflow: 'hidden',
    boxShadow: '0 3px 14px rgba(0, 0, 0, 0.22)',
  },
  title: { ...font('IBMPlexSans', 700), fontSize: 13, paddingHorizontal: space.l },
  list: { paddingHorizontal: space.m, paddingTop: space.xs },
  lowList: { paddingTop: 0, gap: space.m },
  candidate: { alignItems: 'center', gap: 2 },
  beside: { flexDirection: 'row', gap: space.xs },
  pressed: { opacity: 0.6 },
  ring: { padding: 2, borderWidth: 2, borderRadius: radius.pill },
  portrait: { width: 56, height: 56, borderRadius: radius.pill },
  small: { width: 32, height: 32 },
})
