import { makeAutoObservable, runInAction } from 'mobx'
import { log } from '@/core/diagnostics/log'
import type { KeptSession } from '@/core/session/KeptSession'
import { formatAnswer, isNoInformationAnswer } from '../answers/formatAnswer'
import { entryId } from '../history/AssistantHistoryEntry'
import type { HistoryProvider } from '../history/HistoryProvider'
import type { ChatbotQueryProvider } from '../questions/ChatbotQueryProvider'

/** A question on the page, with its answer once that is there. */
export interface Message {
  id: string
  query: string
  response: string
  state: 'waiting' | 'answered' | 'failed' | 'unknown'
  /** Milliseconds since 1970. */
  timestamp: number
}

interface Problem {
  kind: 'technical' | 'infoUnavailable'
  message?: string
}

/**
 * What the reader has asked, and what they are asking. It goes on while they read a source, or leave: an answer that
 * comes late is in its place when they are back.
 */
export class Conversation {
  /** What the reader writes, on whichever page of the assistant they are. */
  draft = ''
  /** What went wrong with the last question; the page says so once. */
  problem: Problem | undefined
  /** Asked and not in the history: still open, or without an answer. */
  private asked: readonly Message[] = []
  private reader: string | undefined
  /** What was not sent, or in vain, when a reader's session ended by itself. */
  private left: { reader: string; text: string } | undefined

  constructor(
    private readonly history: Pick<HistoryProvider, 'items' | 'save'>,
    private readonly queries: Pick<ChatbotQueryProvider, 'sendQuery'>,
    private readonly session: Pick<KeptSession, 'reader' | 'awaited'>,
  ) {
    this.reader = session.reader?.uid
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  /** The oldest first. */
  get messages(): readonly Message[] {
    const earlier = this.history.items.map((entry): Message => ({ ...entry, state: 'answered' }))
    const kept = new Set(earlier.map(({ id }) => id))
    const open = this.asked.filter(({ id }) => !kept.has(id))
    return [...earlier, ...open].sort((one, other) => one.timestamp - other.timestamp)
  }

  get isLoading(): boolean {
    return this.asked.some(({ state }) => state === 'waiting')
  }

  write(text: string) {
    this.draft = text
  }

  /**
   * One question at a time: the next one may follow from its answer. Until then it stays in the field, as does whatever
   * else the reader is writing.
   */
  async ask(question: string): Promise<void> {
    const query = question.trim()
    if (this.isLoading) this.draft ||= query
    if (query === '' || this.isLoading) return
    if (this.draft.trim() === query) this.draft = ''
    const timestamp = Date.now()
    const id = entryId(timestamp, query)
    const change = (changes: Partial<Message>) =>
      runInAction(() => {
        this.asked = this.asked.map((each) => (each.id === id ? { ...each, ...changes } : each))
      })
    const isOpen = () => this.asked.some((each) => each.id === id)
    // A second attempt stands in the place of the first.
    const others = this.asked.filter((each) => each.query !== query || each.state === 'answered')
    this.asked = [...others, { id, query, response: '', state: 'waiting', timestamp }]
    this.problem = undefined
    try {
      const { answer, sources } = await this.queries.sendQuery(query)
      if (!isOpen()) return
      if (isNoInformationAnswer(answer)) {
        change({ state: 'unknown' })
        return this.tell({ kind: 'infoUnavailable' })
      }
      const response = formatAnswer(answer, sources)
      change({ response, state: 'answered' })
      if (await this.history.save(query, response, timestamp)) this.drop(id)
      else log.debug('Error guardando en historial: the device did not keep it')
    } catch (error) {
      if (!isOpen()) return
      change({ state: 'failed' })
      this.tell({ kind: 'technical', message: error instanceof Error ? error.message : undefined })
    }
  }

  /** The question that went without an answer last. */
  get unanswered(): Message | undefined {
    return this.asked.filter(({ state }) => state === 'failed').at(-1)
  }

  closeProblem() {
    this.problem = undefined
  }

  /** Somebody else reads, or nobody: they have no part in it. Whoever is awaited goes on with what they were writing. */
  recallReader() {
    const { reader, awaited } = this.session
    if (reader?.uid === this.reader) return
    if (this.reader !== undefined) {
      const open = this.asked.find(({ state }) => state === 'waiting') ?? this.unanswered
      const text = this.draft || (open?.query ?? '')
      this.left = awaited === this.reader ? { reader: this.reader, text } : undefined
      this.draft = ''
    }
    if (reader) {
      if (this.left?.reader === reader.uid) this.draft ||= this.left.text
      this.left = undefined
    }
    this.reader = reader?.uid
    this.asked = []
    this.problem = undefined
  }

  private tell(problem: Problem) {
    this.problem = problem
  }

  private drop(id: string) {
    this.asked = this.asked.filter((each) => each.id !== id)
  }
}
