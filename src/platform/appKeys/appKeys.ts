import type { AppKeys } from './keyNames'

/** Whoever opens a page can read all that it holds: the newspaper puts the keys in on the way. */
export const appKeys: AppKeys = {
  TOKEN_BASIC: undefined,
  API_KEY_SAVINGS: undefined,
  API_KEY_SEG_CLUB: undefined,
  API_KEY_BENEFICIARIES: undefined,
  TOKEN_CLUB_BENEFICIARIES: undefined,
}
