import { makeAutoObservable, runInAction } from 'mobx'
import { wait } from '@/core/async/wait'
import type { ErrorReporter } from '@/core/diagnostics/reports/ErrorReporter'
import type { SoundFloor } from '@/core/sound/SoundFloor'
import type { AppLifecycle } from '@/platform/appLifecycle/AppLifecycle'
import type { Speech, SpeechFault } from '@/platform/speech/Speech'
import { descriptorOfFault, messageOfFault } from './speechFaults'

interface Needs {
  speech: Speech
  lifecycle: AppLifecycle
  soundFloor: Pick<SoundFloor, 'take' | 'leave'>
  reporter: Pick<ErrorReporter, 'recordError'>
}

/** A phone's question about the microphone counts as leaving the app, for as long as it stands there. */
const timeToReturn = 600

/** Listens to the reader, for one page at a time. */
export class ChatSpeechToText {
  state: 'idle' | 'starting' | 'listening' = 'idle'
  /** Why nothing was understood; the page says so once. */
  problem: string | undefined
  /** What an earlier session still tells reaches nobody. */
  private generation = 0
  private readonly speaker = { pause: () => this.cancel() }

  constructor(private readonly needs: Needs) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
    needs.lifecycle.subscribe((isInForeground) => {
      // A telephone call, another app: what was understood until then stays.
      if (!isInForeground && this.state === 'listening') this.cancel()
    })
  }

  /** `onWords` gets all that was said so far, again and again. */
  async listen(onWords: (words: string) => void): Promise<void> {
    if (this.state !== 'idle') return
    const { speech, lifecycle, soundFloor } = this.needs
    const generation = ++this.generation
    const isCurrent = () => this.generation === generation
    this.state = 'starting'
    this.problem = undefined
    soundFloor.take(this.speaker)
    try {
      await speech.start({
        onWords: (words) => isCurrent() && words !== '' && onWords(words),
        onEnd: (fault, detail) => isCurrent() && this.end(fault, detail),
      })
    } catch (error) {
      if (isCurrent()) this.end('unknown', String(error))
    }
    if (!isCurrent()) return speech.cancel()
    if (this.state !== 'starting') return
    runInAction(() => {
      this.state = 'listening'
    })
    if (!lifecycle.isInForeground) await wait(timeToReturn)
    if (!lifecycle.isInForeground && isCurrent()) this.cancel()
  }

  /** The reader has finished. The last words may still come. */
  stop() {
    if (this.state === 'starting') this.cancel()
    else this.needs.speech.stop()
  }

  cancel() {
    if (this.state === 'idle') return
    this.generation++
    this.needs.speech.cancel()
    this.end()
  }

  closeProblem() {
    this.problem = undefined
  }

  private end(fault?: SpeechFault, detail = '') {
    this.generation++
    this.state = 'idle'
    this.needs.soundFloor.leave(this.speaker)
    this.problem = fault && messageOfFault(fault)
    if (fault && this.problem) void this.report(fault, detail)
  }

  private async report(fault: SpeechFault, detail: string) {
    const { speech, reporter } = this.needs
    const found = await speech.diagnostics().catch((error) => ({ error }))
    const facts = Object.entries(found).map(([name, value]) => [`speech_diag_${name}`, String(value)])
    const context = { speech_locale_id: 'es_CO', speech_raw_error: detail, ...Object.fromEntries(facts) }
    const error = new Error(`Speech recognition callback failed: ${detail}`)
    await reporter.recordError(error, descriptorOfFault(fault, context), {
      reason: 'chatbot_speech_to_text_failure',
    })
  }
}
