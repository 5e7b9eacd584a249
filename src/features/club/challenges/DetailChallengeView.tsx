import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { describeRequestError } from '@/core/network/failures/describeRequestError'
import { HtmlText } from '@/features/news/html/HtmlText'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { usePageTitle } from '@/navigation/usePageTitle'
import { Button } from '@/ui/buttons/Button'
import { IconButton } from '@/ui/buttons/IconButton'
import { Icon } from '@/ui/icons/Icon'
import { BackArrowAppBar } from '@/ui/layout/BackArrowAppBar'
import { Fade } from '@/ui/layout/Fade'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { FailureMessage } from '@/ui/loading/FailureMessage'
import { MessagePage } from '@/ui/loading/MessagePage'
import { Spinner } from '@/ui/loading/Spinner'
import { useConnection } from '@/ui/loading/useReloadOnReturn'
import { Dialog } from '@/ui/sheets/Dialog'
import { textVariants } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space, useScreen, useTheme } from '@/ui/theme'
import { useClub } from '../ClubScope'
import { ClubLogo } from '../frame/ClubLogo'
import { CollapsingPage } from '../frame/CollapsingPage'
import { FoldedTerms } from '../frame/FoldedTerms'
import { tierOf } from '../frame/tiers'
import { useClubDoor } from '../member/useClubDoor'
import type { ClubMission } from './ChallengesProvider'

/** One of the club's tasks, opened from the club or by a link. */
export const DetailChallengeView = observer(function DetailChallengeView() {
  const { analytics, challenges, members } = useClub()
  const { entry, isActive } = usePage()
  const router = useRouter()
  const { roles } = useTheme()
  const id = entry.params.challengeId ?? ''
  const door = useClubDoor({ opensByItself: true })
  const [answer, setAnswer] = useState<{ mission?: ClubMission; failure?: unknown }>()
  const isMember = members.isClubUserLoggedIn
  const mission = answer?.mission
  usePageTitle(mission?.title ?? 'Misión')
  useEffect(() => {
    if (isActive) analytics.logScreenView('Club_Challenges', 'DetailChallengeView')
  }, [isActive, analytics])

  const load = useCallback(async () => {
    setAnswer(undefined)
    setAnswer(
      await challenges.getMissionById(id).then(
        (found) => ({ mission: found }),
        (failure) => ({ failure }),
      ),
    )
  }, [challenges, id])
  useEffect(() => {
    if (isMember) void load()
  }, [isMember, load])
  return (
    <View style={[styles.page, { backgroundColor: roles.background }]}>
      {mission ? (
        <Challenge mission={mission} />
      ) : (
        <>
          <BackArrowAppBar onBack={router.back} />
          {!isMember ? (
            <MessagePage
              icon="gift"
              title="Esta misión es para socios"
              isPageTitle
              action={{ label: 'Ingresar al club', onPress: door.open }}
            />
          ) : !answer ? (
            <Spinner style={styles.page} />
          ) : answer.failure ? (
            <FailureMessage
              failure={answer.failure}
              title="No pudimos cargar la misión"
              isPageTitle
              onRetry={load}
            />
          ) : (
            <MessagePage
              icon="gift"
              title="No se pudo encontrar la misión solicitada"
              isPageTitle
              action={{ label: 'Volver', onPress: router.back }}
            />
          )}
        </>
      )}
      {door.sheets}
    </View>
  )
})

function Challenge({ mission }: { mission: ClubMission }) {
  const { challenges, openLink } = useClub()
  const connection = useConnection()
  const router = useRouter()
  const { top, bottom } = useSafeInsets()
  const { width, height } = useScreen()
  const [isBusy, setIsBusy] = useState(false)
  const [said, setSaid] = useState<{ isDone: boolean; text: string }>()
  const { colors } = tierOf(mission.idSegment)
  const column = Math.min(width, 680)
  const join = async () => {
    setIsBusy(true)
    try {
      setSaid({ isDone: true, text: await challenges.registerChallenge(mission) })
    } catch (error) {
      setSaid({ isDone: false, text: describeRequestError(error, connection.isDeviceOffline) })
    } finally {
      setIsBusy(false)
    }
  }
  const close = () => {
    setSaid(undefined)
    if (said?.isDone) router.back()
  }
  return (
    <>
      <CollapsingPage
        height={Math.min(220, height * 0.4) + top}
        strip={top + 60}
        head={
          <View style={styles.head}>
            <Fade direction="right" colors={colors} style={StyleSheet.absoluteFill} />
            <View style={styles.breeze}>
              <Icon name="wind" size={260} color="rgba(255, 255, 255, 0.16)" />
            </View>
            <ClubLogo color="#FFFFFF" size={22} />
          </View>
        }
        style={{ paddingBottom: space.xxl + bottom }}
      >
        <View style={[styles.content, { width: column }]}>
          <AppTranslatableText variant="headline" role="heading" aria-level={1}>
            {mission.title}
          </AppTranslatableText>
          <AppTranslatableText variant="smallTitle">{mission.reward}</AppTranslatableText>
          <AppTranslatableText variant="label" tone="textSecondary">
            {tierOf(mission.idSegment).detailLabel}
          </AppTranslatableText>
          <HtmlText
            html={mission.mechanics}
            style={textVariants.body}
            family="IBMPlexSans"
            onLink={openLink}
          />
          <Button label="Participar" onPress={join} busy={isBusy} wide />
          <FoldedTerms html={mission.termsConditions} />
        </View>
      </CollapsingPage>
      <IconButton
        icon="back"
        label="Volver"
        color="#FFFFFF"
        style={[styles.back, { top: top + space.s }]}
        onPress={router.back}
      />
      <Dialog
        isOpen={said !== undefined}
        onClose={close}
        title={said?.isDone ? 'Todo listo' : 'No pudimos inscribirte'}
        message={said?.text}
        confirm={{ label: 'Entendido', onPress: close }}
      />
    </>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  head: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', padding: space.l, overflow: 'hidden' },
  breeze: { position: 'absolute', right: -40, top: -20 },
  content: { alignSelf: 'center', gap: space.l, padding: space.xl },
  back: { position: 'absolute', left: space.m, backgroundColor: 'rgba(0, 20, 35, 0.4)' },
})
