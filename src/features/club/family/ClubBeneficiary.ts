import { isJsonObject, type JsonMap, trimmedText } from '@/core/text/json'
import { plainLetters } from '@/core/text/plainLetters'
import { type TypeDocument, typeDocumentOf } from '../member/documents'

/** Somebody whom a member lets share what they get. What the club doesn't say is empty. */
export interface ClubBeneficiary {
  readonly name: string
  readonly lastName: string
  readonly email: string
  readonly document: string
  readonly documentType: TypeDocument | undefined
  /** In the club's words. */
  readonly status: string
  readonly isActive?: boolean
}

/** The club's servers have several names for each thing. */
const firstOf = (fields: JsonMap, ...names: string[]) =>
  names.map((name) => fields[name]).find((value) => value !== undefined && value !== null)
const firstText = (fields: JsonMap, ...names: string[]) => trimmedText(firstOf(fields, ...names))

export function beneficiaryFromJson(fields: JsonMap): ClubBeneficiary {
  const state = firstOf(fields, 'estado', 'status', 'estadoInvitacion', 'estadoBeneficiario')
  const type = firstOf(
    fields,
    'tipoDocumento',
    'tipoDocBeneficiario',
    'tipoDoc',
    'documentType',
    'document_type',
  )
  return {
    name: firstText(fields, 'nombres', 'name', 'nombre'),
    lastName: firstText(fields, 'apellidos', 'lastName', 'apellido'),
    email: firstText(fields, 'email', 'correo', 'mail'),
    document: firstText(fields, 'numeroDocumento', 'documento', 'documentNumber', 'document'),
    documentType: readType(type),
    status:
      typeof state === 'string'
        ? state.trim()
        : firstText(fields, 'estadoDescripcion', 'descripcionEstado', 'estadoTexto', 'estado_texto'),
    isActive: typeof state === 'boolean' ? state : typeof state === 'number' ? state === 1 : undefined,
  }
}

/** A number, the card's name or its letters, or an object with any of them. Letters that say no number only tell who it is. */
function readType(value: unknown, letters = ''): TypeDocument | undefined {
  if (isJsonObject(value)) {
    const id = firstOf(value, 'id', 'idTipoDocumento', 'idTipoDoc')
    const name = firstText(value, 'nameShort', 'abreviatura', 'sigla', 'nombreCorto', 'name', 'nombre')
    return readType(id, name) ?? readType(name)
  }
  const written = trimmedText(value)
  const text = plainLetters(written).replace(/[.\s]/g, '')
  if (/^\d+$/.test(text)) return cardOf(Number(text), letters)
  if (text === 'ce' || text.includes('extr')) return typeDocumentOf(3)
  if (text === 'cc' || text.includes('cedula')) return typeDocumentOf(1)
  return text === '' ? undefined : { id: 0, name: '', nameShort: written }
}

/** The club may have listed them by a card that nobody can be invited by. It goes by its own number for that, as it is. */
function cardOf(id: number, nameShort: string): TypeDocument | undefined {
  const known = typeDocumentOf(id)
  if (id === 0 || known?.id === id) return known
  return { name: '', nameShort, ...known, id }
}

/** They have not said yes yet. */
export const isAwaitingConfirmation = ({ isActive, status }: ClubBeneficiary) =>
  isActive === false || /pend|invit/i.test(status)

/** However it is written. */
export const normaliseDocument = (document: string) => document.replace(/[^a-z\d]/gi, '').toLowerCase()

/** The same person, however their number is written. */
export function isSamePerson(
  one: Pick<ClubBeneficiary, 'document'>,
  other: Pick<ClubBeneficiary, 'document'>,
): boolean {
  const document = normaliseDocument(one.document)
  return document !== '' && document === normaliseDocument(other.document)
}

/**
 * "JULIA EJEMPLO" is "Julia Ejemplo"; who has written a name with care has it so. Who has none is known by what else the club
 * tells: they take up a place, and can leave it.
 */
export function displayName({ name, lastName, email, document }: ClubBeneficiary): string {
  const whole = `${name} ${lastName}`.trim()
  if (whole === '') return email || document
  const isCareful = whole !== whole.toUpperCase() && whole !== whole.toLowerCase()
  return isCareful ? whole : whole.toLowerCase().replace(/(^|[\s-])\p{L}/gu, (start) => start.toUpperCase())
}

export const beneficiaryToJson = ({ documentType, ...person }: ClubBeneficiary) => ({
  ...person,
  documentType: documentType?.id,
})
