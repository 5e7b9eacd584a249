import { observer } from 'mobx-react-lite'
import { Pressable, StyleSheet, View } from 'react-native'
import { ownKeys } from '@/core/text/ownKeys'
import { locationOf } from '@/navigation/location'
import { useRouter } from '@/navigation/RouterScope'
import { Icon } from '@/ui/icons/Icon'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { radius, space, useTheme } from '@/ui/theme'
import { useClub } from '../ClubScope'
import { tierOf } from '../frame/tiers'
import type { ClubDoor } from '../member/useClubDoor'
import type { ClubMission } from './ChallengesProvider'
import { useMissions } from './useMissions'

/** The club's tasks for this reader; nothing while there are none. Who isn't known to the club yet is asked first. */
export const ChallengesSection = observer(function ChallengesSection({ door }: { door: ClubDoor }) {
  const { members } = useClub()
  const router = useRouter()
  const { roles } = useTheme()
  const { value: missions = [] } = useMissions()
  if (missions.length === 0) return null
  const keyOf = ownKeys()
  const open = ({ idMission }: ClubMission) =>
    router.push(locationOf('detail-challenge-view-by-id', { challengeId: idMission }), { isFromClub: true })
  return (
    <View style={[styles.section, { borderColor: roles.divider }]}>
      <AppTranslatableText variant="label" role="heading" style={styles.head}>
        Desafíos
      </AppTranslatableText>
      <View style={styles.cards}>
        {missions.map((mission) => (
          <ChallengeCard
            key={keyOf(`${mission.idMission}`)}
            mission={mission}
            onOpen={() => (members.isClubUserLoggedIn ? open(mission) : door.openFor(() => open(mission)))}
          />
        ))}
      </View>
    </View>
  )
})

/** Can be touched anywhere: the words that lead on are small. */
function ChallengeCard({ mission, onOpen }: { mission: ClubMission; onOpen: () => void }) {
  const { roles } = useTheme()
  return (
    <Pressable
      role="link"
      onPress={onOpen}
      style={({ pressed }) => [
        styles.card,
        { backgroundColor: roles.surfaceMuted },
        pressed && styles.pressed,
      ]}
    >
      <AppTranslatableText variant="smallTitle">{mission.title}</AppTranslatableText>
      <AppTranslatableText variant="caption" tone="textSecondary">
        {mission.reward}
      </AppTranslatableText>
      <View style={styles.foot}>
        <AppTranslatableText variant="caption" tone="text">
          {tierOf(mission.idSegment).detailLabel}
        </AppTranslatableText>
        <View style={styles.more}>
          <AppTranslatableText variant="kicker" tone="text">
            VER MISIÓN
          </AppTranslatableText>
          <Icon name="chevronRight" size={16} color={roles.text} />
        </View>
      </View>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  // As much air around its line as around the one at the head of the page.
  section: { gap: space.xl, paddingTop: space.xl, borderTopWidth: 1.5 },
  head: { ...font('IBMPlexSans', 700), textTransform: 'uppercase' },
  cards: { gap: space.m },
  card: { gap: space.xs, padding: space.l, borderRadius: radius.s },
  pressed: { opacity: 0.75 },
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: space.m,
    paddingTop: space.xs,
  },
  more: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
})
