import type { ClubKeys } from './keyNames'

/** Whoever opens a page can read all that it holds: the newspaper puts the keys in on the way, for readers it knows. */
export const clubKeys: ClubKeys = {
  API_KEY_SAVINGS: undefined,
  API_KEY_SEG_CLUB: undefined,
  API_KEY_BENEFICIARIES: undefined,
  TOKEN_CLUB_BENEFICIARIES: undefined,
}
