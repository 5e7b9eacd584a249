import { act, waitFor } from '@testing-library/react-native'
import { NativeModules, Platform } from 'react-native'
import { openKeptFiles } from '@/platform/keptFiles/openKeptFiles'
import { nativeSide } from './native/state'
import { Phone } from './Phone'

test('a reader registers, signs out without a trace, comes back, and keeps an article for the way', async () => {
  // A second attempt must not find the account of the first.
  const email = `luz.mora-${Date.now()}@correo.example`
  const phone = await Phone.open()
  await phone.press('Iniciar Sesión')
  await phone.press('Regístrate gratis')
  await phone.type('Email', email)
  await phone.press('Continuar con email')
  await phone.isAt('home', 'anonymous-user', 'login', 'register')
  await phone.type('Contraseña', 'una arepa con queso')
  await phone.type('Teléfono', '3001234567')
  await phone.press(/^Acepto los términos/)
  await phone.press(/^Autorizo el tratamiento/)
  await phone.press('Crear una cuenta')
  await phone.type('Nombre *', 'Luz')
  const offersOnAndroid = (count: number) => (Platform.OS === 'android' ? count : 0)
  expect(nativeSide.passwordOffers).toBe(offersOnAndroid(1))
  await phone.type('Apellido *', 'Mora')
  await phone.press('Guardar')
  await phone.see('Personaliza tus noticias')
  await phone.press('Omitir')
  await phone.isAt('home', 'walkthrough')
  await phone.jump('/home-profile')
  await phone.see('Luz Mora')
  const everything = () => JSON.stringify([...nativeSide.secrets.values(), ...nativeSide.kept])
  expect(everything()).toContain(email)

  // A debate has let her in by itself.
  nativeSide.cookies.set('debates.example session', email)
  const clears = nativeSide.webStorageClears
  await phone.press('Cerrar sesión')
  await phone.see('Ingresar')
  expect(everything()).not.toContain(email)
  await waitFor(() => expect([...nativeSide.cookies.values()]).not.toContain(email))
  expect(nativeSide.webStorageClears).toBeGreaterThan(clears)

  await phone.jump('/home/article-detail/3500206')
  await phone.press('Guardar artículo')
  await phone.type('Email', email)
  await phone.press('Continuar con email')
  await phone.type('Contraseña', 'una empanada')
  await phone.press('Continuar')
  await phone.see(/no coinciden/)
  expect(nativeSide.passwordOffers).toBe(offersOnAndroid(1))
  await phone.type('Contraseña', 'una arepa con queso')
  await phone.press('Continuar')
  await phone.see('artículos guardados')
  expect(nativeSide.passwordOffers).toBe(offersOnAndroid(2))
  expect(phone.router.location).toBe('/home/article-detail/3500206')
  await phone.press('artículos guardados')
  await phone.see(/^Guardado /)
  await waitFor(async () => expect(await openKeptFiles('saved').names()).toContain('article-3500206'))
  // It can be fetched again. Android's rules for backups stand in the project.
  if (Platform.OS === 'ios') expect(nativeSide.notBackedUp).toContain('file:///documents/saved')

  // The next start, in a tunnel.
  await phone.end()
  nativeSide.hasNetwork = false
  const later = await Phone.open({ at: '/saved-articles' })
  await later.press(/^Guardado /)
  await later.see('THE TRUST PROJECT')

  // Nor does a reader need a network to leave.
  expect(everything()).toContain(email)
  await later.jump('/home-profile')
  await later.press('Cerrar sesión')
  await later.see('Ingresar')
  await waitFor(async () => expect(await openKeptFiles('saved').names()).toEqual([]))
  expect(everything()).not.toContain(email)
})

