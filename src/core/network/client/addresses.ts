const absolute = /^[a-z][a-z\d+.-]*:/i

/** An absolute address stays; any other is appended to the base, with one "/" between them. */
export function resolveAddress(address: string, baseUrl: string): string {
  if (absolute.test(address)) return address
  return `${baseUrl.replace(/\/+$/, '')}/${address.replace(/^\/+/, '')}`
}
