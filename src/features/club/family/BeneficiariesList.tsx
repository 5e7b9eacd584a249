import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { FailureMessage } from '@/ui/loading/FailureMessage'
import { Spinner } from '@/ui/loading/Spinner'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space } from '@/ui/theme'
import { useClub } from '../ClubScope'
import { useForMember } from '../member/useForMember'
import { BeneficiaryCard } from './BeneficiaryCard'
import { type ClubBeneficiary, isSamePerson } from './ClubBeneficiary'
import { useBeneficiaryActions } from './useBeneficiaryActions'

/** The people who share the club with the member, and the way to invite more. */
export const BeneficiariesList = observer(function BeneficiariesList({
  onOpenForm,
  onLeave,
}: {
  onOpenForm: (person?: ClubBeneficiary) => void
  /** Leads back to the member's profile, where that isn't what they see. */
  onLeave?: () => void
}) {
  const { beneficiaries: provider } = useClub()
  const { beneficiaries, busyWith, isFull, list } = provider
  const { actions, dialogs } = useBeneficiaryActions(onOpenForm, onLeave)
  useForMember(list.ask)
  return (
    <View style={styles.content}>
      {beneficiaries && beneficiaries.length > 0 && (
        <View role="list" style={styles.list}>
          {beneficiaries.map((person) => (
            <BeneficiaryCard
              key={person.document}
              person={person}
              isBusy={busyWith !== undefined && isSamePerson(busyWith, person)}
              {...actions}
            />
          ))}
        </View>
      )}
      {list.failure && !list.isLoading ? (
        <FailureMessage
          failure={list.failure}
          title="No pudimos cargar tus beneficiarios"
          onRetry={list.ask}
          fillsPage={false}
        />
      ) : (
        !beneficiaries && <Spinner style={styles.waiting} />
      )}
      {isFull && (
        <AppTranslatableText variant="summary">
          Por el momento no puedes agregar más beneficiarios, ya cuentas con el cupo máximo de inscritos.
        </AppTranslatableText>
      )}
      <Button
        label="Añadir beneficiario"
        icon="userAdd"
        kind="outlined"
        disabled={isFull || !beneficiaries}
        onPress={() => onOpenForm()}
        wide
      />
      {dialogs}
    </View>
  )
})

const styles = StyleSheet.create({
  content: { gap: space.l },
  list: { gap: space.m },
  waiting: { height: 96 },
})
