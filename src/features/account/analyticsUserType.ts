const guests = /^(|null|an[oó]nimo|anonymous|logout|guest)$/
const registered = /^(sin[ _-]suscripci[oó]n|(usuario )?registrado|login|logged)$/

/** What a reader subscribes to, in the few words that the analytics sort readers by. */
export function analyticsUserType(plan: string): string {
  const text = plan.trim().toLowerCase()
  if (guests.test(text)) return 'Anonimo'
  if (registered.test(text)) return 'registrado'
  const isPro = text.includes('pro')
  if (/impreso|print/.test(text)) return isPro ? 'suscriptor-impreso-pro' : 'suscriptor-impreso'
  const isSubscriber = text.includes('suscriptor')
  const isDigital = /digital|electronico|e-?paper/.test(text)
  if (!isSubscriber && !isDigital && !text.includes('beneficiario')) return 'Anonimo'
  return isPro && (isDigital || !isSubscriber) ? 'suscriptor-digital-pro' : 'suscriptor-digital'
}
