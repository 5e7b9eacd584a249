import { ApiException } from '../failures/ApiException'
import { failureMessages } from '../failures/readerMessages'

/**
 * One request on the wire and everybody who waits for its answer. Each waits as long as it likes;
 * when the last one has gone, the request is called off.
 */
export class SharedRequest<T> {
  /** Set when the last caller left: the request is no use to anybody who comes later. */
  abandonedBecause?: ApiException
  /** Set when what it asks for has changed meanwhile. */
  outdated = false
  /** It was told to pass all caches on its way. */
  isForced = false
  private waiting = 0
  private readonly timers = new Set<() => void>()
  private readonly controller = new AbortController()
  private readonly answer: Promise<T>

  constructor(send: (signal: AbortSignal, request: SharedRequest<T>) => Promise<T>) {
    this.answer = send(this.controller.signal, this)
  }

  whenSettled(action: () => void) {
    this.answer.then(action, action)
  }

  /** Another piece of the answer has come: everybody waits on, each as long as before. */
  heard() {
    for (const restart of this.timers) restart()
  }

  /** `silence` is how many milliseconds may pass without a word from the server. */
  wait(silence: number, signal?: AbortSignal): Promise<T> {
    this.waiting++
    return new Promise((resolve, reject) => {
      const leave = (why: ApiException) => {
        stopWatching()
        this.waiting--
        if (this.waiting === 0) {
          this.abandonedBecause = why
          this.controller.abort()
        }
        reject(why)
      }
      let timer: ReturnType<typeof setTimeout> | undefined
      const giveUp = () => leave(timedOut(silence))
      const restart = () => {
        clearTimeout(timer)
        timer = setTimeout(giveUp, silence)
      }
      const cancel = () => leave(cancelled())
      const stopWatching = () => {
        clearTimeout(timer)
        this.timers.delete(restart)
        signal?.removeEventListener('abort', cancel)
      }
      restart()
      this.timers.add(restart)
      signal?.addEventListener('abort', cancel)
      this.answer.then(resolve, reject).finally(stopWatching)
    })
  }
}

function timedOut(silence: number) {
  return new ApiException(failureMessages.timeout, { kind: 'timeout', cause: `silent for ${silence} ms` })
}

export function cancelled() {
  return new ApiException(failureMessages.cancelled, { kind: 'cancelled' })
}
