import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import type { ClubUser } from '@/core/storage/ClubUser'
import { useRouter } from '@/navigation/RouterScope'
import { Button } from '@/ui/buttons/Button'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { TranslatableSegmentsText } from '@/ui/text/TranslatableSegmentsText'
import { space, useIsTablet } from '@/ui/theme'
import { useClub } from '../ClubScope'
import { BeneficiariesList } from '../family/BeneficiariesList'
import { ClubPage } from '../frame/ClubPage'
import { useScreenView } from '../frame/useScreenView'
import { ClubMemberCard } from '../member/ClubMemberCard'
import { useClubDoor } from '../member/useClubDoor'
import { MemberDataForm } from './MemberDataForm'

/** Who the member is for the club, and who shares it with them. */
export const ProfileClubView = observer(function ProfileClubView() {
  const { members } = useClub()
  const door = useClubDoor({ opensByItself: true })
  const { user, document } = members
  useScreenView('Club_Profile', 'ProfileClubView')
  return (
    <ClubPage title="Mi perfil del club" door={door}>
      <View style={styles.content}>
        {user && document ? (
          <>
            <ClubMemberCard user={user} />
            <MemberDataForm user={user} document={document} />
            {isHolder(user) && <Family user={user} />}
          </>
        ) : (
          <>
            <AppTranslatableText variant="headline" role="heading" aria-level={1}>
              Tu perfil del club
            </AppTranslatableText>
            <AppTranslatableText>
              Corrige tus datos e invita a tu familia a disfrutar de los mismos beneficios.
            </AppTranslatableText>
            <Button label="Ingresar al club" onPress={door.open} busy={members.isBusy} />
          </>
        )}
      </View>
    </ClubPage>
  )
})

const isHolder = ({ segmentId, partnerType }: ClubUser) => segmentId >= 2 && partnerType === 'Titular'

function Family({ user }: { user: ClubUser }) {
  const { beneficiaries } = useClub()
  const router = useRouter()
  const isHighest = user.segmentId === 3
  const isTablet = useIsTablet()
  return (
    <View style={styles.family}>
      <AppTranslatableText
        variant="label"
        tone="textSecondary"
        role="heading"
        style={isTablet && styles.largeTitle}
      >
        BENEFICIARIOS
      </AppTranslatableText>
      <TranslatableSegmentsText
        variant="summary"
        segments={[
          { text: 'Por ser socio' },
          { text: isHighest ? ' Preferente' : ' Clásico' },
          { text: ' inscribe' },
          { text: isHighest ? ' hasta 4' : ' hasta 2' },
          { text: ' beneficiarios' },
        ]}
      />
      <BeneficiariesList
        onOpenForm={(person) => {
          beneficiaries.openForm(person)
          router.pushNamed('club-beneficiaries')
        }}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  content: { gap: space.xxl, padding: space.xl, paddingBottom: space.xxl },
  family: { gap: space.s },
  largeTitle: { fontSize: 17, lineHeight: 24 },
})
