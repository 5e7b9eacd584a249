import type { RouteName } from '@/navigation/routes'

/** What the screens that do not exist yet are called. */
export const comingScreens: Partial<Record<RouteName, string>> = {
  'club-profile': 'Perfil del club',
  'detail-challenge-view': 'Misión',
  'detail-challenge-view-by-id': 'Misión',
  'nearby-benefits-view': 'Beneficios cerca de ti',
  'club-beneficiaries': 'Beneficiarios',
}
