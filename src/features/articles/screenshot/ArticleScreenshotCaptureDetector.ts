import { log } from '@/core/diagnostics/log'

type Listener = () => Promise<void>

/** Tells the article on top when the reader has taken a picture of the screen. */
export class ArticleScreenshotCaptureDetector {
  private listeners: { owner: object; listener: Listener }[] = []
  private isListening = false

  constructor(private readonly listen: (listener: () => void) => void) {}

  register(listener: Listener, owner: object) {
    this.unregister(owner)
    this.listeners.push({ owner, listener })
    if (this.isListening) return
    this.isListening = true
    this.listen(() => void this.onScreenshotTaken())
  }

  unregister(owner: object) {
    this.listeners = this.listeners.filter((each) => each.owner !== owner)
  }

  private async onScreenshotTaken() {
    try {
      await this.listeners.at(-1)?.listener()
    } catch (error) {
      log.debug(`ArticleScreenshotCaptureDetector: error handling screenshot event: ${error}`)
    }
  }
}
