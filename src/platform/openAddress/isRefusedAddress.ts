/**
 * Schemes that would run or read something here instead of leading somewhere. Addresses come from articles, web
 * pages and notifications, so nobody may open one of these, whoever asks.
 */
const refused = new Set(['javascript', 'data', 'vbscript', 'file', 'blob', 'content', 'intent', 'about'])

export function isRefusedAddress(address: string): boolean {
  return refused.has(schemeOf(address) ?? '')
}

/** In lower case; nothing for an address within a site. */
export function schemeOf(address: string): string | undefined {
  // Browsers pass over blanks and control characters inside a scheme, so a refused one can't hide behind them.
  // biome-ignore lint/suspicious/noControlCharactersInRegex: they are what is looked for
  return /^([a-z][a-z0-9+.-]*):/i.exec(address.replace(/[\u0000-\u0020]/g, ''))?.[1]?.toLowerCase()
}
