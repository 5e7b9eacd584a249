import { Platform } from 'react-native'
import { nativeSide } from './state'

type Event = 'start' | 'result' | 'error' | 'end'

const listeners = new Set<{ event: string; listener: (fact: object) => void }>()
let isListening = false
/** The loudspeaker as the phone's other sounds have it. */
const forSound = { category: 'playback', categoryOptions: [] as string[], mode: 'default' }
let session = forSound

const tell = (event: Event, fact: object = {}) => {
  for (const each of [...listeners]) if (each.event === event) each.listener(fact)
}
/** What its services answer comes from another thread. */
const later = (work: () => void) => setTimeout(work, 5)
const finish = () => {
  if (isListening) tell('end')
  isListening = false
}

/** The reader, and whoever else is heard or not. */
export const microphone = {
  get isOn() {
    return isListening
  },
  get session() {
    return session
  },
  say: (transcript: string) => tell('result', { results: [{ transcript, confidence: 1 }], isFinal: false }),
  /** `getErrorInfo` in `ExpoSpeechService.kt`, `handleRecognitionError` in `ExpoSpeechRecognitionModule.swift`. */
  fail(error: string) {
    tell('error', { error, message: `${error}.` })
    later(finish)
  },
}

const permission = () => ({
  granted: nativeSide.microphonePermission === 'granted',
  canAskAgain: nativeSide.microphonePermission === 'askable',
  status: nativeSide.microphonePermission === 'granted' ? 'granted' : 'denied',
  expires: 'never',
})

export const speechModule = {
  addListener(event: string, listener: (fact: object) => void) {
    const each = { event, listener }
    listeners.add(each)
    return { remove: () => listeners.delete(each) }
  },
  // Android looks for a service that can, iOS for a way to its servers.
  isRecognitionAvailable: () =>
    Platform.OS === 'android' ? nativeSide.understandsSpeech : nativeSide.hasNetwork,
  supportsOnDeviceRecognition: () => false,
  getDefaultRecognitionService: () => ({ packageName: '' }),
  getSpeechRecognitionServices: () => [],
  getPermissionsAsync: async () => permission(),
  async requestPermissionsAsync() {
    if (nativeSide.microphonePermission === 'askable')
      nativeSide.microphonePermission = nativeSide.answerToMicrophone
    return permission()
  },
  start() {
    if (!permission().granted) {
      tell('error', { error: 'not-allowed', message: 'Missing RECORD_AUDIO permissions.' })
      return tell('end')
    }
    // `startRecognizer` in `ExpoSpeechRecognizer.swift` ends the one before with the listeners of the new one.
    if (isListening) throw new Error('The one before has not ended')
    isListening = true
    // `setupAudioSession` there takes the loudspeaker, and nothing gives it back.
    session = { category: 'playAndRecord', categoryOptions: ['defaultToSpeaker'], mode: 'measurement' }
    later(() => tell('start'))
  },
  stop: () => void later(finish),
  abort() {
    tell('error', { error: 'aborted', message: 'Speech recognition aborted.' })
    later(finish)
  },
  getAudioSessionCategoryAndOptionsIOS: () => session,
  setCategoryIOS(wanted: typeof forSound) {
    session = wanted
  },
  setAudioSessionActiveIOS() {
    if (isListening) throw new Error('Session deactivation failed')
  },
}
