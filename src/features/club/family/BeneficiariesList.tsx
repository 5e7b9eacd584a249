import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ownKeys } from '@/core/text/ownKeys'
import { useIsUncovered } from '@/navigation/RouterScope'
import { Button } from '@/ui/buttons/Button'
import { FailureMessage } from '@/ui/loading/FailureMessage'
import { Spinner } from '@/ui/loading/Spinner'
import { useNewFailure } from '@/ui/loading/useNewFailure'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { Dialog } from '@/ui/sheets/Dialog'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space } from '@/ui/theme'
import { useClub } from '../ClubScope'
import { useSending } from '../frame/useSending'
import { useForMember } from '../member/useForMember'
import { BeneficiaryCard } from './BeneficiaryCard'
import { type ClubBeneficiary, displayName, isSamePerson } from './ClubBeneficiary'
import { InvitationSent, Recipient } from './InvitationDialogs'

interface Question {
  kind: 'remove' | 'removed' | 'kept' | 'resend' | 'sent'
  person: ClubBeneficiary
}

interface BeneficiariesListProps {
  onOpenForm: (person?: ClubBeneficiary) => void
  /** Leads back to the member's profile, where that isn't what they see. */
  onLeave?: () => void
}

/** The people who share the club with the member, what can be done about them, and the way to invite more. */
export const BeneficiariesList = observer(function BeneficiariesList({
  onOpenForm,
  onLeave,
}: BeneficiariesListProps) {
  const { beneficiaries: provider } = useClub()
  const { beneficiaries, busyWith, isFull, list } = provider
  const snackBars = useSnackBars()
  const removal = useSending()
  const letter = useSending({ hasForm: false })
  const [question, setQuestion] = useState<Question>()
  const { kind, person } = question ?? {}
  useForMember(list.ask)
  const failure = useNewFailure(list, useIsUncovered())
  // The club may list somebody twice.
  const keyOf = ownKeys()

  const close = () => setQuestion(undefined)
  const leave = () => {
    close()
    onLeave?.()
  }
  // On their profile they are there already.
  const stay = onLeave && { label: 'Cerrar', onPress: close }
  const askToResend = (person: ClubBeneficiary) => {
    if (person.email && person.name && person.lastName) return setQuestion({ kind: 'resend', person })
    snackBars.show('No tenemos los datos para reenviar la invitación', { isError: true })
  }
  const remove = async (person: ClubBeneficiary) => {
    close()
    const isRemoved = await removal.send(() => provider.removeBeneficiary(person))
    setQuestion({ kind: isRemoved ? 'removed' : 'kept', person })
  }
  const resend = async (person: ClubBeneficiary) => {
    close()
    if (await letter.send(() => provider.resendInvitation(person))) setQuestion({ kind: 'sent', person })
  }
  return (
    <View style={styles.content}>
      {beneficiaries && beneficiaries.length > 0 && (
        <View role="list" style={styles.list}>
          {beneficiaries.map((person) => (
            <BeneficiaryCard
              key={keyOf(person.document || displayName(person))}
              person={person}
              isBusy={busyWith !== undefined && isSamePerson(busyWith, person)}
              mustWait={busyWith !== undefined}
              onEdit={() => onOpenForm(person)}
              onRemove={() => setQuestion({ kind: 'remove', person })}
              onResend={() => askToResend(person)}
            />
          ))}
        </View>
      )}
      {failure ? (
        <FailureMessage
          failure={failure}
          title="No pudimos cargar tus beneficiarios"
          onRetry={list.ask}
          fillsPage={false}
        />
      ) : (
        !list.value && <Spinner style={styles.waiting} />
      )}
      {isFull && (
        <AppTranslatableText variant="summary">
          Por el momento no puedes agregar más beneficiarios, ya cuentas con el cupo máximo de inscritos.
        </AppTranslatableText>
      )}
      {/* Not before the list, which would push it away from a finger. */}
      {(list.value || failure !== undefined) && (
        <Button
          label="Añadir beneficiario"
          icon="userAdd"
          kind="outlined"
          // The club knows who is one too many, also while it can't tell whom it lists.
          disabled={isFull}
          onPress={() => onOpenForm()}
          wide
        />
      )}
      <Dialog
        isOpen={kind === 'remove'}
        onClose={close}
        title="¿Estás seguro de que quieres eliminar a tu beneficiario?"
        message="Los datos de tu invitado se perderán"
        confirm={{
          label: 'Sí, deseo eliminar',
          isDestructive: true,
          onPress: () => person && void remove(person),
        }}
        cancel={{ label: 'No, volver a mi perfil', onPress: close }}
      >
        <AppText variant="label">{person && displayName(person)}</AppText>
      </Dialog>
      <Dialog
        isOpen={kind === 'removed'}
        onClose={close}
        title="Desvinculación exitosa, Tu beneficiario fue eliminado"
        confirm={{ label: 'Volver a mi perfil', onPress: leave }}
        cancel={stay}
      />
      <Dialog
        isOpen={kind === 'kept'}
        onClose={close}
        title="Desvinculación no exitosa, inténtalo mas tarde"
        message={removal.failure}
        confirm={{ label: 'Volver a mi perfil', onPress: leave }}
        cancel={stay}
      />
      <Dialog
        isOpen={kind === 'resend'}
        onClose={close}
        icon="mail"
        title="Reenviar invitación"
        message="Volveremos a enviar la invitación a tu beneficiario al siguiente correo:"
        confirm={{ label: 'Confirmar envio', onPress: () => person && void resend(person) }}
        cancel={{ label: 'Cancelar', onPress: close }}
      >
        <Recipient email={person?.email} />
      </Dialog>
      <InvitationSent email={kind === 'sent' ? person?.email : undefined} isAgain onClose={close} />
    </View>
  )
})

const styles = StyleSheet.create({
  content: { gap: space.l },
  list: { gap: space.m },
  waiting: { height: 96 },
})
