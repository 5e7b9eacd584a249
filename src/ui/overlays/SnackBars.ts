import { makeAutoObservable, runInAction } from 'mobx'
import { seconds } from '@/core/time/durations'
import { isListening } from '@/platform/screenReader/isListening'
import type { IconName } from '@/ui/icons/IconName'

/** Leads to what the message speaks of. */
interface SnackLink {
  label: string
  onPress: () => void
  /** Stands before the message. */
  icon?: IconName
  /** It takes back what the message speaks of, and leads nowhere. */
  isUndo?: boolean
}

export interface SnackMessage {
  text: string
  link?: SnackLink
  look: 'success' | 'error' | 'neutral'
  duration: number
  /** What it speaks of: the next message about the same takes its place. */
  about?: string
}

/** The same said twice, as of a button that is tapped again and again, needn't be read twice. */
const subjectOf = ({ about, text }: SnackMessage) => about ?? text

/** Short outcomes at the bottom of the screen, one after another in the order in which they came. */
export class SnackBars {
  private waiting: readonly SnackMessage[] = []
  /** What has come in sight and shows the messages itself, the newest last. */
  private hosts: readonly object[] = []
  private timer: ReturnType<typeof setTimeout> | undefined

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  get current(): SnackMessage | undefined {
    return this.waiting[0]
  }

  /** Where the messages stand; at the foot of the screen while nobody else has them. */
  get host(): object | undefined {
    return this.hosts.at(-1)
  }

  /** Until the returned function is called, or somebody else does the same, the messages stand there. */
  showAt(place: object): () => void {
    this.hosts = [...this.hosts, place]
    return () =>
      runInAction(() => {
        this.hosts = this.hosts.filter((host) => host !== place)
      })
  }

  show(text: string, { isError = false, about }: { isError?: boolean; about?: string } = {}) {
    this.add({ text, look: isError ? 'error' : 'success', duration: 3 * seconds, about })
  }

  /** For what went wrong while the reader was doing something else. */
  showTimed(text: string) {
    this.add({ text, look: 'error', duration: 4 * seconds })
  }

  /** The text goes on with the link: "Agregado a" … There is more to read, and something to reach. */
  showWithLink(text: string, link: SnackLink, about?: string) {
    this.add({ text, link, look: 'neutral', duration: 4 * seconds, about })
  }

  /**
   * Only the latest thing can be taken back: its message doesn't wait behind those of earlier ones. The returned
   * function withdraws it, when it turns out not to be true.
   */
  showUndo(text: string, onUndo: () => void): () => void {
    if (this.current?.link?.isUndo) this.dismiss()
    const link = { label: 'Deshacer', onPress: onUndo, isUndo: true }
    this.add({ text, link, look: 'neutral', duration: 5 * seconds })
    return () =>
      runInAction(() => {
        if (this.current?.link === link) this.dismiss()
        // It may not have had its turn yet.
        else this.waiting = this.waiting.filter((message) => message.link !== link)
      })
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

  /** While the reader is on its button, a message stays; afterwards, or on the way there, its time begins anew. */
  hold(isHeld: boolean) {
    clearTimeout(this.timer)
    if (!isHeld) this.startTimer()
  }

  private add(message: SnackMessage) {
    const { current } = this
    const others = this.waiting.filter((each) => subjectOf(each) !== subjectOf(message))
    this.waiting = [...others, message]
    if (this.current === current) return
    clearTimeout(this.timer)
    this.startTimer()
  }

  private startTimer() {
    if (!this.current) return
    // Who listens needs time to come to the button.
    const patience = this.current.link && isListening() ? 3 : 1
    this.timer = setTimeout(() => runInAction(this.dismiss), this.current.duration * patience)
  }
}
