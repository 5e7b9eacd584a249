import { ExpoSpeechRecognitionModule as library } from 'expo-speech-recognition'
import { Platform } from 'react-native'
import { within } from '@/core/async/within'
import { seconds } from '@/core/time/durations'
import { faultOf, type Speech, type SpeechListener } from './Speech'

/** Nothing on phones that understand no speech. */
export function openSpeech(): Speech | undefined {
  // iPhones say no for as long as they have no network; each of them can.
  return Platform.OS === 'ios' || library.isRecognitionAvailable() ? new PhoneSpeech() : undefined
}

class PhoneSpeech implements Speech {
  /** Until the phone says that it has ended. A new one begun before would be ended in its place. */
  private running: Promise<void> | undefined
  /** Its end is on the way. Told to end once more, the phone would end the next one. */
  private isEnding = false

  async start({ onReady, onWords, onEnd }: SpeechListener) {
    const { granted } = await library.requestPermissionsAsync()
    if (!granted) return onEnd('permission', 'not granted')
    if (this.running) {
      this.cancel()
      await within(2 * seconds, this.running)
    }
    const giveBack = takeAudioSession()
    this.isEnding = false
    this.running = new Promise((resolve) => {
      let hasEnded = false
      const end = (...failure: Parameters<SpeechListener['onEnd']>) => {
        if (!hasEnded) onEnd(...failure)
        hasEnded = true
      }
      const listeners = [
        library.addListener(
          'result',
          ({ results }) => !hasEnded && onWords(results[0]?.transcript.trim() ?? ''),
        ),
        // Where iOS can't even begin, nothing else comes.
        library.addListener('error', ({ error, message }) => {
          this.isEnding = true
          end(faultOf(error), `${error} ${message}`)
        }),
        library.addListener('end', () => {
          for (const listener of listeners) listener.remove()
          this.running = undefined
          giveBack()
          end()
          resolve()
        }),
      ]
    })
    onReady()
    library.start({
      lang: 'es-CO',
      interimResults: true,
      maxAlternatives: 1,
      addsPunctuation: true,
      iosTaskHint: 'dictation',
    })
  }

  stop() {
    library.stop()
  }

  cancel() {
    if (!this.running || this.isEnding) return
    this.isEnding = true
    library.abort()
  }

  async diagnostics() {
    const { granted, canAskAgain } = await library.getPermissionsAsync()
    return {
      available: library.isRecognitionAvailable(),
      on_device: library.supportsOnDeviceRecognition(),
      default_service: library.getDefaultRecognitionService().packageName,
      services: library.getSpeechRecognitionServices(),
      permission: granted ? 'granted' : canAskAgain ? 'askable' : 'off',
    }
  }
}

/**
 * iOS gives the loudspeaker to whoever listens, and the library leaves it so: recordings would sound as through a
 * telephone, and the music of other apps would not come back.
 */
function takeAudioSession(): () => void {
  if (Platform.OS !== 'ios') return () => {}
  const before = library.getAudioSessionCategoryAndOptionsIOS()
  return () => {
    try {
      library.setCategoryIOS(before)
      library.setAudioSessionActiveIOS(false, { notifyOthersOnDeactivation: true })
    } catch {
      // Something sounds again already.
    }
  }
}
