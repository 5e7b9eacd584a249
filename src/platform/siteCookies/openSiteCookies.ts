import type { SiteCookies } from './SiteCookies'

const isOwn = (address: string) => new URL(address, location.href).origin === location.origin

/**
 * Browsers let the app write for its own origin only, and nothing that scripts can't see: the reader's session comes as a
 * cookie from the newsroom itself.
 */
export function openSiteCookies(): SiteCookies {
  const write = (name: string, value: string, expires?: Date) => {
    const end = expires ? `; expires=${expires.toUTCString()}` : ''
    const secure = location.protocol === 'https:' ? '; secure' : ''
    // biome-ignore lint/suspicious/noDocumentCookie: the newer interface is missing in most browsers
    document.cookie = `${name}=${encodeURIComponent(value)}; path=/; samesite=lax${secure}${end}`
  }
  return {
    isShared: true,
    async read(address) {
      if (!isOwn(address)) return []
      return document.cookie.split(/; */).flatMap((pair) => {
        const [, name, value = ''] = /^([^=]+)=(.*)$/s.exec(pair) ?? []
        return name ? [{ name, value }] : []
      })
    },
    async set(address, { name, value, isHidden, expires }) {
      if (isOwn(address) && !isHidden) write(name, value, expires)
    },
    async remove(address, name) {
      if (isOwn(address)) write(name, '', new Date(0))
    },
    // They are the browser's, and the app's own session is among them.
    removeAll: async () => true,
  }
}
