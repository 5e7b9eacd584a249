import { isJsonObject, parseJsonLeniently } from '@/core/text/json'

/** What the platform's page in a frame can be told, by the page around it. */
export type FrameOrder = 'playVideo' | 'pauseVideo' | 'seekTo' | 'mute' | 'unMute' | 'cueVideoById'

/** Why a film can't be seen here: it is gone, its owner shows it only elsewhere, nothing of it comes, or its link names none. */
export type FilmFault = 'removed' | 'forbidden' | 'unreachable' | 'offline' | 'nameless'

/** It may only be a matter of time, or of another try. */
export const mayComeYet = (fault?: FilmFault) => fault === 'unreachable' || fault === 'offline'

/** The platform's numbers. */
const faults: Record<number, FilmFault> = { 2: 'removed', 100: 'removed', 101: 'forbidden', 150: 'forbidden' }

/** What that page tells about itself. Most messages hold only what has changed. */
export interface FrameReport {
  isReady?: boolean
  /** A film has been loaded, and nothing of it played yet. */
  isAtStart?: boolean
  /** The film that it speaks of, as the platform calls it. */
  film?: string
  isPlaying?: boolean
  hasEnded?: boolean
  isMuted?: boolean
  time?: number
  duration?: number
  /** The browser wants the reader to start the film. */
  isBlocked?: boolean
  fault?: FilmFault
  /** Width by height. This and the next only where a script of ours can look into the page. */
  shape?: number
  /** Shown in the phone's own small window. */
  isFloating?: boolean
  isFullScreen?: boolean
}

const channel = 'widget'

/** Said until the page answers: before, it tells nobody anything. */
export const greeting = JSON.stringify({ event: 'listening', id: 1, channel })

/** Errors and refused starts are told only to those who ask for them. */
export const subscriptions = ['onError', 'onAutoplayBlocked'].map((event) =>
  command('addEventListener', event),
)

/** To our own script in the page, where there is one. */
export const floatOrder = 'float'

export const order = (name: FrameOrder, ...args: unknown[]) => command(name, ...args)

function command(func: string, ...args: unknown[]): string {
  return JSON.stringify({ event: 'command', func, args, id: 1, channel })
}

export function readReport(message: unknown): FrameReport | undefined {
  const json = typeof message === 'string' ? parseJsonLeniently(message) : undefined
  const { event, info } = isJsonObject(json) ? json : {}
  if (event === 'onReady') return { isReady: true }
  if (event === 'onError') return { fault: faults[Number(info)] ?? 'unreachable' }
  if (event === 'onAutoplayBlocked') return { isBlocked: true }
  if (event === 'onStateChange') return readState(info)
  if (event === 'shape') return Number(info) > 0 ? { shape: Number(info) } : undefined
  if (event === 'fullScreen') return { isFullScreen: info === true }
  if (event === 'presentation')
    return { isFullScreen: info === 'fullscreen', isFloating: info === 'picture-in-picture' }
  if (!isJsonObject(info)) return undefined
  const { video_id: film } = isJsonObject(info.videoData) ? info.videoData : {}
  return {
    ...readState(info.playerState),
    ...(typeof film === 'string' && { film }),
    ...(typeof info.muted === 'boolean' && { isMuted: info.muted }),
    ...(typeof info.currentTime === 'number' && { time: info.currentTime }),
    ...(typeof info.duration === 'number' && { duration: info.duration }),
  }
}

/** Waiting for data (3) changes nothing for a reader. */
function readState(state: unknown): FrameReport {
  if (state === 0) return { isPlaying: false, hasEnded: true }
  if (state === -1 || state === 5) return { isAtStart: true }
  return state === 1 || state === 2 ? { isPlaying: state === 1 } : {}
}
