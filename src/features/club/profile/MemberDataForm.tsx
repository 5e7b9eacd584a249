import { useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { describeRequestError } from '@/core/network/failures/describeRequestError'
import { Button } from '@/ui/buttons/Button'
import { TextField } from '@/ui/fields/TextField'
import { useConnection } from '@/ui/loading/useReloadOnReturn'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { space } from '@/ui/theme'
import { useClub } from '../ClubScope'
import { useFields } from '../frame/useFields'
import type { ClubDocument, ClubUser } from '../member/ClubUser'
import { DocumentFields } from '../member/DocumentFields'
import { type TypeDocument, validateClubDocument } from '../member/documents'

/** The member's own data, as they are until they are saved. */
export function MemberDataForm({ user, document }: { user: ClubUser; document: ClubDocument }) {
  const { members } = useClub()
  const connection = useConnection()
  const snackBars = useSnackBars()
  const [firstName, setFirstName] = useState(user.namePartner)
  const [lastName, setLastName] = useState(user.lastName ?? '')
  const [type, setType] = useState<TypeDocument | undefined>(document.type)
  const [number, setNumber] = useState(document.number)
  const [isShowingErrors, setIsShowingErrors] = useState(false)
  const [failure, setFailure] = useState<string>()
  const [isSaving, setIsSaving] = useState(false)

  const { field, goToFirst } = useFields<'firstName' | 'lastName' | 'document'>()
  const problems = {
    firstName: firstName.trim() === '' ? 'El nombre es requerido' : undefined,
    lastName: lastName.trim() === '' ? 'El apellido es requerido' : undefined,
    document: validateClubDocument(number, type),
  }
  const shown: Partial<typeof problems> = isShowingErrors ? problems : {}
  const save = async () => {
    if (isSaving) return
    const isComplete = Object.values(problems).every((problem) => problem === undefined)
    setIsShowingErrors(!isComplete)
    if (!isComplete || !type) return goToFirst(problems)
    Keyboard.dismiss()
    setFailure(undefined)
    setIsSaving(true)
    try {
      const names = { firstName: firstName.trim(), lastName: lastName.trim() }
      await members.correct({ type, number: number.trim() }, names)
      snackBars.show('Datos actualizados correctamente')
    } catch (error) {
      setFailure(describeRequestError(error, connection.isDeviceOffline))
    } finally {
      setIsSaving(false)
    }
  }
  return (
    <View style={styles.form}>
      <TextField
        ref={field('firstName')}
        label="Nombre"
        placeholder="Ingresa tu nombre"
        value={firstName}
        onChangeText={setFirstName}
        autoComplete="given-name"
        editable={!isSaving}
        error={shown.firstName}
      />
      <TextField
        ref={field('lastName')}
        label="Apellido"
        placeholder="Ingresa tu apellido"
        value={lastName}
        onChangeText={setLastName}
        autoComplete="family-name"
        editable={!isSaving}
        error={shown.lastName}
      />
      <DocumentFields
        ref={field('document')}
        type={type}
        number={number}
        onChange={(newType, newNumber) => {
          setType(newType)
          setNumber(newNumber)
          setFailure(undefined)
        }}
        error={failure ?? shown.document}
        disabled={isSaving}
      />
      <Button label="Guardar" onPress={save} busy={isSaving} wide />
    </View>
  )
}

const styles = StyleSheet.create({ form: { gap: space.l } })
