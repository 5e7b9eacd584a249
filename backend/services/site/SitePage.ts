import type { Press } from '../../edition/Press'
import type { Account } from '../../readers/Accounts'

export interface SiteRequest {
  path: string
  query: URLSearchParams
  /** Asked for by the app's web view. */
  embedded: boolean
  press: Press
  /** Who reads, when the app has told the site. */
  reader?: Account
  /** Where readers debate. */
  debates: string
  /** The names of the newsletters that the reader gets. */
  newsletters: string[]
}

export interface SitePage {
  title: string
  body: string
  script?: string
  /** Belongs to the menu or the profile: readers are greeted inside the app too. */
  greets?: boolean
}

export type PageWriter = (request: SiteRequest) => SitePage | undefined

/** Inside the app, links to the site's own pages must keep its flag. */
export const flagged = (path: string, embedded: boolean) => (embedded ? `${path}?webview` : path)
