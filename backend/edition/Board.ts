import type { Addresses } from './Addresses'

/** A group of articles; its identifier decides how the app lays it out. */
export interface Board {
  board: string
  name: string
  content: object[]
  sponsor?: { text: string; image: string; link: { href: string } }
}

export function board(identifier: string, name: string, content: object[]): Board {
  return { board: identifier, name, content }
}

export function sponsor(addresses: Addresses, name: string, text = 'Ofrecido por') {
  return {
    text,
    image: addresses.logo(name),
    link: { href: `${addresses.origin}/files/aliados/${name}.html` },
  }
}
