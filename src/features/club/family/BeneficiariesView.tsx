import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { usePageTitle } from '@/navigation/usePageTitle'
import { Button } from '@/ui/buttons/Button'
import { BackArrowAppBar } from '@/ui/layout/BackArrowAppBar'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { PageScroll } from '@/ui/lists/PageScroll'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space, useTheme } from '@/ui/theme'
import { useClub } from '../ClubScope'
import { useClubMargin } from '../frame/ClubPage'
import { useClubDoor } from '../member/useClubDoor'
import { BeneficiariesList } from './BeneficiariesList'
import { InvitationSent } from './InvitationDialogs'
import { RegisterBeneficiary } from './RegisterBeneficiary'

/** Whom the member lets share what they get. */
export const BeneficiariesView = observer(function BeneficiariesView() {
  const { analytics, beneficiaries, members } = useClub()
  const { isActive } = usePage()
  const router = useRouter()
  const { roles } = useTheme()
  const { bottom } = useSafeInsets()
  const margin = useClubMargin()
  const door = useClubDoor({ opensByItself: true })
  const [sent, setSent] = useState<{ email: string; isAgain: boolean }>()
  usePageTitle('Beneficiarios')
  useEffect(() => {
    if (isActive) analytics.logScreenView('Club_Register_Beneficiary', 'BeneficiariesView')
  }, [isActive, analytics])
  useEffect(() => beneficiaries.closeForm, [beneficiaries])
  return (
    <View style={[styles.page, { backgroundColor: roles.background }]}>
      <BackArrowAppBar title="Beneficiarios" onBack={router.back} />
      <PageScroll contentContainerStyle={{ marginHorizontal: margin, paddingBottom: bottom }}>
        <View style={styles.content}>
          <AppTranslatableText>
            Invita a familiares o amigos para que sean tus beneficiarios y comiencen a ahorrar en grande
          </AppTranslatableText>
          {members.isClubUserLoggedIn ? (
            <BeneficiariesList
              onOpenForm={beneficiaries.openForm}
              onLeave={() => (router.canGoBack ? router.back() : router.goNamed('club-profile'))}
            />
          ) : (
            <Button label="Ingresar al club" onPress={door.open} />
          )}
        </View>
      </PageScroll>
      <RegisterBeneficiary onSent={(email, isAgain) => setSent({ email, isAgain })} />
      <InvitationSent email={sent?.email} isAgain={sent?.isAgain} onClose={() => setSent(undefined)} />
      {door.sheets}
    </View>
  )
})

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: space.l, padding: space.l },
})
