import { capitalised } from '@/core/text/capitalised'
import { plainWords } from '@/core/text/plainLetters'

/** The same for "BOGOTÁ, D. C." and "Bogotá D.C.": how names of different sources are compared. */
export const normalizeKey = plainWords

const particles = new Set(['de', 'del', 'la', 'las', 'los', 'y', 'e'])
const notLettersAtEnd = /[^A-Za-zÁÉÍÓÚÜÑáéíóúüñ]+$/

const wordsOf = (text: string) => text.trim().split(/\s+/)

function inNameCase(word: string): string {
  return word.toLowerCase().split('-').map(capitalised).join('-')
}

const isParticle = (word: string, position: number) => position > 0 && particles.has(word.toLowerCase())

/** Feeds shout: "EL CAMINO DE LA LUZ-SOL" is "El Camino de la Luz-Sol". */
export function formatPersonName(text: string): string {
  return wordsOf(text)
    .map((word, position) => (isParticle(word, position) ? word.toLowerCase() : inNameCase(word)))
    .join(' ')
}

/** As for people, but abbreviations with dots stay as they are. */
export function formatPartyName(text: string): string {
  return wordsOf(text)
    .map((word, position) => {
      if (isParticle(word, position)) return word.toLowerCase()
      const letters = word.replace(notLettersAtEnd, '')
      const isAbbreviation = letters.includes('.') && letters === letters.toUpperCase()
      return isAbbreviation ? word : inNameCase(word)
    })
    .join(' ')
}
