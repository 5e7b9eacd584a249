import type { SettingKey } from '@/core/config/settings'
import type { KeptSession } from './KeptSession'

type Tokens = Pick<
  KeptSession,
  'accessToken' | 'refreshToken' | 'areaToken' | 'subscriptionToken' | 'isFromIdentityServer'
>

/** A session has several tokens, and each service knows readers by another one. */
export const readerTokens = {
  account: ({ accessToken }) => accessToken,
  renewal: ({ refreshToken }) => refreshToken,
  area: ({ areaToken }) => areaToken,
  /** For what has been kept in the area. */
  areaList: ({ isFromIdentityServer, subscriptionToken, areaToken }) =>
    (!isFromIdentityServer && subscriptionToken) || areaToken,
  /** For the site's own pages, and for whatever the newspaper picks for a reader. */
  profile: ({ isFromIdentityServer, areaToken, accessToken, refreshToken }) =>
    isFromIdentityServer ? areaToken || accessToken : refreshToken,
  subscription: ({ subscriptionToken, accessToken }) => subscriptionToken || accessToken,
} satisfies Record<string, (session: Tokens) => string>

/** By what a request shows whose it is. One that names nothing shows nothing. */
export interface ReaderCredential {
  token: keyof typeof readerTokens
  /** The setting that the address is made of: the token goes there and to nobody else. */
  server: SettingKey
  /** This service wants to hear of sessions that the identity server has opened: "webapp=true". */
  tellsWebApp?: boolean
}
