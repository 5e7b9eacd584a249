import { stopsIn } from './heard'
import { Phone } from './Phone'

jest.mock('@/platform/screenReader/isListening', () => ({ isListening: () => true }))

/** What the reader hears on the way through what is before them. */
function listen(phone: Phone) {
  const stops = stopsIn(phone.top)
  expect(stops.filter(({ name }) => name === '')).toEqual([])
  return stops.map(({ name }) => name)
}

test('a reader who listens is soon at the news, and every stop has a name', async () => {
  const phone = await Phone.open()
  await phone.see(/^Noticia/)
  const front = listen(phone)
  expect(front.findIndex((name) => name.startsWith('Última hora'))).toBeLessThan(8)
  // What can be done with a story is said as an action of its card.
  expect(front.filter((name) => /^(Guardar|Reproducir audio)/.test(name))).toEqual([])

  const strip = () => phone.see('Lista de secciones')
  await phone.tell((await strip()).props.onAccessibilityAction, { actionName: 'increment' })
  expect((await strip()).props.accessibilityValue.text).toBe('En 3 minutos')
  await phone.tell((await strip()).props.onAccessibilityAction, { actionName: 'activate' })
  await phone.press('Empezar a ver las noticias')
  await phone.see(/^Resumen/i)
  listen(phone)

  await phone.jump('/home/article-detail/3500001')
  await phone.press('Escuchar artículo')
  await phone.see('Posición del audio')
  listen(phone)
  await phone.press('Seguir escuchando mientras lees')
  await phone.see(/^Abrir el reproductor/)
  listen(phone)

  await phone.jump('/login')
  await phone.type('Email', 'ana@example.test')
  await phone.press('Continuar con email')
  await phone.see('Contraseña')
  listen(phone)
})
