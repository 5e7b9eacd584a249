import { capitalised } from './capitalised'

const stopWords = new Set(
  (
    'a al ante bajo con contra de del desde durante e el en entre hacia hasta la las lo los o para por sin sobre ' +
    'tras u y'
  ).split(' '),
)

const letters = 'A-Za-zÁÉÍÓÚÜÑáéíóúüñ'
const notALetter = new RegExp(`[^${letters}]`, 'g')
const notALetterOrDigit = new RegExp(`[^${letters}0-9]`, 'g')

/** Names of sections and topics: "noticias de la región" is "Noticias de la Región". Acronyms stay. */
export function toSpanishTitleCase(text: string): string {
  const name = text.trim()
  if (name.replace(notALetter, '') === '') return text
  return name.split(/\s+/).map(capitaliseWord).join(' ')
}

function capitaliseWord(word: string, position: number): string {
  const key = word.replace(notALetterOrDigit, '').toLowerCase()
  if (key === '') return word
  const isStopWord = stopWords.has(key)
  const wordLetters = word.replace(notALetter, '')
  if (!isStopWord && wordLetters === wordLetters.toUpperCase()) return word
  const lower = word.toLowerCase()
  return position > 0 && isStopWord ? lower : capitalised(lower)
}
