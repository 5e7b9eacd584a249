import type { RouteName } from '@/navigation/routes'

/** What the screens that do not exist yet are called. */
export const comingScreens: Partial<Record<RouteName, string>> = {
  'home-club': 'Club Brisala',
  'search-benefit-view': 'Buscar beneficios',
  'club-savings': 'Mis ahorros',
  'club-preferences': 'Preferencias del club',
  'club-profile': 'Perfil del club',
  'detail-benefit-view': 'Beneficio',
  'detail-challenge-view': 'Misión',
  'detail-challenge-view-by-id': 'Misión',
  'nearby-benefits-view': 'Beneficios cerca de ti',
  'club-beneficiaries': 'Beneficiarios',
  chatbot: 'Asistente',
  'chatbot-response': 'Asistente',
}
