import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { FormWarning } from '@/ui/fields/FormWarning'
import { TextField } from '@/ui/fields/TextField'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { Dialog } from '@/ui/sheets/Dialog'
import { Sheet } from '@/ui/sheets/Sheet'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space } from '@/ui/theme'
import { useClub } from '../ClubScope'
import { useFields } from '../frame/useFields'
import { useSending } from '../frame/useSending'
import { DocumentFields } from '../member/DocumentFields'
import { longestName } from '../member/documents'
import type { BeneficiaryForm, Registration } from './BeneficiariesProvider'
import { type BeneficiaryDraft, beneficiaryProblems, draftOf } from './beneficiaryForm'
import { isSamePerson } from './ClubBeneficiary'
import { Recipient } from './InvitationDialogs'

interface RegisterBeneficiaryProps {
  /** The invitation was sent there. */
  onSent: (email: string, isAgain: boolean) => void
}

/**
 * The member invites somebody, or corrects whom they have invited. The form lies over the list: the way back closes it, and
 * the list is where it was.
 */
export const RegisterBeneficiary = observer(function RegisterBeneficiary(props: RegisterBeneficiaryProps) {
  const { beneficiaries } = useClub()
  const { form, isFormOpen, closeForm } = beneficiaries
  return (
    <Sheet
      isOpen={isFormOpen}
      onClose={closeForm}
      title={form.person ? 'Corregir beneficiario' : 'Añadir beneficiario'}
    >
      <OpenForm {...props} form={form} />
    </Sheet>
  )
})

const OpenForm = observer(function OpenForm({
  form,
  onSent,
}: RegisterBeneficiaryProps & { form: BeneficiaryForm }) {
  const { beneficiaries } = useClub()
  const snackBars = useSnackBars()
  const { send, isSending, isSeen, failure, forgetFailure } = useSending()
  const { person } = form
  const [draft, setDraft] = useState<BeneficiaryDraft>(form.draft ?? draftOf(person))
  const [isAsking, setIsAsking] = useState(false)

  const problems = beneficiaryProblems(draft)
  const hasOtherDocument = person !== undefined && !isSamePerson(person, { document: draft.number })
  if (hasOtherDocument && beneficiaries.isFull)
    problems.document ??=
      'Con el cupo completo, elimina esta invitación y envía otra con el documento correcto.'
  const { field, check } = useFields(problems)
  const change = (changes: Partial<BeneficiaryDraft>) => {
    // Phones may fill in several fields at once.
    form.draft = { ...(form.draft ?? draft), ...changes }
    setDraft(form.draft)
    forgetFailure()
  }
  const email = draft.email.trim()

  const submit = async (sendsMail: boolean) => {
    const { type, number } = draft
    if (!type) return
    setIsAsking(false)
    const invited = {
      name: draft.name.trim(),
      lastName: draft.lastName.trim(),
      email,
      card: { type, number },
    }
    let outcome: Registration | undefined
    await send(async () => {
      outcome = await beneficiaries.requestRegistration(invited, { former: person, sendsMail })
    })
    if (!outcome) return
    const wasSeen = isSeen()
    beneficiaries.finishForm(form)
    const problem = whatIsLeft(outcome)
    if (problem) snackBars.showTimed(problem)
    else if (!sendsMail || outcome.hasAccepted) snackBars.show('Beneficiario actualizado')
    else if (wasSeen) onSent(email, person !== undefined)
    // Without the address: it is no business of the translator's.
    else snackBars.show('Invitación enviada')
  }
  const press = () => {
    if (!check()) return
    // Another document is another invitation: without a letter nobody would know of it.
    if (person && !hasOtherDocument) setIsAsking(true)
    else void submit(true)
  }
  return (
    <View style={styles.form}>
      <TextField
        {...field('name')}
        label="Nombre"
        value={draft.name}
        onChangeText={(name) => change({ name })}
        autoComplete="off"
        autoCapitalize="words"
        maxLength={longestName}
      />
      <TextField
        {...field('lastName')}
        label="Apellido"
        value={draft.lastName}
        onChangeText={(lastName) => change({ lastName })}
        autoComplete="off"
        autoCapitalize="words"
        maxLength={longestName}
      />
      <DocumentFields
        {...field('document')}
        type={draft.type}
        number={draft.number}
        onChange={(type, number) => change({ type, number })}
        disabled={isSending}
      />
      <TextField
        {...field('email')}
        label="Correo electrónico"
        value={draft.email}
        onChangeText={(text) => change({ email: text })}
        inputMode="email"
        autoComplete="off"
      />
      <FormWarning text={failure} />
      <Button
        label={person ? 'Guardar y reenviar invitación' : 'Invitar'}
        onPress={press}
        // Also with what a closed form has sent.
        busy={isSending || beneficiaries.busyWith !== undefined}
        wide
      />
      <AppTranslatableText variant="caption">
        * Solamente se podran vincular como beneficiarios personas naturales mayores de 18 años de edad.
      </AppTranslatableText>
      <AppTranslatableText variant="caption">
        * Declaro que cuento con la autorización previa y expresa de mi Beneficiario para ingresar sus datos
        en el presente formulario para ser contactado por el Club Kovarelo Brisala.
      </AppTranslatableText>
      <Dialog
        isOpen={isAsking}
        onClose={() => setIsAsking(false)}
        icon="mail"
        title="Reenviar invitación"
        message="Volveremos a enviar la invitación a tu beneficiario al siguiente correo:"
        confirm={{ label: 'Confirmar envio', onPress: () => void submit(true) }}
        cancel={{ label: 'Solo guardar', onPress: () => void submit(false) }}
      >
        <Recipient email={email} />
      </Dialog>
    </View>
  )
})

/** The person is in, but something is left to do. */
function whatIsLeft({ isMailSent, isFormerGone, hasAccepted }: Registration): string | undefined {
  if (!isMailSent && !hasAccepted) return 'Quedó en tu lista, pero el correo no salió. Reenvía la invitación.'
  return isFormerGone ? undefined : 'La invitación anterior sigue en tu lista. Elimínala.'
}

const styles = StyleSheet.create({ form: { gap: space.l } })
