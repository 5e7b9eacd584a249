import { faultOf, type Speech, type SpeechListener } from './Speech'

interface Recognition {
  lang: string
  interimResults: boolean
  onresult: (event: { results: ArrayLike<ArrayLike<{ transcript: string }>> }) => void
  onerror: (event: { error: string; message?: string }) => void
  onend: () => void
  start(): void
  stop(): void
  abort(): void
}

type Maker = new () => Recognition

/** Nothing in browsers that understand no speech. */
export function openSpeech(): Speech | undefined {
  const { SpeechRecognition, webkitSpeechRecognition } = window as unknown as Record<
    string,
    Maker | undefined
  >
  const Recognition = SpeechRecognition ?? webkitSpeechRecognition
  return Recognition && new BrowserSpeech(Recognition)
}

class BrowserSpeech implements Speech {
  private current: Recognition | undefined

  constructor(private readonly Recognition: Maker) {}

  async start({ onReady, onWords, onEnd }: SpeechListener) {
    this.cancel()
    const recognition = new this.Recognition()
    this.current = recognition
    let failure: Parameters<SpeechListener['onEnd']> = []
    recognition.lang = 'es-CO'
    recognition.interimResults = true
    recognition.onresult = ({ results }) =>
      onWords(
        Array.from(results, (result) => result[0]?.transcript ?? '')
          .join('')
          .trim(),
      )
    recognition.onerror = ({ error, message }) => {
      failure = [faultOf(error), `${error} ${message ?? ''}`.trim()]
    }
    recognition.onend = () => {
      if (this.current === recognition) this.current = undefined
      onEnd(...failure)
    }
    onReady()
    try {
      recognition.start()
    } catch (error) {
      this.current = undefined
      onEnd('unknown', String(error))
    }
  }

  stop() {
    this.current?.stop()
  }

  cancel() {
    this.current?.abort()
    this.current = undefined
  }

  async diagnostics() {
    return { language: navigator.language }
  }
}
