const label = '[a-zA-Z0-9](?:[a-zA-Z0-9-]{0,61}[a-zA-Z0-9])?'
const address = new RegExp(
  `^(?!.*\\.\\.)[a-zA-Z0-9_](?:[a-zA-Z0-9_.+-]*[a-zA-Z0-9_])?@${label}(?:\\.${label})*\\.[a-zA-Z]{2,}$`,
)

export function isValidEmail(text: string): boolean {
  return address.test(text)
}

/** What is wrong with an address, in the words that all forms of the account use. */
export function emailProblem(email: string): string | undefined {
  if (email === '') return 'El correo electrónico es requerido'
  return isValidEmail(email) ? undefined : 'Por favor ingrese un correo electrónico válido'
}
