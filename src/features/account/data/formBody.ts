/** Fields of a form, in the order in which they are sent. */
export type FormFields = readonly (readonly [name: string, value: string])[]

/** A blank is "%20": not every server of accounts knows the "+" of web forms. */
export function formBody(fields: FormFields): string {
  return fields.map((pair) => pair.map(encodeURIComponent).join('=')).join('&')
}

export const formType = 'application/x-www-form-urlencoded'
