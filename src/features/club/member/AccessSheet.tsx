import { useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { Sheet } from '@/ui/sheets/Sheet'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space } from '@/ui/theme'
import { useClub } from '../ClubScope'
import { useSending } from '../frame/useSending'
import { DocumentFields } from './DocumentFields'
import { type TypeDocument, validateClubDocument } from './documents'

interface AccessSheetProps {
  /** It goes by itself once the club knows the reader. */
  isOpen: boolean
  onClose: () => void
  /** The reader is no member yet, and would like to be one. */
  onJoin: () => void
}

/** Asks for the document by which the club knows its members. */
export function AccessSheet({ isOpen, onClose, onJoin }: AccessSheetProps) {
  return (
    <Sheet isOpen={isOpen} onClose={onClose} title="Acceso" icon="login">
      <AccessForm onJoin={onJoin} />
    </Sheet>
  )
}

function AccessForm({ onJoin }: { onJoin: () => void }) {
  const { members } = useClub()
  const { send, isSending, failure, forgetFailure } = useSending()
  const [type, setType] = useState<TypeDocument>()
  const [number, setNumber] = useState('')
  const [problem, setProblem] = useState<string>()

  /** What is too short or missing is said to whoever sends it, not while they are still writing. */
  const change = (newType: TypeDocument | undefined, newNumber: string) => {
    setType(newType)
    setNumber(newNumber)
    setProblem(undefined)
    forgetFailure()
  }
  const submit = () => {
    const found = type ? validateClubDocument(number, type) : 'Tipo de documento no seleccionado'
    setProblem(found)
    if (found || !type) return
    Keyboard.dismiss()
    void send(() => members.authenticate({ type, number: number.trim() }))
  }
  return (
    <View style={styles.form}>
      <AppTranslatableText variant="summary">Ingresa tus datos para acceder.</AppTranslatableText>
      <DocumentFields
        type={type}
        number={number}
        onChange={change}
        error={problem ?? failure}
        disabled={isSending}
        onSubmit={submit}
      />
      <Button label="Ingresar" onPress={submit} busy={isSending} wide />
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
