import { makeAutoObservable, observableRef, runInAction } from 'mobx'
import { seconds } from '@/core/time/durations'

/** Leads to what the message speaks of. */
interface SnackLink {
  label: string
  onPress: () => void
  /** It takes back what the message speaks of, and leads nowhere. */
  isUndo?: boolean
}

export interface SnackMessage {
  text: string
  link?: SnackLink
  look: 'success' | 'error' | 'neutral'
  duration: number
}

/** Short outcomes at the bottom of the screen, one after another in the order in which they came. */
export class SnackBars {
  private waiting: readonly SnackMessage[] = []
  private timer: ReturnType<typeof setTimeout> | undefined

  constructor() {
    makeAutoObservable<this, 'waiting' | 'timer'>(
      this,
      { waiting: observableRef, timer: false },
      { autoBind: true },
    )
  }

  get current(): SnackMessage | undefined {
    return this.waiting[0]
  }

  show(text: string, { isError = false } = {}) {
    this.add({ text, look: isError ? 'error' : 'success', duration: 3 * seconds })
  }

  /** For what went wrong while the reader was doing something else. */
  showTimed(text: string) {
    this.add({ text, look: 'error', duration: 4 * seconds })
  }

  /** The text goes on with the link: "Agregado a" … */
  showWithLink(text: string, link: SnackLink) {
    this.add({ text, link, look: 'neutral', duration: 4 * seconds })
  }

  /**
   * Only the latest thing can be taken back: its message doesn't wait behind those of earlier ones. The returned
   * function withdraws it, when it turns out not to be true.
   */
  showUndo(text: string, onUndo: () => void): () => void {
    if (this.current?.link?.isUndo) this.dismiss()
    const link = { label: 'Deshacer', onPress: onUndo, isUndo: true }
    this.add({ text, link, look: 'neutral', duration: 5 * seconds })
    return () => {
      if (this.current?.link === link) this.dismiss()
    }
  }

  showLinkCopied() {
    this.add({ text: 'Enlace copiado', look: 'neutral', duration: 4 * seconds })
  }

  /** Takes the current message away before its time. */
  dismiss() {
    clearTimeout(this.timer)
    this.waiting = this.waiting.slice(1)
    this.startTimer()
  }

  private add(message: SnackMessage) {
    this.waiting = [...this.waiting, message]
    if (this.waiting.length === 1) this.startTimer()
  }

  private startTimer() {
    if (!this.current) return
    this.timer = setTimeout(() => runInAction(this.dismiss), this.current.duration)
  }
}
