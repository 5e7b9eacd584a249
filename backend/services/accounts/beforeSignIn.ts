import { z } from 'zod'
import { type Account, companies } from '../../readers/Accounts'
import { newPasswordLetter } from '../../readers/newPasswordLetter'
import type { Readers } from '../../readers/Readers'
import { networkOf } from '../../server/askers/placeOf'
import { signInByPassword } from '../../server/askers/signInByPassword'
import { Refusal } from '../../server/Refusal'
import { originOf, type Server } from '../../server/Server'
import { client } from './client'
import { countries } from './countries'
import { email, name, password, phone, phoneCode } from './fields'

/** What the app asks before anybody is signed in. */
export function beforeSignIn(server: Server, readers: Readers): void {
  const { accounts, sessions, slips } = readers

  const address = z.object({ email })
  server.post(`/v2/${client}/validateEmailAuth`, { schema: { body: address } }, async ({ raw, body }) => {
    if (accounts.findByEmail(body.email)) return { status: 'ok' }
    await slips.add(networkOf(raw))
    throw new Refusal(404, 'No existe una cuenta con este correo.')
  })

  const credentials = z.object({ email, password: z.string('Escribe tu contraseña.').max(200) })
  server.post(
    `/v2/server/login/${client}/password/basic/jwt`,
    { schema: { body: credentials } },
    async ({ raw, body }) => {
      const reader = await signInByPassword(raw, readers, body.email, body.password)
      if (reader) return { data: await sessions.open(reader) }
      const { entersBy = 'password' } = accounts.findByEmail(body.email) ?? {}
      if (entersBy === 'password') throw new Refusal(401, 'El correo o la contraseña no coinciden.')
      throw new Refusal(
        409,
        `Este correo está registrado con otro método: ingresa con ${companies[entersBy]}.`,
      )
    },
  )

  const registration = z.object({
    email,
    password,
    firstname: name,
    lastname: name,
    telefono: phone.default(''),
    phone_code: phoneCode.default(''),
    terms: z.literal('true', 'Acepta los términos y condiciones para continuar.'),
  })
  server.post(
    `/v2/${client}/user/create/source/default/jwt`,
    { schema: { body: registration } },
    async ({ raw, body }) => {
      const weight = await slips.add(networkOf(raw))
      const { firstname: firstName, lastname: lastName, telefono: phone, phone_code: phoneCode } = body
      const { email, password } = body
      const reader = await accounts.create({ email, password, firstName, lastName, phone, phoneCode }, weight)
      if (!reader) throw new Refusal(409, 'Ya existe una cuenta con este correo.')
      return { status: 'ok' }
    },
  )

  const outsider = z.object({
    identityToken: z.string().max(10_000),
    username: z.string().max(200).default(''),
  })
  for (const company of ['google', 'apple'] as const) {
    server.post(
      `/v2/social/${company}-login/${client}/jwt`,
      { schema: { body: outsider } },
      async ({ body }) => {
        const known = await readers.outside.read(company, body.identityToken, body.username)
        if (!known) throw new Refusal(401, `${companies[company]} no confirmó tu cuenta. Inténtalo de nuevo.`)
        const reader = accounts.enterFromOutside(known)
        if (!reader)
          throw new Refusal(409, 'Este correo ya está registrado con otro método de inicio de sesión.')
        return { data: { ...(await sessions.open(reader)), user: namesOf(reader) } }
      },
    )
  }

  server.post(`/v2/${client}/user/reset`, { schema: { body: address } }, async ({ body }) => {
    newPasswordLetter(readers, body.email)
    return { status: 'ok' }
  })

  server.get('/v2/getCountries', async (request) => ({ countries: countries(originOf(request)) }))
}

function namesOf({ email, firstName, lastName }: Account) {
  return { email, name: `${firstName} ${lastName}`.trim(), username: email }
}
