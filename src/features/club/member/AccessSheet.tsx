import { useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { describeRequestError } from '@/core/network/failures/describeRequestError'
import { Button } from '@/ui/buttons/Button'
import { useConnection } from '@/ui/loading/useReloadOnReturn'
import { Sheet } from '@/ui/sheets/Sheet'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space } from '@/ui/theme'
import { useClub } from '../ClubScope'
import { DocumentFields } from './DocumentFields'
import { type TypeDocument, validateClubDocument } from './documents'

interface AccessSheetProps {
  isOpen: boolean
  onClose: () => void
  /** The reader is no member yet, and would like to be one. */
  onJoin: () => void
}

/** Asks for the document by which the club knows its members. */
export function AccessSheet({ isOpen, onClose, onJoin }: AccessSheetProps) {
  return (
    <Sheet isOpen={isOpen} onClose={onClose} title="Acceso">
      <AccessForm onDone={onClose} onJoin={onJoin} />
    </Sheet>
  )
}

function AccessForm({ onDone, onJoin }: { onDone: () => void; onJoin: () => void }) {
  const { members } = useClub()
  const connection = useConnection()
  const [type, setType] = useState<TypeDocument>()
  const [number, setNumber] = useState('')
  const [error, setError] = useState<string>()
  const [isSubmitting, setIsSubmitting] = useState(false)

  const change = (newType: TypeDocument | undefined, newNumber: string) => {
    setType(newType)
    setNumber(newNumber)
    setError(undefined)
  }
  const submit = async () => {
    if (isSubmitting) return
    const problem = type ? validateClubDocument(number, type) : 'Tipo de documento no seleccionado'
    setError(problem)
    if (problem || !type) return
    Keyboard.dismiss()
    setIsSubmitting(true)
    try {
      await members.authenticate({ type, number: number.trim() })
      onDone()
    } catch (failure) {
      setError(describeRequestError(failure, connection.isDeviceOffline))
    } finally {
      setIsSubmitting(false)
    }
  }
  return (
    <View style={styles.form}>
      <AppTranslatableText variant="summary">Ingresa tus datos para acceder.</AppTranslatableText>
      <DocumentFields
        type={type}
        number={number}
        onChange={change}
        error={error}
        disabled={isSubmitting}
        onSubmit={submit}
      />
      <Button label="Ingresar" onPress={submit} busy={isSubmitting} wide />
      <View style={styles.join}>
        <AppTranslatableText variant="summary">¿Todavía no eres socio?</AppTranslatableText>
        <Button label="Únete al club" kind="link" onPress={onJoin} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  form: { gap: space.l },
  join: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
})
