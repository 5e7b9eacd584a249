import { act, waitFor } from '@testing-library/react-native'
import { publishedConfig } from '../../backend/server/publishedConfig'
import { inWords, type Steps, visit } from '../countedVisit'
import { firebase, project } from './native/firebase'
import { receiveNotification, touchNotification } from './native/push'
import { nativeSide } from './native/state'
import { webView } from './native/webView'
import { Phone } from './Phone'

jest.mock('@/core/config/settings', () => {
  const { settings } = jest.requireActual<typeof import('@/core/config/settings')>('@/core/config/settings')
  return { settings: { ...settings, KEY_ONE_SIGNAL: 'the-app' } }
})
jest.mock('@/features/video/player/useInSight', () => ({ useInSight: () => true }))

async function search(phone: Phone, query: string) {
  await phone.press('Buscar')
  const page = await webView('Buscar')
  await page.load()
  await page.say({ handler: 'onSearchSubmit', id: 's1', args: [{ query }] })
}

test('a long visit is told in its order, each thing once, and of whoever did it', async () => {
  firebase.running.push(project)
  firebase.published = publishedConfig(new Date())
  const phone = await Phone.open()
  const steps: Steps = {
    'opens the paper': () => phone.see(/^Última hora/),
    'goes to a section': () => phone.press('Economía'),
    'reads an article there': () => phone.press(/^Noticia/),
    async 'listens to it'() {
      await phone.press('Escuchar artículo')
      await phone.press('Pausar')
    },
    'goes on to what the article recommends': async () => {
      await phone.goBack()
      await phone.press(/^El primer tren del metro/)
    },
    async 'looks at the opinion'() {
      await phone.goBack()
      await phone.goBack()
      await phone.press('Opinión')
    },
    'goes back to the news': () => phone.press('Hoy'),
    'searches for something': () => search(phone, 'agua'),
    async 'watches a film'() {
      await phone.goBack()
      await phone.press('En Vídeo')
    },
    async 'opens what a notification was about'() {
      await phone.press('Portada')
      const notification = { notificationId: 'n-1', title: 'El río vuelve', body: 'A su cauce' }
      await act(async () => receiveNotification({ ...notification, additionalData: { idNoticia: 3500101 } }))
      await phone.press(/^Notificaciones, 1/)
      await phone.press(/El río vuelve$/)
    },
    async 'touches a notification'() {
      await phone.goBack()
      const launchURL = 'kovarelo://app/economia/el-titular-3500012'
      await act(async () => touchNotification({ notificationId: 'n-2', title: 'El puente', launchURL }))
      await phone.isAt('home', 'article-detail')
    },
    async 'follows the election'() {
      await phone.goBack()
      await phone.press('Mapa interactivo')
    },
    async 'signs in'() {
      await phone.press('Iniciar Sesión')
      await phone.press('Ingresar')
      await phone.type('Email', 'carmen@example.test')
      await phone.press('Continuar con email')
      await phone.type('Contraseña', 'sancocho trifasico')
      await phone.press('Continuar')
    },
    async 'comes to the club'() {
      await phone.press('Portada')
      await phone.press('Kovarelo Brisala')
    },
    'looks at a benefit': () => phone.press(/La Cuchara de Palo/),
    'goes back to the benefits': () => phone.goBack(),
    async 'signs out'() {
      // Whoever is back in the profile at once counts as never gone, and a quiet machine is that fast.
      await act(() => new Promise<void>((resolve) => setTimeout(resolve, 600)))
      await phone.press('Preferencias')
      await phone.press('Cerrar sesión')
    },
    async 'comes back as a guest'() {
      await phone.press('Continuar como invitado')
      for (let step = 0; step < 4; step++) await phone.press(/^(Siguiente|Ingresar)$/)
    },
    'searches as a guest': () => search(phone, 'empleo'),
    async 'reads as a guest'() {
      await phone.goBack()
      await phone.press(/^Última hora/)
    },
  }
  const counted = (service: string) =>
    nativeSide.counted.filter((each) => each.service === service && each.name !== 'app_open').map(inWords)
  for (const [step, { Firebase, CleverTap }] of Object.entries(visit)) {
    await steps[step as keyof Steps]()
    const learned = () => ({ step, Firebase: counted('Firebase'), CleverTap: counted('CleverTap') })
    await waitFor(() => expect(learned()).toEqual({ step, Firebase, CleverTap }))
    nativeSide.counted.length = 0
  }
})

test('campaigns know a guest by no name', async () => {
  await Phone.open()
  await waitFor(() =>
    expect(nativeSide.campaignProfile).toEqual({
      Tipo_Usuario: 'Anonimo',
      Tipo_Segmento: 'no_existe',
      Tipo_Usuario_Club: 'no_existe',
      Permiso_Notificaciones: expect.any(Boolean),
      Permiso_Ubicacion: false,
    }),
  )
})
