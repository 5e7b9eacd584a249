import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useBackButton } from '@/navigation/useBackButton'
import { Button } from '@/ui/buttons/Button'
import { BorderedCheckTile } from '@/ui/fields/CheckTile'
import { TextField } from '@/ui/fields/TextField'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space } from '@/ui/theme'
import { useAccount } from '../AccountScope'
import { FormPage } from '../ground/FormPage'
import { BirthDateField } from './BirthDateField'

const genders = ['Femenino', 'Masculino', 'Otro'] as const

function namesProblem(firstName: string, lastName: string): string | undefined {
  if (firstName === '') return 'El nombre es requerido'
  if (firstName.length < 2) return 'El nombre debe tener al menos 2 caracteres'
  if (lastName === '') return 'El apellido es requerido'
  return lastName.length < 2 ? 'El apellido debe tener al menos 2 caracteres' : undefined
}

/** The account is there; here the reader says who they are. */
export const CompleteRegisterView = observer(function CompleteRegisterView() {
  const { auth, analytics, pages } = useAccount()
  const snackBars = useSnackBars()
  const [names, setNames] = useState({ firstName: '', lastName: '' })
  const [gender, setGender] = useState<string>()
  const [birthDate, setBirthDate] = useState<Date>()
  useEffect(() => analytics.screenView('Your_Profile', 'CompleteRegisterView'), [analytics])

  // Behind this page lies only the form that has done its work.
  const leave = useCallback(() => {
    pages.leaveRegistration()
    return true
  }, [pages])
  useBackButton(leave, true)

  const save = async () => {
    const [firstName, lastName] = [names.firstName.trim(), names.lastName.trim()]
    const problem = namesProblem(firstName, lastName)
    if (problem) return snackBars.show(problem, { isError: true })
    if (await auth.updateProfile({ firstName, lastName }, { gender, birthDate })) leave()
    else snackBars.show(auth.errorMessage ?? 'Error', { isError: true })
  }

  return (
    <FormPage
      title="Tu cuenta"
      words={'Ahora haces parte de la comunidad de Kovarelo.\nPersonaliza tu perfil y comienza a explorar.'}
      isFirst
    >
      <TextField
        label="Nombre *"
        placeholder="Ingresa tu nombre"
        value={names.firstName}
        onChangeText={(firstName) => setNames({ ...names, firstName })}
        autoComplete="given-name"
        textContentType="givenName"
      />
      <TextField
        label="Apellido *"
        placeholder="Ingresa tus apellidos"
        value={names.lastName}
        onChangeText={(lastName) => setNames({ ...names, lastName })}
        autoComplete="family-name"
        textContentType="familyName"
      />
      <View role="group" aria-label="Género">
        <AppTranslatableText variant="label" tone="textSecondary" aria-hidden>
          Género
        </AppTranslatableText>
        <View style={styles.genders}>
          {genders.map((each) => (
            <BorderedCheckTile
              key={each}
              title={each}
              checked={gender === each}
              onChanged={(isChosen) => setGender(isChosen ? each : undefined)}
            />
          ))}
        </View>
      </View>
      <BirthDateField value={birthDate} onChange={setBirthDate} />
      <Button label="Guardar" busy={auth.isLoading} onPress={() => void save()} wide />
    </FormPage>
  )
})

const styles = StyleSheet.create({
  genders: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.xl },
})
