import { locationOf } from '@/navigation/location'
import { routes } from '@/navigation/routes'
import { Phone } from './Phone'

test('every screen opens over the home, comes back from behind another page, and is left again', async () => {
  const phone = await Phone.open()
  const home = phone.page('home')
  for (const { name, needsExtra } of routes) {
    // The printed edition leads on by itself.
    const others = ['home', 'splash', 'tour', 'walkthrough', 'print-version']
    if (others.includes(name) || needsExtra === true) continue
    const params = {
      idArticle: 3500206,
      idBenefit: 1,
      challengeId: 1,
      url: `${phone.newsroom.origin}/especiales`,
    }
    const query = typeof needsExtra === 'string' ? { [needsExtra]: 'economia' } : {}
    await phone.jump(locationOf(name, params, query))
    // Some lead on to another page, such as the one for readers without an account, or home with nothing to show.
    const place = phone.pages
    if (place.join() === 'home') continue
    expect([name, ...place]).toEqual([name, 'home', expect.any(String)])
    await phone.jump('/club-savings?above')
    await phone.isAt(...place, 'club-savings')
    await phone.goBack()
    await phone.isAt(...place)
    await phone.see(/\S/)
    expect([name, ...phone.all('No pudimos mostrar esta página')]).toEqual([name])
    await phone.goBack()
    await phone.isAt('home')
  }
  expect(phone.page('home')).toBe(home)
})
