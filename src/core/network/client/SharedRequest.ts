import { ApiException } from '../failures/ApiException'
import { failureMessages } from '../failures/statusMessages'

/**
 * One request on the wire and everybody who waits for its answer. Each waits as long as it likes;
 * when the last one has gone, the request is called off.
 */
export class SharedRequest<T> {
  /** Set when the last caller left: the request is no use to anybody who comes later. */
  abandonedBecause?: ApiException
  /** Set when what it asks for has changed meanwhile. */
  outdated = false
  private waiting = 0
  private readonly controller = new AbortController()
  private readonly answer: Promise<T>

  constructor(send: (signal: AbortSignal, request: SharedRequest<T>) => Promise<T>) {
    this.answer = send(this.controller.signal, this)
  }

  whenSettled(action: () => void) {
    this.answer.then(action, action)
  }

  wait(timeLimit: number, signal?: AbortSignal): Promise<T> {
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
      const timer = setTimeout(
        () =>
          leave(
            new ApiException(failureMessages.timeout, {
              kind: 'timeout',
              cause: `no answer in ${timeLimit} ms`,
            }),
          ),
        timeLimit,
      )
      const cancel = () => leave(cancelled())
      const stopWatching = () => {
        clearTimeout(timer)
        signal?.removeEventListener('abort', cancel)
      }
      signal?.addEventListener('abort', cancel)
      this.answer.then(resolve, reject).finally(stopWatching)
    })
  }
}

export function cancelled() {
  return new ApiException(failureMessages.cancelled, { kind: 'cancelled' })
}
