import type { AppKeys } from './keyNames'

/** By these the account API and the club's servers know the newspaper's apps. */
export const appKeys: AppKeys = {
  TOKEN_BASIC: process.env.EXPO_PUBLIC_TOKEN_BASIC ?? 'sample-basic',
  API_KEY_SAVINGS: process.env.EXPO_PUBLIC_API_KEY_SAVINGS ?? 'sample-savings',
  API_KEY_SEG_CLUB: process.env.EXPO_PUBLIC_API_KEY_SEG_CLUB ?? 'sample-club-mail',
  API_KEY_BENEFICIARIES: process.env.EXPO_PUBLIC_API_KEY_BENEFICIARIES ?? 'sample-beneficiaries',
  TOKEN_CLUB_BENEFICIARIES: process.env.EXPO_PUBLIC_TOKEN_CLUB_BENEFICIARIES ?? 'sample-club',
}
