import { emailProblem } from '@/core/text/isValidEmail'
import { type TypeDocument, validateClubDocument } from '../member/documents'

export interface BeneficiaryDraft {
  name: string
  lastName: string
  email: string
  type: TypeDocument | undefined
  number: string
}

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

function nameProblem(text: string, what: string): string | undefined {
  if (text.trim() === '') return `${what} es requerido`
  return namePattern.test(text) ? undefined : `${what} solo puede contener letras y espacios`
}
