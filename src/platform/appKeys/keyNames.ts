type Name =
  | 'TOKEN_BASIC'
  | 'API_KEY_SAVINGS'
  | 'API_KEY_SEG_CLUB'
  | 'API_KEY_BENEFICIARIES'
  | 'TOKEN_CLUB_BENEFICIARIES'

export type AppKeys = Partial<Record<Name, string>>
