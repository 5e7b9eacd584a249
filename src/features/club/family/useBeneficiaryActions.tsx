import { type ReactNode, useState } from 'react'
import { describeRequestError } from '@/core/network/failures/describeRequestError'
import { useConnection } from '@/ui/loading/useReloadOnReturn'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { Dialog } from '@/ui/sheets/Dialog'
import { AppText } from '@/ui/text/AppText'
import { useClub } from '../ClubScope'
import type { BeneficiaryActions } from './BeneficiaryCard'
import { type ClubBeneficiary, displayName } from './ClubBeneficiary'
import { InvitationSent, Recipient } from './InvitationDialogs'

type Question =
  | { kind: 'remove' | 'resend' | 'removed' | 'sent'; person: ClubBeneficiary }
  | { kind: 'kept'; person: ClubBeneficiary; why: string }

/** What a member can do about the people whom they have invited, with the questions that belong to it. */
export function useBeneficiaryActions(edit: BeneficiaryActions['edit']): {
  actions: BeneficiaryActions
  dialogs: ReactNode
} {
  const { beneficiaries } = useClub()
  const connection = useConnection()
  const snackBars = useSnackBars()
  const [question, setQuestion] = useState<Question>()
  const close = () => setQuestion(undefined)
  const why = (error: unknown) => describeRequestError(error, connection.isDeviceOffline)

  const remove = async (person: ClubBeneficiary) => {
    close()
    try {
      await beneficiaries.removeBeneficiary(person)
      setQuestion({ kind: 'removed', person })
    } catch (error) {
      setQuestion({ kind: 'kept', person, why: why(error) })
    }
  }
  const resend = async (person: ClubBeneficiary) => {
    close()
    try {
      await beneficiaries.resendInvitation(person)
      setQuestion({ kind: 'sent', person })
    } catch (error) {
      snackBars.show(why(error), { isError: true })
    }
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
          confirm={{ label: 'Volver a mi perfil', onPress: close }}
        />
        <Dialog
          isOpen={kind === 'kept'}
          onClose={close}
          title="Desvinculación no exitosa, inténtalo mas tarde"
          message={question?.kind === 'kept' ? question.why : undefined}
          confirm={{ label: 'Volver a mi perfil', onPress: close }}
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
