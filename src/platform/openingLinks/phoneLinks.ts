import type { OpeningLinks } from './OpeningLinks'

export const phoneLinks: OpeningLinks = {
  initial: async () => undefined,
  ofNewWindow: async () => undefined,
  listen: () => () => {},
}
