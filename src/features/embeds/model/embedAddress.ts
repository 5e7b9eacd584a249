import { parseLink } from '@/navigation/links/parseLink'

/** Tells the site that its page stands inside an article, or on the front page. */
export function withWebviewQuery(address: string, location: 'article' | 'home'): string {
  const [, base = '', query = '', fragment = ''] = /^([^?#]*)(?:\?([^#]*))?(#.*)?$/s.exec(address) ?? []
  const others = query
    .split('&')
    .filter((each) => each !== '' && !/^(?:webview|webview-ios|location)(?:=|$)/.test(each))
  return `${base}?${[...others, 'webview', `location=${location}`].join('&')}${fragment}`
}

export function isSameOriginUrl(one: string, other: string): boolean {
  const [a, b] = [parseLink(one), parseLink(other)]
  return Boolean(a && b && a.scheme === b.scheme && a.host === b.host && a.port === b.port)
}
