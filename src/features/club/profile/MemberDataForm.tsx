import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ClubUser } from '@/core/storage/ClubUser'
import { Button } from '@/ui/buttons/Button'
import { FormWarning } from '@/ui/fields/FormWarning'
import { TextField } from '@/ui/fields/TextField'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { space } from '@/ui/theme'
import { useClub } from '../ClubScope'
import { useFields } from '../frame/useFields'
import { useSending } from '../frame/useSending'
import type { ClubDocument } from '../member/ClubUser'
import { DocumentFields } from '../member/DocumentFields'
import { longestName, type TypeDocument, validateClubDocument } from '../member/documents'

interface Draft {
  firstName?: string
  lastName?: string
  type?: TypeDocument
  number?: string
}

/** The member's own data: as the account has them, but for what the reader has changed and not saved yet. */
export function MemberDataForm({ user, document }: { user: ClubUser; document: ClubDocument }) {
  const { members } = useClub()
  const snackBars = useSnackBars()
  const { send, isSending, failure, forgetFailure } = useSending()
  const [draft, setDraft] = useState<Draft>({})
  const { firstName, lastName, type, number } = {
    firstName: user.namePartner,
    lastName: user.lastName ?? '',
    ...document,
    ...draft,
  }

  const { field, check } = useFields({
    firstName: firstName.trim() === '' ? 'El nombre es requerido' : undefined,
    lastName: lastName.trim() === '' ? 'El apellido es requerido' : undefined,
    document: validateClubDocument(number, type),
  })
  const change = (changes: Draft) => {
    // Phones may fill in several fields at once.
    setDraft((now) => ({ ...now, ...changes }))
    forgetFailure()
  }
  const save = async () => {
    if (!check()) return
    const names = { firstName: firstName.trim(), lastName: lastName.trim() }
    if (!(await send(() => members.correct({ type, number: number.trim() }, names)))) return
    setDraft({})
    snackBars.show('Datos actualizados correctamente')
  }
  return (
    <View style={styles.form}>
      <TextField
        {...field('firstName')}
        label="Nombre"
        placeholder="Ingresa tu nombre"
        value={firstName}
        onChangeText={(text) => change({ firstName: text })}
        autoComplete="given-name"
        maxLength={longestName}
        editable={!isSending}
      />
      <TextField
        {...field('lastName')}
        label="Apellido"
        placeholder="Ingresa tu apellido"
        value={lastName}
        onChangeText={(text) => change({ lastName: text })}
        autoComplete="family-name"
        maxLength={longestName}
        editable={!isSending}
      />
      <DocumentFields
        {...field('document')}
        type={type}
        number={number}
        onChange={(newType, newNumber) => change({ type: newType, number: newNumber })}
        disabled={isSending}
      />
      <FormWarning text={failure} />
      <Button label="Guardar" onPress={save} busy={isSending} wide />
    </View>
  )
}

const styles = StyleSheet.create({ form: { gap: space.l } })
