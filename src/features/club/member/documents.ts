import { isJsonObject, parseJsonLeniently } from '@/core/text/json'

/** A kind of identity document, by the number that the account and the club have for it. */
export interface TypeDocument {
  readonly id: number
  readonly name: string
  readonly nameShort: string
}

const foreigner: TypeDocument = { id: 3, name: 'Cédula de extranjería', nameShort: 'CE' }
const citizen: TypeDocument = { id: 1, name: 'Cédula de ciudadanía', nameShort: 'CC' }

export const typeDocuments: readonly TypeDocument[] = [foreigner, citizen]

/**
 * The account has an older number for a foreigner's card as well. Any other card is none of these: taken for a citizen's, its
 * number may be somebody else's.
 */
export const typeDocumentOf = (id: unknown): TypeDocument | undefined =>
  typeDocuments.find((type) => type.id === (id === 2 ? 3 : id))

export function typeDocumentFromText(text: string): TypeDocument | undefined {
  const json = parseJsonLeniently(text)
  return isJsonObject(json) ? typeDocumentOf(json.id) : undefined
}

/** The club takes no longer ones, nor does the account. */
export const longestName = 100
const shortest = 4
const longestDocument = (type: TypeDocument | undefined) => (type?.id === 3 ? 6 : 10)

/** What can be a document's number: digits, and not more than there are on the card. */
export const fittingDocument = (text: string, type: TypeDocument | undefined) =>
  text.replace(/\D/g, '').slice(0, longestDocument(type))

/** What is wrong with a document, in words that help to mend it; nothing when it can be right. */
export function validateClubDocument(text: string, type: TypeDocument | undefined): string | undefined {
  const number = text.trim()
  if (text === '') return 'El número de documento es requerido'
  if (type && !/^\d+$/.test(number)) return 'El número de documento debe contener solo números'
  if (!type) return 'Debe seleccionar un tipo de documento'
  const card = type.id === 1 ? 'ciudadanía' : 'extranjería'
  if (number.length < shortest) return `La cédula de ${card} debe tener mínimo ${shortest} caracteres`
  const longest = longestDocument(type)
  if (number.length > longest) return `La cédula de ${card} debe tener máximo ${longest} caracteres`
  return undefined
}

/** The same for somebody who joins, where the form speaks in its own words. */
export function joiningDocumentError(text: string, type: TypeDocument | undefined): string | undefined {
  const number = text.trim()
  if (number === '') return 'Por favor, completa los datos de tu documento.'
  if (!type) return 'Selecciona un tipo de documento.'
  if (!/^\d+$/.test(number)) return 'Ingresa solo números, sin puntos ni espacios.'
  const isComplete = number.length >= shortest && number.length <= longestDocument(type)
  return isComplete ? undefined : 'Revisa que el número de documento esté completo.'
}
