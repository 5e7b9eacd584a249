import { callHandler } from './callHandler'
import { whenReady } from './whenReady'

interface Options {
  /** What is measured; without it the whole body. */
  selector?: string
}

/** Tells the app how tall the page's content is, now and after every change. */
export default function measureHeight({ selector = 'body' }: Options = {}): void {
  whenReady(() => {
    const content = document.querySelector(selector) ?? document.body
    let told = -1
    const measure = () => {
      const height = Math.ceil(content.getBoundingClientRect().bottom + window.scrollY)
      // A frame that has no place yet has no height either.
      if (height === told || height === 0) return
      told = height
      void callHandler('height', height)
    }
    new ResizeObserver(measure).observe(content)
    measure()
  })
}
