import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useBackButton } from '@/navigation/stack/useBackButton'
import { Button } from '@/ui/buttons/Button'
import { BorderedCheckTile } from '@/ui/fields/CheckTile'
import { FormWarning } from '@/ui/fields/FormWarning'
import { TextField } from '@/ui/fields/TextField'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { space } from '@/ui/theme'
import { useAccount } from '../AccountScope'
import { FormPage } from '../ground/FormPage'
import { type FormProblem, useFormProblem } from '../ground/useFormProblem'
import { useWhenBack } from '../ground/useWhenBack'
import { BirthDateField } from './BirthDateField'

const genders = ['Femenino', 'Masculino', 'Otro'] as const

type Name = 'firstName' | 'lastName'

function namesProblem(names: Record<Name, string>): FormProblem<Name> | undefined {
  for (const [field, name] of [
    ['firstName', 'nombre'],
    ['lastName', 'apellido'],
  ] as const) {
    if (names[field] === '') return { field, text: `El ${name} es requerido` }
    if (names[field].length < 2) return { field, text: `El ${name} debe tener al menos 2 caracteres` }
  }
  return undefined
}

/** The account is there; here the reader says who they are. */
export const CompleteRegisterView = observer(function CompleteRegisterView() {
  const { auth, analytics, pages } = useAccount()
  const problem = useFormProblem<Name>()
  const whenBack = useWhenBack()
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
    if (auth.isLoading) return
    problem.clear()
    const written = { firstName: names.firstName.trim(), lastName: names.lastName.trim() }
    const wrong = namesProblem(written)
    if (wrong) return problem.show(wrong.field, wrong.text)
    if (await auth.updateProfile(written, { gender, birthDate })) whenBack(leave)
    else problem.show('form', auth.errorMessage)
  }

  return (
    <FormPage
      title="Tu cuenta"
      words={'Ahora haces parte de la comunidad de Kovarelo.\nPersonaliza tu perfil y comienza a explorar.'}
      isFirst
    >
      <TextField
        {...problem.input('firstName', 'lastName')}
        label="Nombre *"
        placeholder="Ingresa tu nombre"
        value={names.firstName}
        onChangeText={(firstName) => setNames((now) => ({ ...now, firstName }))}
        autoComplete="given-name"
      />
      <TextField
        {...problem.input('lastName')}
        label="Apellido *"
        placeholder="Ingresa tus apellidos"
        value={names.lastName}
        onChangeText={(lastName) => setNames((now) => ({ ...now, lastName }))}
        autoComplete="family-name"
        onSubmitEditing={() => void save()}
      />
      <View role="group" aria-label={useTranslated('Género')}>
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
      <FormWarning text={problem.at('form')} />
      <Button label="Guardar" busy={auth.isLoading} onPress={() => void save()} wide />
      {/* Nobody is held here because a server is ill. */}
      {problem.at('form') !== undefined && (
        <Button label="Continuar sin guardar" kind="text" onPress={leave} wide />
      )}
    </FormPage>
  )
})

const styles = StyleSheet.create({
  genders: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.xl },
})
