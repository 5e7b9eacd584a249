/** What a page sends to the app, as JSON text. */
export interface Call {
  handler: string
  id: string
  args: unknown[]
}

/** What the app sends back, as the data of a "message" event. */
export interface Answer {
  answerTo: string
  value?: unknown
  error?: string
}

declare global {
  interface Window {
    /** Phones put it into every frame. */
    ReactNativeWebView?: { postMessage(message: string): void }
  }
}

/** Page → app. Each script carries its own copy of this function, so nothing is kept between calls. */
export function callHandler<Value = void>(handler: string, ...args: unknown[]): Promise<Value> {
  return new Promise((resolve, reject) => {
    const id = `c${Math.random().toString(36).slice(2)}`
    const hear = ({ data }: MessageEvent<Answer | undefined>) => {
      if (data?.answerTo !== id) return
      removeEventListener('message', hear)
      if (data.error === undefined) resolve(data.value as Value)
      else reject(new Error(data.error))
    }
    addEventListener('message', hear)
    const call = JSON.stringify({ handler, id, args } satisfies Call)
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(call)
    else parent.postMessage(call, '*')
  })
}

/** For what needs no answer, not even that nobody listens. */
export function tellApp(handler: string, ...args: unknown[]) {
  void callHandler(handler, ...args).catch(() => {})
}
