import cookies from '@preeternal/react-native-cookie-manager'
import { requireNativeModule } from 'expo'
import { log } from '@/core/diagnostics/log'
import type { SiteCookies } from './SiteCookies'

/** Ours: `modules/web-data`. */
interface WebDataModule {
  clear(keepsStorage: boolean): Promise<void>
}

/** On iOS the web views have a store of their own. */
const ofWebViews = { iosCookieStore: 'webKit' } as const

export function openSiteCookies(): SiteCookies {
  const attempt = async <T>(work: () => Promise<T>, otherwise: T): Promise<T> => {
    try {
      return await work()
    } catch (error) {
      log.debug(`Cookies of web pages: ${error}`)
      return otherwise
    }
  }
  return {
    isShared: false,
    read: (address) => attempt(async () => cookies.getAsArray(address, ofWebViews), []),
    async set(address, { name, value, domain, isHidden = false, expires }) {
      const secure = address.startsWith('https')
      const cookie = {
        name,
        value,
        domain: domain && withAllBelow(domain),
        path: '/',
        secure,
        httpOnly: isHidden,
        // Browsers refuse "none" without "secure".
        sameSite: secure ? ('none' as const) : ('lax' as const),
        expires: expires?.toISOString(),
      }
      await attempt(() => cookies.set(address, cookie, ofWebViews), false)
    },
    async remove(address, name) {
      const isGone = await attempt(async () => {
        await cookies.clearByName(address, name, ofWebViews)
        return true
      }, false)
      if (isGone) return
      // Older phones can't: there an ended cookie takes its place, for each domain that it may have been written for.
      for (const domain of [undefined, ...domainsOf(address).map(withAllBelow)]) {
        const ended = { name, value: '', domain, path: '/', maxAge: 0 }
        await attempt(() => cookies.set(address, ended, ofWebViews), false)
      }
    },
    removeAll: ({ keepsStorage = false } = {}) =>
      attempt(async () => {
        await requireNativeModule<WebDataModule>('WebData').clear(keepsStorage)
        return true
      }, false),
  }
}

/** On iPhones only a dot in front makes a cookie reach "www." too. An address of numbers has nothing below it. */
const withAllBelow = (domain: string) => (/^[^.].*\.[a-z]+$/i.test(domain) ? `.${domain}` : domain)

/** "www.site.example" and "site.example". */
function domainsOf(address: string): string[] {
  const parts = new URL(address).hostname.split('.')
  return parts.map((_, index) => parts.slice(index).join('.')).slice(0, Math.max(1, parts.length - 1))
}
