import type { OpeningLinks } from './OpeningLinks'

export const phoneLinks: OpeningLinks = {
  ofWindow: async () => undefined,
  listen: () => () => {},
}
