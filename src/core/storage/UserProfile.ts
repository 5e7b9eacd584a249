/** The signed-in reader. */
export interface UserProfile {
  readonly uid: string
  readonly firstName: string
  readonly lastName: string
  readonly username: string
  readonly email: string
  readonly phone: string
  readonly phoneCode: string
  readonly documentTypeId: number
  readonly document: string
}

/**
 * Some accounts have numbers in place of texts, and the other way round. Throws for every other kind; a missing value, or
 * `false` in its place, is empty.
 */
export function userProfileFromJson(json: unknown): UserProfile {
  if (typeof json !== 'object' || json === null || Array.isArray(json))
    throw new TypeError('A user is an object')
  const fields = json as Record<string, unknown>
  const text = (...keys: string[]) => {
    const value = keys.map((key) => fields[key]).find((field) => field != null && field !== false) ?? ''
    if (typeof value === 'number') return String(value)
    if (typeof value !== 'string') throw new TypeError(`"${keys[0]}" must be a text`)
    return value
  }
  const documentTypeId = Number(fields.document_type_id ?? 0)
  if (!Number.isInteger(documentTypeId)) throw new TypeError('"document_type_id" must be a whole number')
  return {
    uid: text('uid'),
    firstName: text('first_name', 'firstname'),
    lastName: text('last_name', 'lastname'),
    username: text('username'),
    email: text('email'),
    phone: text('telefono'),
    phoneCode: cleanPhoneCode(fields.phone_code),
    documentTypeId,
    document: text('document'),
  }
}

export function userProfileToJson(user: UserProfile): Record<string, unknown> {
  return {
    uid: user.uid,
    firstname: user.firstName,
    lastname: user.lastName,
    username: user.username,
    email: user.email,
    telefono: user.phone,
    phone_code: user.phoneCode,
    document_type_id: user.documentTypeId,
    document: user.document,
  }
}

/** Digits and "+" only: "(+57)" is "+57". */
export function cleanPhoneCode(code: unknown): string {
  return String(code ?? '').replace(/[^\d+]/g, '')
}