test('whoever was signed in to the app before this one stays so', async () => {
  const { newsroom } = await Phone.switchOn()
  const login = '/auth/v2/server/login/zizidedavivevevivorur/password/basic/jwt'
  const answer = await fetch(newsroom.origin + login, {
    method: 'POST',
    headers: { authorization: 'Basic sample-basic', 'content-type': 'application/x-www-form-urlencoded' },
    body: 'email=ana@example.test&password=cafe%20con%20pan',
  })
  const { data: tokens } = (await answer.json()) as { data: object }
  const value = { getLegacySession: async () => ({ tokens }) }
  Object.defineProperty(NativeModules, 'com.kovarelo.app/legacy_session', { value, configurable: true })
  const phone = await Phone.open()
  await phone.jump('/home-profile')
  await phone.see('Ana Prueba')
  Reflect.deleteProperty(NativeModules, 'com.kovarelo.app/legacy_session')
})

test('a link leads away while an address is being checked: the sign-in goes on where the reader finds it again', async () => {
  const phone = await Phone.open()
  await phone.jump('/login')
  await act(() =>
    phone.newsroom.fault({
      path: '/auth/v2/zizidedavivevevivorur/validateEmailAuth',
      delayMs: 1_500,
      times: 1,
    }),
  )
  await phone.type('Email', 'ana@example.test')
  await phone.press('Continuar con email')
  await phone.jump('/home/article-detail/3500206')
  await phone.isAt('home', 'login', 'article-detail')
  await waitFor(() => expect(phone.services.late.value?.account.auth.isLoading).toBe(false))
  await phone.goBack()
  await phone.see('Contraseña')
})

test('who opens an article while the account server takes its time stays there, and can keep it', async () => {
  const phone = await Phone.open()
  const account = '/auth/v2/zizidedavivevevivorur'
  await phone.jump('/home/article-detail/3500206')
  await phone.press('Guardar artículo')
  await phone.type('Email', 'ana@example.test')
  await phone.press('Continuar con email')
  await phone.type('Contraseña', 'cafe con pan')
  await act(() => phone.newsroom.fault({ path: '/auth/v2/server/login', delayMs: 1_500, times: 1 }))
  await phone.press('Continuar')
  await phone.jump('/home/article-detail/3500207')
  // The wish is fulfilled all the same, and the sign-in is gone from the way back.
  await phone.see('artículos guardados')
  await phone.isAt('home', 'article-detail', 'article-detail')
  expect(phone.router.location).toBe('/home/article-detail/3500207')

  await phone.jump('/home-profile')
  await act(() => phone.newsroom.fault({ path: `${account}/sso/logout`, delayMs: 1_500, times: 1 }))
  await phone.press('Cerrar sesión')
  await phone.jump('/home/article-detail/3500208')
  await waitFor(() => expect(phone.services.isSignedIn).toBe(false))
  await phone.jump('/login')
  await phone.jump('/home/article-detail/3500209')
  await phone.press('Guardar artículo')
  await phone.see('Continuar con email')
  await phone.goBack()
  expect(phone.router.location).toBe('/home/article-detail/3500209')
})

test('the network is lost and the app ended in the middle of a sign-in and of a sign-out', async () => {
  const server = '/auth/v2/zizidedavivevevivorur'
  const signIn = async (phone: Phone) => {
    await phone.jump('/login')
    await phone.type('Email', 'ana@example.test')
    await phone.press('Continuar con email')
    await phone.type('Contraseña', 'cafe con pan')
    await phone.press('Continuar')
  }
  const first = await Phone.open()
  await act(() => first.newsroom.fault({ path: '/auth/v2/server/login', delayMs: 3_000, times: 1 }))
  await signIn(first)
  nativeSide.hasNetwork = false
  await first.end()
  nativeSide.hasNetwork = true
  const second = await Phone.open()
  await second.see('Iniciar Sesión')
  await signIn(second)
  await second.jump('/home-profile')
  await act(() => second.newsroom.fault({ path: `${server}/sso/logout`, delayMs: 3_000, times: 1 }))
  await second.press('Cerrar sesión')
  nativeSide.hasNetwork = false
  await second.end()
  const third = await Phone.open()
  await third.see('Iniciar Sesión')
  nativeSide.hasNetwork = true
  await third.jump('/home-profile')
  await third.see('Regístrate gratis')
})
