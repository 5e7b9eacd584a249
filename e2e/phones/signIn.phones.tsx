import { act, waitFor } from '@testing-library/react-native'
import { Platform } from 'react-native'
import { settings } from '@/core/config/settings'
import { aBrowser } from '@/features/account/aBrowser'
import { nativeSide } from './native/state'
import { Phone } from './Phone'

const before = { ...settings }
afterEach(() => {
  Object.assign(settings, { APPLE_SERVICE_ID: undefined }, before)
})

const all = {
  GOOGLE_SERVER_CLIENT_ID: 'web.googleusercontent.test',
  GOOGLE_IOS_CLIENT_ID: 'ios.googleusercontent.test',
  APPLE_SERVICE_ID: 'app.kovarelo.test',
}

const google = { GOOGLE_SERVER_CLIENT_ID: 'web.googleusercontent.test', GOOGLE_IOS_CLIENT_ID: undefined }

// Apple takes no app with somebody else's way in but without its own, and Google's library signs nobody in on iOS without
// a key of that system: `configure` in `RNGoogleSignin.mm`.
test.each([
  ['only a key of Google', google, { ios: [], android: ['Google'] }],
  [
    'a key of Apple too',
    { ...google, APPLE_SERVICE_ID: 'app.kovarelo.test' },
    { ios: ['Apple'], android: ['Google'] },
  ],
  ['all keys', all, { ios: ['Apple', 'Google'], android: ['Google'] }],
])('a build with %s offers what works on this phone', async (_, keys, offered) => {
  Object.assign(settings, keys)
  const phone = await Phone.open()
  await phone.jump('/login')
  await phone.see('Continuar con email')
  expect(phone.names(/^(Apple|Google)$/)).toEqual(offered[Platform.OS as 'ios' | 'android'])
})

test('without a network nobody is sent to register', async () => {
  Object.assign(settings, all)
  const phone = await Phone.open()
  await phone.jump('/login')
  nativeSide.hasNetwork = false
  await phone.press('Google')
  await phone.see(/^(No logramos conectarnos|No hay conexión a internet)/)
  await phone.isAt('home', 'login')
})

// `_openBrowserAndWaitAndroidAsync` takes whoever comes back to the app for somebody who has changed their mind. An iPhone
// shows the page within the app.
test.each([
  ['goes back to it', async () => {}],
  ['asks for it again', (phone: Phone) => phone.press('Google')],
])('who leaves the sign-in page for a code in their mail and %s is signed in', async (_, goOn) => {
  if (Platform.OS !== 'android') return
  Object.assign(settings, google)
  const phone = await Phone.open()
  await act(() => phone.newsroom.control('PUT', 'remote-config', { auth_keycloak_enabled: true }))
  await act(() => phone.services.config.forceRefresh())
  const signIn = async (goOn: () => Promise<void>) => {
    await phone.jump('/login')
    await phone.press('Google')
    await waitFor(() => expect(nativeSide.pageBeside).toBeDefined())
    await phone.become('background')
    await phone.become('active')
    await phone.see('Google')
    const page = nativeSide.pageBeside!
    await goOn()
    // The code from the mail fits no other page.
    expect(nativeSide.pageBeside).toBe(page)
    await phone.become('background')
    await phone.receive(await act(() => aBrowser().open(page, 'g-1001')))
    await phone.become('active')
    await phone.isAt('home')
    expect(phone.services.keptSession.isSignedIn).toBe(true)
    return page
  }
  const first = await signIn(() => goOn(phone))
  // The next reader gets a page of their own.
  const { account } = await phone.services.late.load()
  await act(() => account.session.logout())
  expect(await signIn(async () => {})).not.toBe(first)
})
