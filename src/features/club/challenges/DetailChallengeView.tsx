import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { HtmlText } from '@/features/news/html/HtmlText'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { isFromClub } from '@/navigation/screenArguments'
import { usePageTitle } from '@/navigation/usePageTitle'
import { Button } from '@/ui/buttons/Button'
import { IconButton } from '@/ui/buttons/IconButton'
import { Icon } from '@/ui/icons/Icon'
import { Fade } from '@/ui/layout/Fade'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { FailureMessage } from '@/ui/loading/FailureMessage'
import { MessagePage } from '@/ui/loading/MessagePage'
import { Spinner } from '@/ui/loading/Spinner'
import { useNewFailure } from '@/ui/loading/useNewFailure'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { Dialog } from '@/ui/sheets/Dialog'
import { textVariants } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { space, useScreen, useTheme } from '@/ui/theme'
import { useClub } from '../ClubScope'
import { isRefusal } from '../data/isRefusal'
import { ClubLogo } from '../frame/ClubLogo'
import { CollapsingPage } from '../frame/CollapsingPage'
import { FoldedTerms } from '../frame/FoldedTerms'
import { tierOf } from '../frame/tiers'
import { useScreenView } from '../frame/useScreenView'
import { useSending } from '../frame/useSending'
import { useClubDoor } from '../member/useClubDoor'
import type { ClubMission } from './ChallengesProvider'
import { useMissions } from './useMissions'

/** One of the club's tasks, opened from the club or by a link. Who isn't known to the club yet is asked on joining in. */
export const DetailChallengeView = observer(function DetailChallengeView() {
  const { isOpenToGuests, members, session } = useClub()
  const { entry, isActive } = usePage()
  const router = useRouter()
  const { roles } = useTheme()
  const head = useHead()
  const list = useMissions()
  const { value: missions, isLoading, ask } = list
  const failure = useNewFailure(list, isActive)
  const mission = missions?.find(({ idMission }) => String(idMission) === entry.params.challengeId)
  const isMember = members.isClubUserLoggedIn
  const mayLook = session.isSignedIn || isOpenToGuests
  const isComing = mayLook && !failure && (isLoading || !missions)
  // Of the tasks for some members the club tells nobody else, or it tells others nothing at all.
  const isShut = !isMember && !mission && !isComing && (!failure || isRefusal(failure))
  const door = useClubDoor({ opensByItself: isShut })
  usePageTitle(mission?.title ?? 'Misión')
  const { isLandscape } = useScreen()
  const view = isFromClub(entry) ? 'DetailChallengeView' : 'DetailChallengeByIdView'
  // Whoever turns the device sees it anew.
  useScreenView('Club_Challenges', view, isLandscape)
  return (
    <View style={[styles.page, { backgroundColor: roles.background }]}>
      {mission ? (
        <Challenge
          mission={mission}
          isWaiting={!isMember && members.isBusy}
          onJoin={(join) => (isMember ? join() : door.openFor(join))}
        />
      ) : (
        <>
          <View style={{ height: head.height }}>
            <Head text={isComing ? 'Cargando misión...' : undefined} />
          </View>
          {isShut ? (
            <MessagePage
              icon="gift"
              title="Esta misión es para socios"
              isPageTitle
              action={{ label: 'Ingresar al club', onPress: door.open }}
            />
          ) : isComing ? (
            <Spinner style={styles.page} />
          ) : failure ? (
            <FailureMessage failure={failure} title="No pudimos cargar la misión" isPageTitle onRetry={ask} />
          ) : (
            <MessagePage
              icon="warning"
              title="No se pudo encontrar la misión solicitada"
              isPageTitle
              action={{ label: 'Volver', onPress: router.back }}
            />
          )}
        </>
      )}
      <IconButton
        icon="back"
        label="Volver"
        color={roles.accent}
        style={[styles.back, { top: head.top, left: head.left, backgroundColor: roles.raised }]}
        onPress={router.back}
      />
      {door.sheets}
    </View>
  )
})

function useHead() {
  const { top, left } = useSafeInsets()
  const { height } = useScreen()
  return {
    height: Math.min(220, height * 0.4) + top,
    strip: top + 60,
    // Where the way back of a benefit's page is.
    top: top + space.s,
    left: left + space.m,
  }
}

/** The same before and after the task is there. */
function Head({ text }: { text?: string }) {
  return (
    <View style={styles.head}>
      <Fade direction="right" colors={['#0B5891', '#1276B1']} style={StyleSheet.absoluteFill} />
      <View style={styles.breeze}>
        <Icon name="wind" size={260} color="rgba(255, 255, 255, 0.16)" />
      </View>
      {text && (
        <AppTranslatableText variant="label" role="status" style={styles.coming}>
          {text}
        </AppTranslatableText>
      )}
      <ClubLogo width={120} color="#FFFFFF" ground="rgba(255, 255, 255, 0.18)" />
    </View>
  )
}

interface ChallengeProps {
  mission: ClubMission
  /** The club is being asked who the reader is. */
  isWaiting: boolean
  onJoin: (join: () => void) => void
}

function Challenge({ mission, isWaiting, onJoin }: ChallengeProps) {
  const { challenges, openLink } = useClub()
  const router = useRouter()
  const { bottom } = useSafeInsets()
  const { width } = useScreen()
  const { height, strip } = useHead()
  const { send, isSending, isSeen, failure, forgetFailure } = useSending()
  const snackBars = useSnackBars()
  const [outcome, setOutcome] = useState<string>()
  const join = () =>
    void send(async () => {
      const said = await challenges.registerChallenge(mission)
      if (isSeen()) setOutcome(said)
      else snackBars.show(said)
    })
  const leave = () => {
    setOutcome(undefined)
    router.back()
  }
  return (
    <>
      <CollapsingPage
        height={height}
        strip={strip}
        head={<Head />}
        style={{ paddingBottom: space.xl + bottom }}
      >
        <View style={[styles.content, { width: Math.min(width, 680) }]}>
          <View style={styles.names}>
            <AppTranslatableText variant="headline" role="heading" aria-level={1}>
              {mission.title}
            </AppTranslatableText>
            <AppTranslatableText>{mission.reward}</AppTranslatableText>
            <AppTranslatableText variant="label" tone="textSecondary">
              {tierOf(mission.idSegment).detailLabel}
            </AppTranslatableText>
          </View>
          {/* Not justified: in a narrow column words would stand far apart. */}
          <HtmlText
            fadesUntilTranslated
            html={mission.mechanics}
            style={textVariants.body}
            family="IBMPlexSans"
            onLink={openLink}
          />
          <View style={styles.joining}>
            <Button
              label="Participar"
              kind="outlined"
              onPress={() => onJoin(join)}
              busy={isSending || isWaiting}
              wide
            />
            <FoldedTerms html={mission.termsConditions} />
          </View>
        </View>
      </CollapsingPage>
      <Dialog isOpen={outcome !== undefined} onClose={leave} title="Todo listo" message={outcome} />
      <Dialog
        isOpen={failure !== undefined}
        onClose={forgetFailure}
        title="No pudimos inscribirte"
        message={failure}
      />
    </>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  head: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', padding: space.l, overflow: 'hidden' },
  breeze: { position: 'absolute', right: -40, top: -20 },
  coming: { ...font('IBMPlexSans', 700), marginBottom: space.l, color: '#FFFFFF' },
  content: { alignSelf: 'center', gap: space.xl, padding: space.xl },
  names: { gap: space.s },
  joining: { gap: 10 },
  back: { position: 'absolute' },
})
