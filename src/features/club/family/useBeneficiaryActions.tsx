import { type ReactNode, useState } from 'react'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { Dialog } from '@/ui/sheets/Dialog'
import { AppText } from '@/ui/text/AppText'
import { useClub } from '../ClubScope'
import { useSending } from '../frame/useSending'
import type { BeneficiaryActions } from './BeneficiaryCard'
import { type ClubBeneficiary, displayName } from './ClubBeneficiary'
import { InvitationSent, Recipient } from './InvitationDialogs'

interface Question {
  kind: 'remove' | 'removed' | 'kept' | 'resend' | 'sent'
  person: ClubBeneficiary
}

/** What a member can do about the people whom they have invited, with the questions that belong to it. */
export function useBeneficiaryActions(
  edit: BeneficiaryActions['edit'],
  onLeave?: () => void,
): { actions: BeneficiaryActions; dialogs: ReactNode } {
  const { beneficiaries } = useClub()
  const snackBars = useSnackBars()
  const removal = useSending()
  const letter = useSending({ hasForm: false })
  const [question, setQuestion] = useState<Question>()
  const close = () => setQuestion(undefined)
  const leave = () => {
    close()
    onLeave?.()
  }

  const remove = async (person: ClubBeneficiary) => {
    close()
    const isRemoved = await removal.send(() => beneficiaries.removeBeneficiary(person))
    setQuestion({ kind: isRemoved ? 'removed' : 'kept', person })
  }
  const resend = async (person: ClubBeneficiary) => {
    close()
    if (await letter.send(() => beneficiaries.resendInvitation(person))) setQuestion({ kind: 'sent', person })
  }
  const { kind, person } = question ?? {}
  return {
    actions: {
      edit,
      remove: (person) => setQuestion({ kind: 'remove', person }),
      resend: (person) => {
        if (person.email && person.lastName) return setQuestion({ kind: 'resend', person })
        snackBars.show('No tenemos los datos para reenviar la invitación', { isError: true })
      },
    },
    dialogs: (
      <>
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
        />
        <Dialog
          isOpen={kind === 'kept'}
          onClose={close}
          title="Desvinculación no exitosa, inténtalo mas tarde"
          message={removal.failure}
          confirm={{ label: 'Volver a mi perfil', onPress: leave }}
        />
        <Dialog
          isOpen={kind === 'resend'}
          onClose={close}
          title="Reenviar invitación"
          message="Volveremos a enviar la invitación a tu beneficiario al siguiente correo:"
          confirm={{ label: 'Confirmar envio', onPress: () => person && void resend(person) }}
          cancel={{ label: 'Cancelar', onPress: close }}
        >
          <Recipient email={person?.email} />
        </Dialog>
        <InvitationSent email={kind === 'sent' ? person?.email : undefined} isAgain onClose={close} />
      </>
    ),
  }
}
