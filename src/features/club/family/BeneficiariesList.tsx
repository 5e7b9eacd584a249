import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { FailureMessage } from '@/ui/loading/FailureMessage'
import { Spinner } from '@/ui/loading/Spinner'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space } from '@/ui/theme'
import { useClub } from '../ClubScope'
import { BeneficiaryCard } from './BeneficiaryCard'
import type { ClubBeneficiary } from './ClubBeneficiary'
import { useBeneficiaryActions } from './useBeneficiaryActions'

/** The people who share the club with the member, and the way to invite more. */
export const BeneficiariesList = observer(function BeneficiariesList({
  onOpenForm,
}: {
  onOpenForm: (person?: ClubBeneficiary) => void
}) {
  const { beneficiaries: provider } = useClub()
  const { beneficiaries, failure, isFull, isLoading, loadBeneficiaries } = provider
  const { actions, dialogs } = useBeneficiaryActions(onOpenForm)
  return (
    <View style={styles.content}>
      {beneficiaries && beneficiaries.length > 0 && (
        <View role="list" style={styles.list}>
          {beneficiaries.map((person) => (
            <BeneficiaryCard key={`${person.document} ${person.name}`} person={person} {...actions} />
          ))}
        </View>
      )}
      {failure !== undefined && !isLoading ? (
        <FailureMessage
          failure={failure}
          title="No pudimos cargar tus beneficiarios"
          onRetry={loadBeneficiaries}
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
