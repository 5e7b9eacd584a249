import { makeAutoObservable, runInAction } from 'mobx'
import { Platform } from 'react-native'
import { wait } from '@/core/async/wait'
import type { ErrorReporter } from '@/core/diagnostics/reports/ErrorReporter'
import type { Connection } from '@/core/network/connection/Connection'
import type { SoundFloor } from '@/core/sound/SoundFloor'
import type { AppLifecycle } from '@/platform/appLifecycle/AppLifecycle'
import type { Speech, SpeechFault } from '@/platform/speech/Speech'
import {
  descriptorOfFault,
  descriptorOfStage,
  errorOfFault,
  type FaultStage,
  messageOfFault,
} from './speechFaults'

interface Needs {
  speech: Speech
  lifecycle: AppLifecycle
  soundFloor: Pick<SoundFloor, 'take' | 'leave'>
  connection: Pick<Connection, 'isDeviceOffline'>
  reporter: Pick<ErrorReporter, 'recordError' | 'logDiagnosticEvent'>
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
  private listensSince: number | undefined
  private hasListened = false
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
    void this.note('speech_pre_initialize')
    this.state = 'starting'
    this.problem = undefined
    soundFloor.take(this.speaker)
    try {
      await speech.start({
        onReady: () => void this.note('speech_pre_listen'),
        onWords: (words) => isCurrent() && words !== '' && onWords(words),
        onEnd: (fault, detail) => isCurrent() && this.end(fault, detail),
      })
    } catch (error) {
      if (isCurrent()) this.end('unknown', String(error), 'speech_start_listening')
    }
    const isStarted = isCurrent() && this.state === 'starting'
    if (isStarted)
      runInAction(() => {
        this.state = 'listening'
        this.listensSince = Date.now()
        this.hasListened = true
      })
    const speech_start_outcome = isStarted ? 'started' : this.problem ? 'unavailable' : 'cancelled'
    void this.note('speech_post_initialize', { speech_start_outcome })
    // Also what a third tap has begun while the phone was still ending the session before: the next one is heard.
    if (!isCurrent()) return speech.cancel()
    if (!isStarted) return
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

  private end(
    fault?: SpeechFault,
    detail = '',
    stage: FaultStage = this.state === 'starting' ? 'speech_initialize' : 'speech_on_error',
  ) {
    const since = this.listensSince
    this.generation++
    this.state = 'idle'
    this.listensSince = undefined
    this.needs.soundFloor.leave(this.speaker)
    // An iPhone without a network only says that it can't listen.
    const isCutOff = fault === 'unavailable' && this.needs.connection.isDeviceOffline
    this.problem = fault && messageOfFault(isCutOff ? 'network' : fault)
    if (!fault || !this.problem) return
    void this.report(fault, stage, detail, {
      speech_raw_error: detail,
      // Whatever a device calls an error ends its listening.
      speech_error_permanent: 'true',
      ...(since !== undefined && { speech_listen_failure_elapsed_ms: `${Date.now() - since}` }),
    })
  }

  private async report(
    fault: SpeechFault,
    stage: FaultStage,
    detail: string,
    circumstances: Record<string, string>,
  ) {
    const context = { ...circumstances, ...(await this.facts()) }
    await this.needs.reporter.recordError(
      errorOfFault(stage, detail),
      descriptorOfFault(fault, stage, context),
      {
        reason: 'chatbot_speech_to_text_failure',
      },
    )
  }

  /** Where a later report breaks off, this shows how far the start had come. */
  private async note(stage: string, outcome: Record<string, string> = {}) {
    const fields = { ...outcome, ...(await this.facts()) }
    this.needs.reporter.logDiagnosticEvent(stage, { descriptor: descriptorOfStage(stage), fields })
  }

  /** In which state this happened, and on what kind of device. */
  private async facts(): Promise<Record<string, string>> {
    const { speech, lifecycle } = this.needs
    const { isInForeground } = lifecycle
    const state = {
      speech_platform: Platform.OS,
      speech_locale_id: 'es_CO',
      speech_is_listening: this.state === 'listening',
      speech_is_initializing: this.state === 'starting',
      speech_has_active_session: this.state !== 'idle',
      speech_is_available: this.hasListened,
      speech_can_present_ui: isInForeground,
      speech_can_interact_with_flow: isInForeground,
      app_lifecycle_state: isInForeground ? 'resumed' : 'paused',
      speech_attempted_while_app_inactive: !isInForeground,
    }
    const found = await speech.diagnostics().catch((error) => ({ error }))
    const device = Object.entries(found).map(([name, value]) => [`speech_diag_${name}`, value])
    const all = [...Object.entries(state), ...device]
    return Object.fromEntries(all.map(([name, value]) => [name, String(value)]))
  }
}
