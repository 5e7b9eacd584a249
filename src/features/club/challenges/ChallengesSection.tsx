import { observer } from 'mobx-react-lite'
import { Pressable, StyleSheet, View } from 'react-native'
import { ownKeys } from '@/core/text/ownKeys'
import { locationOf } from '@/navigation/location'
import { useRouter } from '@/navigation/RouterScope'
import { Icon } from '@/ui/icons/Icon'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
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
  const { value: missions = [] } = useMissions()
  if (missions.length === 0) return null
  const keyOf = ownKeys()
  const open = ({ idMission }: ClubMission) =>
    router.push(locationOf('detail-challenge-view-by-id', { challengeId: idMission }), { isFromClub: true })
  return (
    <View style={styles.section}>
      <AppTranslatableText variant="title" role="heading">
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
      <AppTranslatableText variant="summary">{mission.reward}</AppTranslatableText>
      <View style={styles.foot}>
        <AppTranslatableText variant="caption">{tierOf(mission.idSegment).detailLabel}</AppTranslatableText>
        <View style={styles.more}>
          <AppTranslatableText variant="kicker" tone="accent">
            VER MISIÓN
          </AppTranslatableText>
          <Icon name="chevronRight" size={16} color={roles.accent} />
        </View>
      </View>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  section: { gap: space.m },
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: space.m },
  card: {
    flexGrow: 1,
    flexBasis: 280,
    maxWidth: '100%',
    gap: space.xs,
    padding: space.l,
    borderRadius: radius.m,
  },
  pressed: { opacity: 0.75 },
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: space.m,
    marginTop: 'auto',
    paddingTop: space.s,
  },
  more: { flexDirection: 'row', alignItems: 'center', gap: 2 },
})
