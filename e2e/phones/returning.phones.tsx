import { hours } from '@/core/time/durations'
import { nativeSide } from './native/state'
import { Phone } from './Phone'

/** Every title says when the newspaper has sent it. */
function publish() {
  const edition = { day: 'Hoy' }
  const { fetch } = globalThis
  globalThis.fetch = async (address, options) => {
    if (!/\/feeds\//.test(String(address))) return fetch(address, options)
    // What this phone has already would do for the newsroom, which knows nothing of these titles.
    const { 'If-None-Match': _, ...headers } = (options?.headers ?? {}) as Record<string, string>
    const answer = await fetch(address, { ...options, headers })
    const text = (await answer.text()).replace(/"title":"/g, `"title":"${edition.day}: `)
    return new Response(text, { status: answer.status })
  }
  return edition
}

test('the next morning every page shows today, though the phone finds its network after its reader', async () => {
  let night = 0
  const { now } = Date
  jest.spyOn(Date, 'now').mockImplementation(() => now() + night)
  const phone = await Phone.open()
  const edition = publish()
  for (const place of ['/home', '/subsection-news?section=economia', '/opinion', '/home-express']) {
    if (place !== '/home') {
      edition.day = `Anoche en ${place}`
      await phone.jump(place)
      await phone.see(/Anoche/)
    }
    await phone.become('background')
    edition.day = 'Hoy'
    night += 11 * hours
    nativeSide.hasNetwork = false
    await phone.become('active')
    await phone.see(/^No hay conexión a internet/)
    nativeSide.hasNetwork = true
    await phone.see(/Hoy: /)
    await phone.miss(/Anoche/)
  }
})
