import type { AddressBar } from './AddressBar'

/** A phone has no address bar. Its back button reaches the router by itself. */
export const history: AddressBar = {
  openedAt: '/',
  restore: () => undefined,
  push: () => {},
  replace: () => {},
  back: () => {},
  listen: () => () => {},
  cover: () => () => {},
}
