import type { Press } from '../../edition/Press'

export interface SiteRequest {
  path: string
  query: URLSearchParams
  /** Asked for by the app's web view. */
  embedded: boolean
  press: Press
}

export interface SitePage {
  title: string
  body: string
  script?: string
}
