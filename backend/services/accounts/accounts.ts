import forms from '@fastify/formbody'
import { z } from 'zod'
import { newPasswordLetter } from '../../readers/newPasswordLetter'
import type { Service } from '../../server/Newsroom'
import { Refusal } from '../../server/Refusal'
import { originOf, type Server } from '../../server/Server'
import { bearerToken, whoAsks } from '../../server/whoAsks'
import { client } from './client'
import { countries } from './countries'
import { savedArticles } from './savedArticles'

const email = z.email('Escribe un correo válido.').max(200)
const name = z.string('Escribe tu nombre.').trim().min(1, 'Escribe tu nombre.').max(100)
const password = z.string().min(8, 'La contraseña debe tener al menos 8 caracteres.').max(200)

/** The API for readers' accounts, in the form that the app knows. */
export const accounts: Service = async (server, newsroom) => {
  const { readers } = newsroom
  await server.register(forms)
  await server.register(async (part: Server) => {
    part.addHook('onRequest', async ({ headers }) => {
      if (!/^Basic \S/.test(headers.authorization ?? ''))
        throw new Refusal(401, 'La aplicación no se identificó.')
    })
    forApps(part, newsroom)
  })

  server.get('/v2/verifyjwt', async (request) => {
    const tokens = await readers.sessions.refresh(bearerToken(request))
    if (!tokens) throw new Refusal(401, 'Tu sesión terminó. Vuelve a entrar.')
    return { data: tokens }
  })

  server.get(`/v2/${client}/sso/user-info`, async (request) => {
    const reader = await whoAsks(request, readers)
    const { uid, email, firstName, lastName, phone, phoneCode, documentType, document } = reader
    return {
      data: {
        accessJwtPiano: await readers.sessions.subscriptionToken(reader),
        data: {
          user: {
            uid,
            first_name: firstName,
            last_name: lastName,
            user_name: email,
            email,
            phone,
            phone_code: phoneCode,
            document_type_id: String(documentType),
            document,
          },
        },
      },
    }
  })

  // For the cookie by which the site's own pages know the reader inside the app.
  server.get(`/loginjwt/${client}`, async (request) => {
    await whoAsks(request, readers)
    return { sso_session: bearerToken(request) }
  })

  server.post(`/v2/${client}/sso/logout`, async (request) => {
    await readers.sessions.close(bearerToken(request))
    return { status: 'ok' }
  })

  const names = z.object({ first_name: name, last_name: name })
  server.post(`/v2/${client}/user/edit`, { schema: { body: names } }, async (request) => {
    const { uid } = await whoAsks(request, readers)
    readers.accounts.rename(uid, request.body.first_name, request.body.last_name)
    return { status: 'ok' }
  })

  savedArticles(server, readers)
}

/** What the app asks before anybody is signed in. */
function forApps(server: Server, { readers }: Parameters<Service>[1]): void {
  const { accounts, sessions } = readers

  server.post(
    `/v2/${client}/validateEmailAuth`,
    { schema: { body: z.object({ email }) } },
    async ({ body }) => {
      if (!accounts.findByEmail(body.email)) throw new Refusal(404, 'No existe una cuenta con este correo.')
      return { status: 'ok' }
    },
  )

  const credentials = z.object({ email, password: z.string() })
  server.post(
    `/v2/server/login/${client}/password/basic/jwt`,
    { schema: { body: credentials } },
    async ({ body }) => {
      const reader = await accounts.signIn(body.email, body.password)
      if (!reader) throw new Refusal(401, 'El correo o la contraseña no coinciden.')
      return { data: await sessions.open(reader) }
    },
  )

  const registration = z.object({
    email,
    password,
    firstname: name,
    lastname: name,
    telefono: z.string().max(20).default(''),
    phone_code: z.string().max(5).default(''),
    terms: z.literal('true', 'Acepta los términos y condiciones para continuar.'),
  })
  server.post(
    `/v2/${client}/user/create/source/default/jwt`,
    { schema: { body: registration } },
    async ({ body }) => {
      const { email, password, firstname, lastname, telefono, phone_code } = body
      const reader = await accounts.create({
        email,
        password,
        firstName: firstname,
        lastName: lastname,
        phone: telefono,
        phoneCode: phone_code,
      })
      if (!reader) throw new Refusal(409, 'Ya existe una cuenta con este correo.')
      return { status: 'ok' }
    },
  )

  server.post(`/v2/${client}/user/reset`, { schema: { body: z.object({ email }) } }, async ({ body }) => {
    newPasswordLetter(readers, body.email)
    return { status: 'ok' }
  })

  server.get('/v2/getCountries', async (request) => ({ countries: countries(originOf(request)) }))
}
