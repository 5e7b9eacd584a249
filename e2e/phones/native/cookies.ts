import { Platform } from 'react-native'
import { nativeSide } from './state'

interface Cookie {
  name: string
  value: string
  domain?: string
  secure?: boolean
  sameSite?: string
  maxAge?: number
}

/** `makeCookieSetData` and `validateStructuredCookieStrings` on Android, `makeHTTPCookie` on iOS. */
function refuse(address: string, { name, value, domain, secure, sameSite }: Cookie) {
  const { hostname } = new URL(address)
  const reason =
    (/[^\w!#$%&'*+.^`|~-]|^\$|^$/.test(name) && 'name') ||
    // biome-ignore lint/suspicious/noControlCharactersInRegex: these are what the phones look for
    (/[\x00-\x1f\x7f;]/.test(value) && 'value') ||
    (domain && !`.${hostname}`.endsWith(`.${domain.replace(/^\./, '')}`) && 'domain') ||
    (sameSite === 'none' && !secure && 'SameSite')
  if (reason) throw new Error(`Refused for its ${reason}: the cookie ${name} for ${address}`)
}

/**
 * One for a whole domain is another than one of the same name for its host alone. On iPhones only a dot in front makes it
 * one for the domain: `domainMatches` in `CookieHeaderLogic.swift`.
 */
function keyOf(address: string, { name, domain }: Pick<Cookie, 'name' | 'domain'>) {
  const written = domain ?? new URL(address).hostname
  const place = domain && Platform.OS === 'android' ? `.${domain.replace(/^\./, '')}` : written
  return `${place} ${name}`
}

const seenAt = (address: string) =>
  [...nativeSide.cookies].flatMap(([key, value]) => {
    const [place = '', name = ''] = key.split(' ')
    const { hostname } = new URL(address)
    return place === hostname || `.${hostname}`.endsWith(place) ? [{ key, name, value }] : []
  })

/** The cookies of web views, on phones whose web view says which domain each of them is for, and on older ones. */
export const cookieStore = {
  async setCookie(address: string, cookie: Cookie) {
    refuse(address, cookie)
    const key = keyOf(address, cookie)
    // iPhones know `NSHTTPCookieMaximumAge` only in cookies of "version 1", which the library doesn't write.
    if (cookie.maxAge === 0 && Platform.OS === 'android') nativeSide.cookies.delete(key)
    else nativeSide.cookies.set(key, cookie.value)
    return true
  },
  getAsArray: async (address: string) => seenAt(address).map(({ name, value }) => ({ name, value })),
  /** `CookieDeletionPlan.Unsupported` in `CookieDeletionLogic.kt`. */
  async clearByName(address: string, name: string) {
    if (nativeSide.hasOldWebView) throw new Error('This WebView provider lacks GET_COOKIE_INFO')
    const found = seenAt(address).filter((each) => each.name === name)
    for (const { key } of found) nativeSide.cookies.delete(key)
    return found.length > 0
  },
}
