/** Why listening has ended before anything could be understood. */
export type SpeechFault =
  | 'permission'
  | 'network'
  | 'unavailable'
  | 'timeout'
  /** Nobody spoke, or nothing was understood. */
  | 'silence'
  /** A telephone call, or another app that needs the microphone. */
  | 'interrupted'
  | 'unknown'

export interface SpeechListener {
  /** The reader allows it: the device is about to listen. */
  onReady(): void
  /** All that was said so far. */
  onWords(words: string): void
  /** Comes once, whatever happens. `detail` is for those who look into it. */
  onEnd(fault?: SpeechFault, detail?: string): void
}

/** Turns what the reader says into text. One at a time. */
export interface Speech {
  /** Resolves as soon as the device listens, or has told the listener why it doesn't. It may ask the reader first. */
  start(listener: SpeechListener): Promise<void>
  /** The reader has finished: what is still being understood comes before the end. */
  stop(): void
  /** Nothing of it counts any more. */
  cancel(): void
  /** What helps to see why it doesn't work on somebody's device. */
  diagnostics(): Promise<Record<string, unknown>>
}

/** By the names that browsers have for them; phones use the same. */
export function faultOf(error: string): SpeechFault | undefined {
  const faults: Record<string, SpeechFault | undefined> = {
    'not-allowed': 'permission',
    'service-not-allowed': 'unavailable',
    'language-not-supported': 'unavailable',
    network: 'network',
    'speech-timeout': 'timeout',
    'no-speech': 'silence',
    interrupted: 'interrupted',
    aborted: undefined,
  }
  return error in faults ? faults[error] : 'unknown'
}
