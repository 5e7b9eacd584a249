import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useRouter } from '@/navigation/RouterScope'
import { Button } from '@/ui/buttons/Button'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space } from '@/ui/theme'
import { useClub } from '../ClubScope'
import { ClubPage } from '../frame/ClubPage'
import { useScreenView } from '../frame/useScreenView'
import { useClubDoor } from '../member/useClubDoor'
import { BeneficiariesList } from './BeneficiariesList'
import { InvitationSent } from './InvitationDialogs'
import { RegisterBeneficiary } from './RegisterBeneficiary'

/** Whom the member lets share what they get. */
export const BeneficiariesView = observer(function BeneficiariesView() {
  const { beneficiaries, members } = useClub()
  const router = useRouter()
  const door = useClubDoor({ opensByItself: true })
  const [sent, setSent] = useState<{ email: string; isAgain: boolean }>()
  useScreenView('Club_Register_Beneficiary', 'BeneficiariesView')
  useEffect(() => beneficiaries.closeForm, [beneficiaries])
  return (
    <ClubPage title="Beneficiarios" door={door} backTitle="Beneficiarios">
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
          <Button label="Ingresar al club" onPress={door.open} busy={members.isBusy} />
        )}
      </View>
      <RegisterBeneficiary onSent={(email, isAgain) => setSent({ email, isAgain })} />
      <InvitationSent email={sent?.email} isAgain={sent?.isAgain} onClose={() => setSent(undefined)} />
    </ClubPage>
  )
})

const styles = StyleSheet.create({ content: { gap: space.l, padding: space.xl } })
