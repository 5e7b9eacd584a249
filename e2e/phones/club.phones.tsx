import { act, screen, waitFor } from '@testing-library/react-native'
import { newServices } from '@/app/services/runningServices'
import { maps } from './native/maps'
import { nativeSide } from './native/state'
import { Phone } from './Phone'

async function signIn(phone: Phone, email: string, password: string) {
  await phone.press('Inicia sesión')
  await phone.type('Email', email)
  await phone.press('Continuar con email')
  await phone.type('Contraseña', password)
  await phone.press('Continuar')
}

test('a reader joins with their card, finds a benefit and shows its code in a basement', async () => {
  const phone = await Phone.open()
  await phone.press('Kovarelo Brisala')
  await signIn(phone, 'ana@example.test', 'cafe con pan')
  await phone.press(/^CC/)
  await phone.type('Número de documento', '52000111')
  await phone.press('Ingresar')
  await phone.see('Este documento ya está registrado en otra cuenta.')
  await phone.type('Número de documento', '1000000001')
  await phone.press('Ingresar')
  await phone.see('Socio Preferente')

  await phone.press('Buscar beneficios')
  await phone.type('Buscar beneficios', 'ramen')
  await phone.press(/Casa Ramen Luna/)
  await phone.see('Ver código de descuento')
  // Friends come to the benefit, not to the shop.
  await phone.press('Compartir')
  await waitFor(() => expect(JSON.stringify(nativeSide.shared)).toMatch(/\/detail-benefit-view\/\d+"/))

  // The phone ends the app on the way, and it is opened again where there is no network.
  await screen.unmount()
  newServices()
  nativeSide.hasNetwork = false
  const later = await Phone.open({ at: '/home-club' })
  await later.press(/Casa Ramen Luna/)
  await later.press('Ver código de descuento')
  await later.see('LUNA20')
})

test('what a guest likes is chosen once the club knows them', async () => {
  const phone = await Phone.open()
  await phone.jump('/club-preferences')
  await phone.press('Cerrar')
  await phone.press('Cine')
  await signIn(phone, 'carmen@example.test', 'sancocho trifasico')
  await screen.findByRole('button', { name: 'Cine', selected: true })
})

test('a guest hears that the club is away, and finds its benefits there when it is back', async () => {
  const phone = await Phone.open()
  await act(() => phone.newsroom.fault({ path: '/club', status: 503 }))
  await phone.jump('/home-club')
  await phone.press('Cerrar')
  await phone.see('No pudimos cargar los beneficios')
  await act(() => phone.newsroom.heal())
  await phone.press(/La Cuchara de Palo/)
  await phone.see('Vigencia del descuento')
  await phone.press('Identifícate para usarlo')
  await phone.see('Obtén estos beneficios registrándote')
})

test('a member sees what they have saved in a year and in half of one', async () => {
  const phone = await Phone.open()
  await phone.jump('/club-savings')
  await signIn(phone, 'carmen@example.test', 'sancocho trifasico')
  await phone.see('Carmen Ejemplo')
  await phone.see('Ahorros totales')
  await phone.press('VER 6 MESES')
  await phone.see('ALIADOS MÁS USADOS')
  await phone.press('INICIO')
  await phone.isAt('home', 'home-club')
})

test('a member invites a relative, sends the letter again and thinks better of it', async () => {
  const phone = await Phone.open()
  await phone.jump('/club-profile')
  await signIn(phone, 'carmen@example.test', 'sancocho trifasico')
  await phone.press('Añadir beneficiario')
  await phone.type('Nombre', 'Pedro')
  await phone.type('Apellido', 'Ejemplo')
  await phone.press(/^CC/)
  await phone.type('Número de documento', '1000000103')
  await phone.type('Correo electrónico', 'pedro@example.test')
  await phone.press('Invitar')
  await phone.see('Mensaje enviado')
  await phone.press('Entendido')
  await phone.see('Pedro Ejemplo')
  await phone.press('Eliminar a Pedro Ejemplo')
  await phone.press('Sí, deseo eliminar')
  await phone.press('Volver a mi perfil')
  await phone.isAt('home', 'club-profile')
  await phone.press('Reenviar invitación')
  await phone.press('Confirmar envio')
  await phone.see('tomas@example.test')
  await phone.press('Entendido')
  await phone.see('Por ser socio Preferente inscribe hasta 4 beneficiarios')
})

test('a member finds a challenge on the first page of the club and takes it on', async () => {
  const phone = await Phone.open()
  await phone.jump('/home-club')
  await signIn(phone, 'carmen@example.test', 'sancocho trifasico')
  await phone.press(/Lleva a alguien al teatro/)
  await phone.press('Términos y condiciones')
  await phone.press('Participar')
  await phone.see('Todo listo')
  await phone.press('Entendido')
  await phone.isAt('home', 'home-club')
})

/** The map has its ground. */
async function drawMap() {
  maps.isDrawn = true
  const [map] = screen.container.queryAll(({ props }) => props.onDidFinishLoadingStyle)
  await act(async () => map!.props.onDidFinishLoadingStyle())
}

test('a member sees what is near, and is led there', async () => {
  nativeSide.positionPermission = 'granted'
  const phone = await Phone.open()
  await phone.jump('/home-club')
  await signIn(phone, 'carmen@example.test', 'sancocho trifasico')
  await phone.see(/^Cerca de ti/)
  await phone.goBack()
  await phone.jump('/home-club')
  // The phone knows where the reader is before the map has anything to show.
  await screen.findByLabelText('Tu ubicación', { includeHiddenElements: true })
  await drawMap()
  const { longitude, latitude } = nativeSide.position
  const there = expect.objectContaining({ center: [longitude, latitude] })
  await waitFor(() => expect(maps.stops).toEqual([there]))
  await phone.press(/^Cerca de ti/)
  await phone.see('Tu ubicación')
  await phone.press('Beneficio siguiente')
  await phone.see(/^2 de \d+$/)
  await phone.press('Waze')
  await phone.press('Volver')
  await phone.isAt('home', 'home-club')
})
