import type { Environment } from '@/core/config/environment'
import { log } from '@/core/diagnostics/log'
import type { ApiClient } from '@/core/network/client/ApiClient'
import type { ReaderCredential } from '@/core/session/ReaderCredential'
import type { ReaderSession } from '@/core/session/ReaderSession'
import { isJsonObject, parseJsonLeniently, trimmedText } from '@/core/text/json'
import { seconds } from '@/core/time/durations'
import { keepFromTranslator } from '@/core/translation/keepFromTranslator'
import { type ChatbotResponse, readChatbotResponse } from './ChatbotResponse'

/** An earlier question with its answer, as the newspaper gave it. */
export interface ChatbotExchange {
  question: string
  answer: string
}

interface Question {
  question: string
  userId: string
  sessionId: string
  exchanges: readonly ChatbotExchange[]
}

interface Needs {
  /** Asks in the reader's name. */
  readerApi: Pick<ApiClient, 'post' | 'reportFailure'>
  session: Pick<ReaderSession, 'isSignedIn'>
  environment: Pick<Environment, 'get'>
}

/** An answer that is being written says nothing for a long time. */
const patience = 75 * seconds

const refused = 'No tienes autorización para utilizar el chatbot. Por favor inicia sesión'
const unreadable = 'Formato de respuesta inválido. Por favor, intenta más tarde'
const troubled = 'Tuvimos un inconveniente al procesar tu solicitud. Vuelve a intentarlo en unos minutos'
const headers = { 'Content-Type': 'application/json' }
const credential: ReaderCredential = { server: 'API_ASSISTANT', token: 'subscription' }

/** The way to whoever answers. What it rejects with is for the reader. */
export class ChatbotRemoteDataSource {
  constructor(private readonly needs: Needs) {}

  async query(asked: Question): Promise<ChatbotResponse> {
    const { readerApi, session, environment } = this.needs
    if (!session.isSignedIn) throw new Error(refused)
    const address = `${environment.get('API_ASSISTANT')}?question=${encodeURIComponent(asked.question)}`
    const send = (exchanges: readonly ChatbotExchange[]) =>
      readerApi.post(address, bodyOf({ ...asked, exchanges }), { headers, credential, timeout: patience })
    let answer: Awaited<ReturnType<typeof send>>
    try {
      answer = await send(asked.exchanges)
      if (answer.status >= 500 && isAboutWriting(messageIn(answer.text))) {
        log.debug('🔁 Retrying chatbot request with minimal payload')
        answer = await send([])
      }
    } catch (error) {
      readerApi.reportFailure(address, error, { method: 'POST', feature: 'chatbot' })
      // It says itself that the connection failed, in a sentence that is there in every language.
      throw error
    }
    if (answer.status !== 200) throw new Error(refusal(answer.status, messageIn(answer.text)))
    try {
      return readChatbotResponse(answer.json())
    } catch (error) {
      readerApi.reportFailure(address, error, { method: 'POST', feature: 'chatbot' })
      throw new Error(unreadable)
    }
  }
}

function bodyOf({ question, userId, sessionId, exchanges }: Question) {
  return {
    Question: question,
    question,
    User: userId,
    UserSession: sessionId,
    PreviousConversations: exchanges.map((each) => ({ Question: each.question, Answer: each.answer })),
  }
}

const isAboutWriting = (message: string) =>
  /error generating response|error al generar respuesta/i.test(message)

/** What the server says about a refusal, in JSON or in something like it. */
export function messageIn(body: string): string {
  const json = parseJsonLeniently(body)
  const told = isJsonObject(json) ? trimmedText(json.error) || trimmedText(json.message) : ''
  return told || (/['"](?:error|message)['"]\s*:\s*['"]([^'"]+)['"]/i.exec(body)?.[1]?.trim() ?? '')
}

function refusal(status: number, message: string): string {
  if (status >= 500) return troubled
  if (message) return keepFromTranslator(message)
  if (status === 401 || status === 403) return refused
  return status === 404
    ? 'La información solicitada no está disponible'
    : `Error en la respuesta: Código ${status}`
}
