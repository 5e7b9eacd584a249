import { withTimeLimit } from '@/core/network/client/withTimeLimit'
import { seconds } from '@/core/time/durations'
import { type AskTranslator, Untranslatable } from './TranslatorLine'

const patience = 4 * seconds
/** These say that the text is at fault. All others tell of the translator, which may know better in a while. */
const ofText = [400, 413, 414, 431]

/** A public web translator, which knows nobody: no account, no cookies. */
export function translatorAt(address: string): AskTranslator {
  return (target, text, outer) => {
    const query = new URLSearchParams({ client: 'gtx', sl: 'auto', tl: target, dt: 't', q: text })
    const ask = async (signal: AbortSignal) => {
      const answer = await fetch(`${address}?${query}`, { credentials: 'omit', signal })
      if (ofText.includes(answer.status)) throw new Untranslatable(`status ${answer.status}`)
      if (answer.status !== 200) throw new Error(`status ${answer.status}`)
      return readAnswer(await answer.json())
    }
    return withTimeLimit(patience, ask, outer)
  }
}

/** `[[["Hello ", "Hola "], ["world", "mundo"]], null, "es"]`: the sentences, each with what it was. */
export function readAnswer(answer: unknown): string {
  if (!Array.isArray(answer)) throw new Error('no answer of a translator')
  const sentences: unknown[] = Array.isArray(answer[0]) ? answer[0] : []
  const text = sentences
    .map((sentence) => (Array.isArray(sentence) && typeof sentence[0] === 'string' ? sentence[0] : ''))
    .join('')
  // There are texts without a letter that anybody sees.
  if (text.trim() === '') throw new Untranslatable('no translation in the answer')
  return text
}
