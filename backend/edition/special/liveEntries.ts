import type { Addresses } from '../Addresses'
import type { Block } from '../articleBlocks'

interface Entry {
  /** Seconds since 1970. */
  at: number
  title: string
  body: Block[]
}

const networks = {
  whatsapp: (url: string, text: string) => `https://wa.me/?text=${text}%20${url}`,
  facebook: (url: string) => `https://www.facebook.com/sharer/sharer.php?u=${url}`,
  email: (url: string, text: string) => `mailto:?subject=${text}&body=${url}`,
  twitter: (url: string, text: string) => `https://twitter.com/intent/tweet?text=${text}&url=${url}`,
  telegram: (url: string, text: string) => `https://t.me/share/url?url=${url}&text=${text}`,
}

/** Running coverage, newest entry first, each with its own links for sharing. */
export function liveEntries(entries: Entry[], page: string, addresses: Addresses): Block {
  return {
    type: 'mam',
    content: entries.map(({ at, title, body }) => ({
      date: bogotaTime(at),
      title,
      body,
      links: Object.fromEntries(
        Object.entries(networks).map(([name, share]) => [
          name,
          {
            href: share(encodeURIComponent(page), encodeURIComponent(title)),
            image: `${addresses.origin}/uploads/redes/${name}.svg`,
          },
        ]),
      ),
    })),
  }
}

/** "10:40 a. m." */
function bogotaTime(seconds: number): string {
  return new Date(seconds * 1000).toLocaleTimeString('es-CO', {
    timeZone: 'America/Bogota',
    hour: 'numeric',
    minute: '2-digit',
  })
}
