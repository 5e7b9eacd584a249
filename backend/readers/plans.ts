/** What a reader may subscribe to. */
export const plans = {
  free: 'Sin suscripción',
  basic: 'Digital Básico',
  premium: 'Suscriptor Digital',
} as const

export type Plan = keyof typeof plans
