import { act, waitFor } from '@testing-library/react-native'
import { nativeSide } from './native/state'
import { Phone } from './Phone'

interface LoggedRequest {
  path: string
  status: number
}

test('the night of an election: each return to the app brings the newest bulletin, also out of a tunnel', async () => {
  const phone = await Phone.open()
  /** The number of a new bulletin, which stays the last one until the next. */
  const publish = async (step: number) => {
    let number = 0
    // The app goes on meanwhile.
    await act(async () => {
      const answer = await phone.newsroom.control('POST', 'elections', { step, seconds: 3600 })
      ;({ number } = (await answer.json()) as { number: number })
    })
    return number
  }
  const comeBack = async () => {
    await phone.become('background')
    await phone.become('active')
  }

  const first = await publish(6)
  await phone.jump('/subsection-news?section=politica/elecciones-colombia-2026')
  // Before that the page may still wait for an answer from before the bulletin.
  await phone.see(/^BOLETÍN NACIONAL/)
  await comeBack()
  await phone.see(`BOLETÍN NACIONAL #${first}`)
  await phone.see('CANDIDATOS QUE LIDERAN LAS VOTACIONES')
  await phone.press('Ver 7 candidatos más')
  await phone.see('Ver menos')

  const second = await publish(12)
  await comeBack()
  await phone.see(`BOLETÍN NACIONAL #${second}`)

  // What the phone has already is not sent again.
  await comeBack()
  await waitFor(async () => {
    const asked = (await (await phone.newsroom.control('GET', 'requests')).json()) as LoggedRequest[]
    const looks = asked.filter(({ path }) => path.startsWith('/elecciones/resultados/'))
    expect(looks.slice(-4).map(({ status }) => status)).toEqual([304, 304, 304, 304])
  })

  const third = await publish(16)
  nativeSide.hasNetwork = false
  await comeBack()
  await phone.see('Sin datos nuevos por ahora. Seguimos intentando.')
  await phone.see(`BOLETÍN NACIONAL #${second}`)
  nativeSide.hasNetwork = true
  await phone.see(`BOLETÍN NACIONAL #${third}`)
  await phone.see('125.259')

  await phone.press('Comparta los resultados en vivo')
  expect(nativeSide.shared).toHaveLength(1)
  await phone.goBack()
  await phone.isAt('home')
})
