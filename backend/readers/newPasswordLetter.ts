import { companies } from './Accounts'
import type { Readers } from './Readers'

const newPasswordPath = '/realms/kovarelo/login-actions/new-password'

/**
 * Whoever asks learns nothing about whether there is such an account. The letter greets nobody by name: anybody can
 * have registered the address, with whatever words in place of a name.
 */
export function newPasswordLetter({ accounts, outbox }: Readers, email: string): void {
  const reader = accounts.findByEmail(email)
  // Whoever can't use a key is sent no more letters than others.
  const key = reader && accounts.keyForNewPassword(reader)
  if (!key) return
  if (reader.entersBy !== 'password') {
    const company = companies[reader.entersBy]
    outbox.send({
      to: reader.email,
      subject: 'Cómo ingresar a tu cuenta',
      text: `Hola: tu cuenta no tiene contraseña. Ingresa con el botón de ${company}, como la primera vez.`,
    })
    return
  }
  outbox.send({
    to: reader.email,
    subject: 'Elige una contraseña nueva',
    text: 'Hola: pediste cambiar la contraseña de tu cuenta. El enlace sirve una vez, durante una hora. Si no fuiste tú, no hagas nada.',
    link: {
      text: 'Elegir una contraseña',
      path: `${newPasswordPath}?key=${key}`,
    },
  })
}
