import { isValidEmail } from '@/core/text/isValidEmail'

export interface ErrorReport {
  name: string
  email: string
  message: string
}

/** What still keeps the report from being sent, field by field. */
export function errorReportProblems({ name, email, message }: ErrorReport): Partial<ErrorReport> {
  const problems: Partial<ErrorReport> = {}
  if (name === '') problems.name = 'El nombre es requerido'
  if (email.trim() === '') problems.email = 'El correo electrónico es requerido'
  else if (!isValidEmail(email.trim())) problems.email = 'Por favor ingrese un correo electrónico válido'
  if (message === '') problems.message = 'El mensaje es requerido'
  return problems
}

export function errorReportLetter({ name, email, message }: ErrorReport, articleId: number): string {
  return `Nombre: ${name}\nEmail: ${email.trim()}\nMensaje: ${message}\nID Articulo: ${articleId}`
}
