import { act, screen, waitFor } from '@testing-library/react-native'
import { DeviceEventEmitter, Platform, StyleSheet } from 'react-native'
import { microphone } from './native/speech'
import { nativeSide } from './native/state'
import { Phone } from './Phone'

const field = 'Tu pregunta'

/** From the button that lies over the front page to the first question. */
async function openAssistant(): Promise<Phone> {
  const phone = await Phone.open()
  await phone.press('Pregúntale a Kovarelo')
  await phone.press('Regístrate o inicia sesión')
  await phone.type('Email', 'ana@example.test')
  await phone.press('Continuar con email')
  await phone.type('Contraseña', 'cafe con pan')
  await phone.press('Continuar')
  await phone.press('Aceptar')
  return phone
}

test('a reader asks, reads a source over the conversation, and deletes what they have asked', async () => {
  const phone = await openAssistant()
  await phone.press('¿Cómo va el precio del dólar?')
  await phone.see(/^El dólar se negoció/)
  await phone.type(field, '¿Y qué pasa con las remesas?')
  await phone.press('Enviar pregunta')
  await phone.see(/^Los colombianos en el exterior enviaron/)

  const conversation = phone.page('chatbot-response')
  await phone.press(/^El dólar baja de 3.900 pesos/)
  await phone.isAt('home', 'chatbot', 'chatbot-response', 'article-detail')
  await phone.goBack()
  await phone.isAt('home', 'chatbot', 'chatbot-response')
  expect(phone.page('chatbot-response') === conversation).toBe(true)

  await phone.press('Historial de consultas')
  await phone.press('Eliminar consulta: ¿Y qué pasa con las remesas?')
  await phone.miss('Eliminar consulta: ¿Y qué pasa con las remesas?')
  await phone.goBack('arrow')
  await phone.goBack('arrow')
  await phone.isAt('home')
})

test('the question stays above the keyboard, although a banner has pushed the page down', async () => {
  await openAssistant()
  const raised = () =>
    screen.container.queryAll(({ props }) => StyleSheet.flatten(props.style)?.paddingBottom === 44)
  expect(raised()).toHaveLength(0)
  // Everything seems to end 244 points below the window's upper edge.
  const move = (step: 'Show' | 'Hide') =>
    act(async () => {
      for (const moment of Platform.OS === 'ios' ? ['Will', 'Did'] : ['Did'])
        DeviceEventEmitter.emit(`keyboard${moment}${step}`, { endCoordinates: { screenY: 200, height: 344 } })
    })
  await move('Show')
  expect(raised()).toHaveLength(1)
  await move('Hide')
  expect(raised()).toHaveLength(0)
})

/** The button says that it listens while the phone still makes ready: what is said then nobody hears. */
async function beginToSpeak(phone: Phone) {
  await phone.press('Preguntar con la voz')
  await phone.see('Dejar de escuchar')
  await waitFor(() => expect(microphone.isOn).toBe(true))
}

test('a question is said: refused at first, then heard, then interrupted by a call', async () => {
  nativeSide.answerToMicrophone = 'off'
  const phone = await openAssistant()
  await phone.press('Preguntar con la voz')
  await phone.see(/^Necesitas otorgar permisos de micrófono/)
  await phone.press('Cerrar')
  expect(microphone.isOn).toBe(false)

  // In the phone's settings.
  nativeSide.microphonePermission = 'granted'
  await beginToSpeak(phone)
  await act(async () => microphone.say('¿Cuánta agua'))
  await act(async () => microphone.say('¿Cuánta agua hay en los embalses?'))
  await phone.press('Dejar de escuchar')
  await phone.see('Preguntar con la voz')
  await phone.press('Enviar pregunta')
  await phone.see(/^Tres semanas de lluvia/)
  if (Platform.OS === 'ios') expect(microphone.session.category).toBe('playback')

  // Nobody speaks: no reproach.
  await beginToSpeak(phone)
  await act(async () => microphone.fail('no-speech'))
  await phone.see('Preguntar con la voz')

  await beginToSpeak(phone)
  await phone.type('Tu pregunta', '¿Y el tren?')
  await waitFor(() => expect(microphone.isOn).toBe(false))

  await beginToSpeak(phone)
  await act(async () => microphone.say('¿Y el metro?'))
  if (Platform.OS === 'ios') await act(async () => microphone.fail('interrupted'))
  else await phone.become('background')
  await phone.become('active')
  await phone.see('Preguntar con la voz')
  // What was said until then is still there.
  await phone.press('Enviar pregunta')
  await phone.see(/^A las 5:12 de la mañana/)
})

test('a phone that understands no speech has no button for it', async () => {
  if (Platform.OS === 'ios') return
  nativeSide.understandsSpeech = false
  const phone = await openAssistant()
  await phone.see('Enviar pregunta')
  expect(phone.all('Preguntar con la voz')).toEqual([])
})
