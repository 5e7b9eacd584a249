import { compareStructural, makeAutoObservable } from 'mobx'
import { log } from '../diagnostics/log'
import type { Connection } from '../network/connection/Connection'
import { minutes, seconds } from '../time/durations'

interface Circumstances<Value> {
  /** What was known until now. */
  before: Value | undefined
  /** Nobody was content with what is kept on the way. */
  isForced: boolean
}

interface Options<Value, Question> {
  /** What is to be known now, from what is observable. While that is undefined, nobody is asked. */
  question?(): Question | undefined
  /** The part of the question that must stay the same if its last answer is to stay until there is a new one. */
  about?(question: Question): unknown
  /** For how many milliseconds an answer is good enough for whoever asks the same again. */
  lifetime?(): number
  clock?: () => number
  /** For what no screen shows the failure of: it comes by itself once it can be had. */
  connection?: Pick<Connection, 'reloadOnReturn'>
  /** What follows from an answer. Those that come too late have no consequences. */
  onAnswer?(value: Value, circumstances: Circumstances<Value>): void
}

interface Answer<Value> {
  value?: Value
  arrivedAt?: number
  failure?: unknown
}

interface Attempt {
  isForced: boolean
  done?: Promise<void>
}

/**
 * Something that is asked for, and asked for again.
 *
 * It only ever shows the answer to the question of now. That stays while the same is asked anew, and when that fails.
 * An empty answer is an answer: `value` is undefined only as long as there is none.
 */
export class Loaded<Value, Question = null> {
  private asked: Question | undefined = undefined
  private answer: Answer<Value> = {}
  /** Makes something newer the answer, once whoever has the old one before them goes on. */
  private next: (() => void) | undefined = undefined
  private visitedAt = 0
  private patience = Number.POSITIVE_INFINITY
  /** All that are under way for the question last asked, the newest at the end. */
  private attempts: readonly Attempt[] = []

  constructor(
    private readonly find: (question: Question, isForced: boolean) => Promise<Value>,
    private readonly options: Options<Value, Question> = {},
  ) {
    // What is fresh ages without anybody telling.
    makeAutoObservable<this, 'now'>(this, { isFresh: false, now: false }, { autoBind: true, deep: false })
  }

  get value(): Value | undefined {
    return this.isToThePoint ? this.answer.value : undefined
  }

  /** Why the last attempt brought nothing; what is there may be outdated then. */
  get failure(): unknown {
    return this.isToThePoint ? this.answer.failure : undefined
  }

  get isLoading(): boolean {
    return this.isToThePoint && this.attempts.length > 0
  }

  /** More is on its way than what stands here: somebody wasn't content with it. */
  get isRefreshing(): boolean {
    return this.isToThePoint && this.attempts.some(({ isForced }) => isForced)
  }

  /** Whoever asks the same now is content with what is there. */
  get isFresh(): boolean {
    const { lifetime } = this.options
    const { arrivedAt, failure } = this.answer
    if (!lifetime || arrivedAt === undefined || failure) return false
    const age = this.now - arrivedAt
    // A clock that was set back tells nothing.
    return age >= 0 && age < lifetime()
  }

  /** Never rejects. Everybody who asks the same meanwhile waits for the same answer. */
  ask(): Promise<void> {
    return this.load(false)
  }

  /**
   * For what is watched or read as a whole, and its reader is here. For as long as they have `patience`, something newer
   * takes its place. Then they are in the middle of it, and what comes waits until they `goOn`. Without any they are still
   * where they were.
   */
  visit(patience = 1 * seconds): Promise<void> {
    if (patience) {
      this.goOn()
      this.visitedAt = this.now
      this.patience = patience
    }
    return this.ask()
  }

  /** The reader is in the middle of what is there, sooner than expected. */
  begin() {
    this.visitedAt = Number.NEGATIVE_INFINITY
  }

  /** The reader has done with what is there: if something newer has come meanwhile, here it is. */
  goOn() {
    this.next?.()
  }

  /** The same, but content with no answer that was kept on the way. */
  refresh(): Promise<void> {
    return this.load(true)
  }

  /** It is known from elsewhere: as good as an answer, or to be shown until there is one. */
  put(value: Value, { isNew = false } = {}) {
    this.next = undefined
    this.asked = this.question
    this.answer = isNew ? { value, arrivedAt: this.now } : { ...this.answer, value }
  }

  forget() {
    this.next = undefined
    this.asked = undefined
    this.answer = {}
    this.attempts = []
  }

  private get now(): number {
    return (this.options.clock ?? Date.now)()
  }

  private get question(): Question | undefined {
    const { question } = this.options
    return question ? question() : (null as Question)
  }

  private get isToThePoint(): boolean {
    const { asked, question } = this
    const { about = (each) => each } = this.options
    if (asked === undefined || question === undefined) return false
    return compareStructural(about(asked), about(question))
  }

  private async load(isForced: boolean): Promise<void> {
    const { question } = this
    if (question === undefined) return
    if (compareStructural(question, this.asked)) {
      const newest = this.attempts.at(-1)
      if (newest && (newest.isForced || !isForced)) return newest.done
      if (this.isFresh && !isForced) return
    } else {
      // What stays until there is more answers something else: that may come at any time, and hasn't failed yet.
      this.answer = { value: this.value }
      this.next = undefined
      this.attempts = []
    }
    const attempt: Attempt = { isForced }
    this.asked = question
    this.attempts = [...this.attempts, attempt]
    attempt.done = this.finish(attempt, question)
    await attempt.done
  }

  private async finish(attempt: Attempt, question: Question): Promise<void> {
    try {
      this.receive(attempt, await this.find(question, attempt.isForced))
    } catch (failure) {
      this.miss(attempt, failure)
    }
  }

  /** Good until a newer attempt brings more. Those before it have nothing to say any more. */
  private receive(attempt: Attempt, value: Value) {
    const place = this.attempts.indexOf(attempt)
    if (place < 0) return
    this.attempts = this.attempts.slice(place + 1)
    const arrivedAt = this.now
    const show = () => {
      const before = this.answer.value
      this.next = undefined
      this.answer = { value, arrivedAt }
      this.options.onAnswer?.(value, { before, isForced: attempt.isForced })
    }
    const isLate = arrivedAt - this.visitedAt > this.patience
    // Nobody is in the middle of an empty list.
    const { length } = Object(this.answer.value)
    const hasBegun = this.answer.arrivedAt !== undefined && length !== 0
    if (attempt.isForced || !isLate || !hasBegun) return show()
    this.next = show
    this.answer = { ...this.answer, arrivedAt, failure: undefined }
  }

  /** A failure counts once nobody else is on the way. */
  private miss(attempt: Attempt, failure: unknown) {
    if (!this.attempts.includes(attempt)) return
    log.debug(`Not loaded: ${failure}`)
    this.attempts = this.attempts.filter((each) => each !== attempt)
    if (this.attempts.length > 0) return
    this.answer = { ...this.answer, failure }
    // A phone may find its network after its reader, or a newsroom its feet: they wait for it then.
    this.patience = Math.max(this.patience, 1 * minutes)
    // What is known from elsewhere meanwhile is no answer.
    this.options.connection?.reloadOnReturn(
      failure,
      () => this.answer.failure === failure && this.ask(),
      this,
    )
  }
}
