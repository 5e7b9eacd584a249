import { emailProblem } from '@/core/text/isValidEmail'
import type { Registration } from '../data/AuthDatasource'
import type { FormProblem } from '../ground/useFormProblem'

const colombia = '57'

export interface RegisterForm {
  email: string
  password: string
  phone: string
  acceptsTerms: boolean
  acceptsDataProcessing: boolean
}

export function isComplete({ email, password, phone, acceptsTerms, acceptsDataProcessing }: RegisterForm) {
  return email.trim() !== '' && password !== '' && phone !== '' && acceptsTerms && acceptsDataProcessing
}

/** Ten digits in Colombia; every country has its own number of them. */
const isPhoneNumber = (phone: string, code: string) =>
  (code === colombia ? /^\d{10}$/ : /^\d{6,14}$/).test(phone)

/** The first thing that is wrong; nothing when the form can be sent. */
export function registrationProblem(
  form: RegisterForm,
  phoneCode = colombia,
): FormProblem<'email' | 'password' | 'phone'> | undefined {
  const { password } = form
  const phone = form.phone.trim()
  const wrongEmail = emailProblem(form.email.trim())
  if (wrongEmail) return { field: 'email', text: wrongEmail }
  if (password === '') return { field: 'password', text: 'La contraseña es requerida' }
  if (password.length < 6)
    return { field: 'password', text: 'La contraseña debe tener al menos 6 caracteres' }
  if (phone === '') return { field: 'phone', text: 'El número de teléfono es requerido' }
  if (!isPhoneNumber(phone, phoneCode))
    return { field: 'phone', text: 'Por favor ingrese un número de teléfono válido' }
  if (!form.acceptsTerms) return { field: 'form', text: 'Debe aceptar los términos y condiciones' }
  if (!form.acceptsDataProcessing) return { field: 'form', text: 'Debe aceptar el procesamiento de datos' }
  return undefined
}

/** The account API wants names at once. Until the next page asks for the true ones, the address lends them. */
export function registrationOf(form: RegisterForm, phoneCode = colombia): Registration {
  const email = form.email.trim()
  const [name = '', host = ''] = email.split('@')
  return {
    email,
    password: form.password,
    phone: form.phone.trim(),
    phoneCode,
    acceptsTerms: form.acceptsTerms,
    firstName: name.trim() || 'Usuario',
    lastName: host.split('.')[0]?.trim() || 'Kovarelo',
    username: email || `kv_user_${Date.now()}`,
  }
}
