import { callHandler } from '@/ui/webPage/page/callHandler'

declare global {
  interface Window {
    /** The app, as pages of the site know it: `window.kovarelo?.callHandler('onTapArticle', { url })`. */
    kovarelo?: { callHandler: typeof callHandler }
  }
}

/** Lets the site's own scripts call the app. */
export default function installBridge(): void {
  window.kovarelo = { callHandler }
}
