import { isValidEmail } from '@/core/text/isValidEmail'
import { type TypeDocument, typeDocumentOf, validateClubDocument } from '../member/documents'
import { type ClubBeneficiary, normaliseDocument } from './ClubBeneficiary'

export interface BeneficiaryDraft {
  name: string
  lastName: string
  email: string
  type: TypeDocument | undefined
  number: string
}

export const draftOf = (person: ClubBeneficiary | undefined): BeneficiaryDraft => ({
  name: person?.name ?? '',
  lastName: person?.lastName ?? '',
  email: person?.email ?? '',
  type: typeDocumentOf(person?.documentType?.id),
  // The form takes digits alone, and the club may have dots between them.
  number: normaliseDocument(person?.document ?? ''),
})

const namePattern = /^[\p{L}\p{M}'’\- ]+$/u

/** What still keeps somebody from being invited, field by field. */
export function beneficiaryProblems({ name, lastName, email, type, number }: BeneficiaryDraft) {
  return {
    name: nameProblem(name, 'El nombre'),
    lastName: nameProblem(lastName, 'El apellido'),
    document: type ? validateClubDocument(number, type) : 'El tipo de documento es requerido',
    email: emailProblem(email.trim()),
  }
}

function emailProblem(email: string): string | undefined {
  if (email === '') return 'El correo electrónico es requerido'
  return isValidEmail(email) ? undefined : 'El correo electrónico no es válido'
}

function nameProblem(text: string, what: string): string | undefined {
  const name = text.trim()
  if (name === '') return `${what} es requerido`
  return namePattern.test(name) ? undefined : `${what} solo puede contener letras y espacios`
}
