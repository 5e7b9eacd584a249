import { isJsonObject } from '@/core/text/json'

/** What the platform's page in a frame can be told, by the page around it. */
export type FrameOrder = 'playVideo' | 'pauseVideo' | 'seekTo' | 'mute' | 'unMute'

/** What that page tells about itself. Most messages hold only what has changed. */
export interface FrameReport {
  isReady?: boolean
  isPlaying?: boolean
  hasEnded?: boolean
  isMuted?: boolean
  time?: number
  duration?: number
  /** The browser wants the reader to start the film. */
  isBlocked?: boolean
  error?: number
}

const channel = 'widget'

/** Said until the page answers: before, it tells nobody anything. */
export const greeting = JSON.stringify({ event: 'listening', id: 1, channel })

/** Errors and refused starts are told only to those who ask for them. */
export const subscriptions = ['onError', 'onAutoplayBlocked'].map((event) =>
  command('addEventListener', event),
)

export const order = (name: FrameOrder, ...args: unknown[]) => command(name, ...args)

function command(func: string, ...args: unknown[]): string {
  return JSON.stringify({ event: 'command', func, args, id: 1, channel })
}

export function readReport(message: unknown): FrameReport | undefined {
  const { event, info } = parse(message) ?? {}
  if (event === 'onReady') return { isReady: true }
  if (event === 'onError') return { error: Number(info) }
  if (event === 'onAutoplayBlocked') return { isBlocked: true }
  if (event === 'onStateChange') return readState(info)
  if (!isJsonObject(info)) return undefined
  return {
    ...readState(info.playerState),
    ...(typeof info.muted === 'boolean' && { isMuted: info.muted }),
    ...(typeof info.currentTime === 'number' && { time: info.currentTime }),
    ...(typeof info.duration === 'number' && { duration: info.duration }),
  }
}

/** Waiting for data (3) and not yet begun (-1, 5) change nothing for a reader. */
function readState(state: unknown): FrameReport {
  if (state === 0) return { isPlaying: false, hasEnded: true }
  return state === 1 || state === 2 ? { isPlaying: state === 1 } : {}
}

function parse(message: unknown): Record<string, unknown> | undefined {
  try {
    const value: unknown = typeof message === 'string' ? JSON.parse(message) : undefined
    return isJsonObject(value) ? value : undefined
  } catch {
    return undefined
  }
}
