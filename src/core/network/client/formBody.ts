/** A blank is "%20": not every server of accounts knows the "+" of web forms. */
export function formBody(fields: Readonly<Record<string, string | number>>): string {
  return Object.entries(fields)
    .map((pair) => pair.map(encodeURIComponent).join('='))
    .join('&')
}

export const formType = 'application/x-www-form-urlencoded'
