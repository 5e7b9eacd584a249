export interface ErrorReport {
  name: string
  email: string
  message: string
}

const mailAddress =
  /^(?!.*\.\.)[a-zA-Z0-9](?:[a-zA-Z0-9.+-]*[a-zA-Z0-9])?@[a-zA-Z0-9](?:[a-zA-Z0-9-]{0,61}[a-zA-Z0-9])?(?:\.[a-zA-Z0-9](?:[a-zA-Z0-9-]{0,61}[a-zA-Z0-9])?)*\.[a-zA-Z]{2,}$/

/** What still keeps the report from being sent; the lowest field on the form is named first. */
export function errorReportProblem({ name, email, message }: ErrorReport): string | undefined {
  if (message === '') return 'El mensaje es requerido'
  if (email.trim() === '') return 'El correo electrónico es requerido'
  if (!mailAddress.test(email.trim())) return 'Por favor ingrese un correo electrónico válido'
  return name === '' ? 'El nombre es requerido' : undefined
}

export function errorReportLetter({ name, email, message }: ErrorReport, articleId: number): string {
  return `Nombre: ${name}\nEmail: ${email.trim()}\nMensaje: ${message}\nID Articulo: ${articleId}`
}
