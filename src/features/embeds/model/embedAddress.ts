import { parseLink } from '@/navigation/links/parseLink'

/** Tells the site that its page stands inside an article, or on the front page. */
export function withWebviewQuery(address: string, location: 'article' | 'home'): string {
  const [, base = '', query = '', fragment = ''] = /^([^?#]*)(?:\?([^#]*))?(#.*)?$/s.exec(address) ?? []
  const others = query
    .split('&')
    .filter((each) => each !== '' && !/^(?:webview|webview-ios|location)(?:=|$)/.test(each))
  return `${base}?${[...others, 'webview', `location=${location}`].join('&')}${fragment}`
}

const widthOfPost =
  /(\bfacebook\.com\/plugins\/post\.php\?[^"'<>\s]{0,900}?\bwidth=|\bfb-post\b[^<>]{0,900}?\sdata-width=["']?)\d+/gi

/**
 * Addresses and codes of posts that name the width of some page on a wide screen. Their network draws them so wide in any
 * place, and a phone would show the left part only.
 */
export const fittingPosts = (written: string): string => written.replace(widthOfPost, '$1auto')

export function isSameOriginUrl(one: string, other: string): boolean {
  const [a, b] = [parseLink(one), parseLink(other)]
  return Boolean(a && b && a.scheme === b.scheme && a.host === b.host && a.port === b.port)
}
