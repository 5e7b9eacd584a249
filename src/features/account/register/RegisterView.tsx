import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { usePage } from '@/navigation/RouterScope'
import { accountText } from '@/navigation/screenArguments'
import { Button } from '@/ui/buttons/Button'
import { CountryField } from '@/ui/fields/CountryField'
import { FormWarning } from '@/ui/fields/FormWarning'
import { TextField } from '@/ui/fields/TextField'
import { useGrowth } from '@/ui/text/useGrowth'
import { space } from '@/ui/theme'
import { useAccount } from '../AccountScope'
import { FormPage } from '../ground/FormPage'
import { useFormProblem } from '../ground/useFormProblem'
import { Consents } from './Consents'
import { isComplete, type RegisterForm, registrationOf, registrationProblem } from './registration'

/** With larger letters the number has a line of its own. */
const numberRoom = 90

const emptyForm = { password: '', phone: '', acceptsTerms: false, acceptsDataProcessing: false }

export const RegisterView = observer(function RegisterView() {
  const { auth, analytics, countries, pages } = useAccount()
  const email = accountText(usePage().entry)
  const growth = useGrowth()
  const problem = useFormProblem<'email' | 'password' | 'phone'>()
  const [form, setForm] = useState<RegisterForm>({ ...emptyForm, email })
  // Phones may fill in several fields at once.
  const change = (changes: Partial<RegisterForm>) => setForm((now) => ({ ...now, ...changes }))

  useEffect(() => {
    auth.clearError()
    analytics.screenView('Sign_Up', 'RegisterView')
    void countries.loadOnce()
  }, [auth, analytics, countries])

  const submit = async () => {
    if (auth.isLoading) return
    problem.clear()
    const phoneCode = countries.selectedCountry?.phoneCode
    const wrong = registrationProblem(form, phoneCode)
    if (wrong) return problem.show(wrong.field, wrong.text)
    if (!(await auth.register(registrationOf(form, phoneCode))))
      return problem.show('form', auth.errorMessage)
    void pages.completeRegistration()
  }

  return (
    <FormPage title="Registro" words="Diligencia tus datos para finalizar">
      <TextField
        {...problem.input('email', 'password')}
        label="Correo electrónico"
        placeholder="Email"
        value={form.email}
        onChangeText={(email) => change({ email })}
        inputMode="email"
        autoComplete="username"
      />
      <TextField
        {...problem.input('password', 'phone')}
        label="Contraseña"
        placeholder="Contraseña"
        hint="Al menos 6 caracteres"
        value={form.password}
        onChangeText={(password) => change({ password })}
        secureTextEntry
        autoComplete="new-password"
      />
      <View style={styles.phone}>
        {/* Kept free while they are on their way: the number beside it is being written already. */}
        {!countries.isMissing && (
          <View style={styles.country}>
            {countries.selectedCountry && (
              <CountryField
                label="Indicativo"
                countries={countries.countries}
                selected={countries.selectedCountry}
                onSelect={countries.select}
              />
            )}
          </View>
        )}
        <View style={[styles.number, { flexBasis: numberRoom * growth }]}>
          <TextField
            {...problem.input('phone')}
            label="Teléfono"
            placeholder="Teléfono"
            value={form.phone}
            onChangeText={(phone) => change({ phone })}
            inputMode="tel"
            autoComplete="tel-national"
            textContentType="telephoneNumber"
            onSubmitEditing={() => isComplete(form) && void submit()}
          />
        </View>
      </View>
      <Consents form={form} onChange={change} />
      <FormWarning text={problem.at('form')} />
      <Button
        label="Crear una cuenta"
        busy={auth.isLoading}
        disabled={!isComplete(form)}
        onPress={() => void submit()}
        wide
      />
    </FormPage>
  )
})

const styles = StyleSheet.create({
  phone: { flexDirection: 'row', flexWrap: 'wrap', gap: space.m },
  country: { width: 136 },
  number: { flexGrow: 1 },
})
