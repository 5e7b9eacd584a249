import { plainWords } from '@/core/text/plainLetters'

/** The same for "BOGOTÁ, D. C." and "Bogotá D.C.": how names of different sources are compared. */
export const normalizeKey = plainWords

const particles = new Set(['de', 'del', 'la', 'las', 'los', 'y', 'e'])
const notLettersAtEnd = /[^A-Za-zÁÉÍÓÚÜÑáéíóúüñ]+$/

const wordsOf = (text: string) => text.trim().split(/\s+/)

function capitalised(word: string): string {
  return word
    .toLowerCase()
    .split('-')
    .map((part) => part.charAt(0).toUpperCase() + part.slice(1))
    .join('-')
}

const isParticle = (word: string, position: number) => position > 0 && particles.has(word.toLowerCase())

/** Feeds shout: "EL CAMINO DE LA LUZ-SOL" is "El Camino de la Luz-Sol". */
export function formatPersonName(text: string): string {
  return wordsOf(text)
    .map((word, position) => (isParticle(word, position) ? word.toLowerCase() : capitalised(word)))
    .join(' ')
}

/** As for people, but abbreviations with dots stay as they are. */
export function formatPartyName(text: string): string {
  return wordsOf(text)
    .map((word, position) => {
      if (isParticle(word, position)) return word.toLowerCase()
      const letters = word.replace(notLettersAtEnd, '')
      const isAbbreviation = letters.includes('.') && letters === letters.toUpperCase()
      return isAbbreviation ? word : capitalised(word)
    })
    .join(' ')
}
