import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { describeRequestError } from '@/core/network/failures/describeRequestError'
import { Button } from '@/ui/buttons/Button'
import { TextField } from '@/ui/fields/TextField'
import { useConnection } from '@/ui/loading/useReloadOnReturn'
import { Dialog } from '@/ui/sheets/Dialog'
import { Sheet } from '@/ui/sheets/Sheet'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space, useTheme } from '@/ui/theme'
import { useClub } from '../ClubScope'
import { useFields } from '../frame/useFields'
import { DocumentFields } from '../member/DocumentFields'
import { type BeneficiaryDraft, beneficiaryProblems } from './beneficiaryForm'
import { type ClubBeneficiary, isSamePerson } from './ClubBeneficiary'
import { Recipient } from './InvitationDialogs'

interface RegisterBeneficiaryProps {
  /** The invitation was sent there; `undefined` when only data were corrected. */
  onDone: (email: string | undefined, isAgain: boolean) => void
  /** The person is in, but something is left to do. */
  onHalfDone: (what: string) => void
}

/** The member invites somebody, or corrects whom they have invited. */
export const RegisterBeneficiary = observer(function RegisterBeneficiary(props: RegisterBeneficiaryProps) {
  const { beneficiaries } = useClub()
  const { form, closeForm } = beneficiaries
  return (
    <Sheet
      isOpen={form !== undefined}
      onClose={closeForm}
      title={form?.person ? 'Corregir beneficiario' : 'Añadir beneficiario'}
    >
      <OpenForm {...props} person={form?.person} />
    </Sheet>
  )
})

function OpenForm({ person, onDone, onHalfDone }: RegisterBeneficiaryProps & { person?: ClubBeneficiary }) {
  const { beneficiaries } = useClub()
  const connection = useConnection()
  const { roles } = useTheme()
  const [draft, setDraft] = useState<BeneficiaryDraft>({
    name: person?.name ?? '',
    lastName: person?.lastName ?? '',
    email: person?.email ?? '',
    type: person?.documentType,
    number: person?.document ?? '',
  })
  const [isShowingErrors, setIsShowingErrors] = useState(false)
  const [failure, setFailure] = useState<string>()
  const [isAsking, setIsAsking] = useState(false)
  const [isSubmitting, setIsSubmitting] = useState(false)

  const { field, goToFirst } = useFields<'name' | 'lastName' | 'document' | 'email'>()
  const problems = beneficiaryProblems(draft)
  const hasOtherDocument = person !== undefined && !isSamePerson(person, { document: draft.number })
  if (hasOtherDocument && beneficiaries.isFull)
    problems.document ??=
      'Con el cupo completo, elimina esta invitación y envía otra con el documento correcto.'
  const shown: Partial<typeof problems> = isShowingErrors ? problems : {}
  const change = (changes: Partial<BeneficiaryDraft>) => {
    setDraft({ ...draft, ...changes })
    setFailure(undefined)
  }
  const email = draft.email.trim()

  const submit = async (sendsMail: boolean) => {
    const { type, number } = draft
    if (!type || beneficiaries.isRequesting) return
    setIsAsking(false)
    setIsSubmitting(true)
    const invited = {
      name: draft.name.trim(),
      lastName: draft.lastName.trim(),
      email,
      card: { type, number },
    }
    try {
      const { isMailSent, isFormerGone } = await beneficiaries.requestRegistration(invited, {
        former: person,
        sendsMail,
      })
      beneficiaries.closeForm()
      if (!isMailSent) onHalfDone('Quedó en tu lista, pero el correo no salió. Reenvía la invitación.')
      else if (!isFormerGone) onHalfDone('La invitación anterior sigue en tu lista. Elimínala.')
      else onDone(sendsMail ? email : undefined, person !== undefined)
    } catch (error) {
      setFailure(describeRequestError(error, connection.isDeviceOffline))
    } finally {
      setIsSubmitting(false)
    }
  }
  const press = () => {
    const isComplete = Object.values(problems).every((problem) => problem === undefined)
    setIsShowingErrors(!isComplete)
    if (!isComplete) return goToFirst(problems)
    Keyboard.dismiss()
    // Another document is another invitation: without a letter nobody would know of it.
    if (person && !hasOtherDocument) setIsAsking(true)
    else void submit(true)
  }
  return (
    <View style={styles.form}>
      <TextField
        ref={field('name')}
        label="Nombre"
        value={draft.name}
        onChangeText={(name) => change({ name })}
        autoComplete="off"
        autoCapitalize="words"
        error={shown.name}
      />
      <TextField
        ref={field('lastName')}
        label="Apellido"
        value={draft.lastName}
        onChangeText={(lastName) => change({ lastName })}
        autoComplete="off"
        autoCapitalize="words"
        error={shown.lastName}
      />
      <DocumentFields
        ref={field('document')}
        type={draft.type}
        number={draft.number}
        onChange={(type, number) => change({ type, number })}
        error={shown.document}
        disabled={isSubmitting}
      />
      <TextField
        ref={field('email')}
        label="Correo electrónico"
        value={draft.email}
        onChangeText={(text) => change({ email: text })}
        inputMode="email"
        autoCapitalize="none"
        autoComplete="off"
        error={shown.email}
      />
      {failure !== undefined && (
        <AppTranslatableText role="alert" variant="label" style={{ color: roles.error }}>
          {failure}
        </AppTranslatableText>
      )}
      <Button
        label={person ? 'Guardar y reenviar invitación' : 'Invitar'}
        onPress={press}
        busy={isSubmitting}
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
        title="Reenviar invitación"
        message="Volveremos a enviar la invitación a tu beneficiario al siguiente correo:"
        confirm={{ label: 'Confirmar envio', onPress: () => void submit(true) }}
        cancel={{ label: 'Solo guardar', onPress: () => void submit(false) }}
      >
        <Recipient email={email} />
      </Dialog>
    </View>
  )
}

const styles = StyleSheet.create({ form: { gap: space.l } })
