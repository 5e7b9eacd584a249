import cookies from '@preeternal/react-native-cookie-manager'
import { requireNativeModule } from 'expo'
import { within } from '@/core/async/within'
import { log } from '@/core/diagnostics/log'
import { seconds } from '@/core/time/durations'
import type { SiteCookies } from './SiteCookies'

/** Ours: `modules/web-data`. */
interface WebDataModule {
  clear(keepsStorage: boolean): Promise<void>
}

/** On iOS the web views have a store of their own. */
const ofWebViews = { iosCookieStore: 'webKit' } as const
/** A page can be opened, whether or not the phone says that it has cleared up. */
const patience = 3 * seconds

export function openSiteCookies(): SiteCookies {
  /** What is written while all of them go would go along: the page that is being opened would not know its reader. */
  let cleared: Promise<unknown> = Promise.resolve()
  const attempt = async <T>(work: () => Promise<T>, otherwise: T): Promise<T> => {
    await cleared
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
    removeAll({ keepsStorage = false } = {}) {
      const clearing = attempt(async () => {
        await requireNativeModule<WebDataModule>('WebData').clear(keepsStorage)
        return true
      }, false)
      cleared = within(patience, clearing)
      return clearing
    },
  }
}

/** On iPhones only a dot in front makes a cookie reach "www." too. An address of numbers has nothing below it. */
const withAllBelow = (domain: string) => (/^[^.].*\.[a-z]+$/i.test(domain) ? `.${domain}` : domain)

/** "www.site.example" and "site.example". */
function domainsOf(address: string): string[] {
  const parts = new URL(address).hostname.split('.')
  return parts.map((_, index) => parts.slice(index).join('.')).slice(0, Math.max(1, parts.length - 1))
}
