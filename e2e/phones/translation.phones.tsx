import { act, waitFor } from '@testing-library/react-native'
import { nativeSide } from './native/state'
import { webView } from './native/webView'
import { Phone } from './Phone'

const lead = {
  es: /^Cámara aprueba la ley de acueductos rurales/,
  en: /^House passes rural waterworks law/,
}

/** In Spanish, or in English. */
async function signIn(phone: Phone, email: string, password: string) {
  await phone.type('Email', email)
  await phone.press(/^Contin\w+ (con|with) email$/)
  await phone.type(/^(Contraseña|Password)$/, password)
  await phone.press(/^Continu(ar|e)$/)
}

test('a reader chooses English, reads, and goes back to Spanish', async () => {
  const phone = await Phone.open()
  await phone.see(lead.es)
  await phone.press('Iniciar Sesión')
  await phone.press('Ingresar')
  await signIn(phone, 'ana@example.test', 'cafe con pan')

  await phone.press('Idioma')
  await phone.press(/^Inglés/)
  await phone.press('Aplicar')
  await phone.press('Front page')
  const { props } = await phone.see(lead.en)
  await waitFor(() => expect(props.accessibilityActions).toContainEqual({ name: 'Guardar', label: 'Save' }))
  await phone.press(lead.en)
  await phone.isAt('home', 'article-detail')
  await phone.readTo(/^With 118 votes in favour and 23 against/)
  await phone.goBack()
  await phone.miss(lead.es)

  // The words around what was found too, also when the same is searched once more.
  await phone.press('Search')
  const search = await webView('Search')
  // First the site learns who reads.
  await search.load()
  const isTranslated = () => nativeSide.webOrders.some(({ given }) => `${given[0]}`.includes('Filtrar por :'))
  for (let times = 0; times < 2; times++) {
    nativeSide.webOrders.length = 0
    await search.load()
    await waitFor(() => expect(isTranslated()).toBe(true))
  }
  await phone.goBack()

  await phone.press('Preferences')
  await phone.press('Language')
  await phone.press(/^Spanish/)
  await phone.press('Apply')
  await phone.press('Portada')
  await phone.see(lead.es)
  await phone.miss(lead.en)
})

test('a language outlasts a session that ends by itself, but neither another reader nor a sign-out', async () => {
  const signInAgain = async (phone: Phone, email: string, password: string) => {
    await phone.jump('/login')
    await signIn(phone, email, password)
    await waitFor(() => expect(phone.services.isSignedIn).toBe(true))
    await phone.jump('/home-profile')
    // To others the paper speaks its own language.
    await phone.press('Idioma')
    await phone.press(/^Inglés/)
    await phone.press('Aplicar')
    await phone.see('Language')
  }
  const phone = await Phone.open()
  await signInAgain(phone, 'ana@example.test', 'cafe con pan')
  await act(() => phone.newsroom.fault({ path: '/auth/v2/verifyjwt', status: 401 }))
  await phone.end()
  const later = await Phone.open({ at: '/home?section=hoy' })
  await waitFor(() => expect(later.services.isSignedIn).toBe(false))
  await later.see(lead.en)
  await act(() => later.newsroom.heal())

  await signInAgain(later, 'carmen@example.test', 'sancocho trifasico')
  await later.press('Sign out')
  await later.see('Continuar como invitado')
})
