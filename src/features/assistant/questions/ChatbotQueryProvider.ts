import { hashUserIdFromEmail } from '@/core/session/hashUserIdFromEmail'
import type { ReaderSession } from '@/core/session/ReaderSession'
import type { ChatbotExchange, ChatbotRemoteDataSource } from './ChatbotRemoteDataSource'
import type { ChatbotResponse } from './ChatbotResponse'

/** More of them would say nothing new about a question, and make it a long one. */
const mostExchanges = 10

/** Keeps what a new question follows from. It is the reader's, and goes with them. */
export class ChatbotQueryProvider {
  private exchanges: readonly ChatbotExchange[] = []
  private userId = ''
  private sessionId = ''

  constructor(
    private readonly source: Pick<ChatbotRemoteDataSource, 'query'>,
    private readonly session: Pick<ReaderSession, 'reader'>,
  ) {}

  private initAnalyticsIds() {
    const email = this.session.reader?.email
    this.userId = email ? hashUserIdFromEmail(email) : `anon_${Date.now()}`
    this.sessionId = (Date.now() / 1000).toFixed(10)
  }

  /** Each visit counts as one conversation, and begins with its first question: by then it is known who asks. */
  endVisit() {
    this.sessionId = ''
  }

  /** Rejects with what the reader is to be told. */
  async sendQuery(question: string): Promise<ChatbotResponse> {
    if (this.sessionId === '') this.initAnalyticsIds()
    const { userId, sessionId, exchanges } = this
    const response = await this.source.query({ question, userId, sessionId, exchanges })
    // The conversation of a reader who has left meanwhile is over.
    const isSame = this.userId === userId
    if (isSame && response.answer.trim() !== '')
      this.exchanges = [...this.exchanges, { question, answer: response.answer }].slice(-mostExchanges)
    return response
  }

  /** What the reader has deleted is told to nobody any more. */
  drop(question: string) {
    this.exchanges = this.exchanges.filter((exchange) => exchange.question !== question)
  }

  forget() {
    this.exchanges = []
    this.userId = ''
    this.sessionId = ''
  }
}
