import type { ReaderPlan } from '@/core/session/ReaderPlan'

/** The few words by which the analytics services sort readers. Each service has its own. */

const guests = new Set(['', 'null', 'anonimo', 'anónimo', 'anonymous', 'logout', 'guest'])
const registered = /^(sin[ _-]suscripci[oó]n|(usuario )?registrado|login|logged)$/

const cleaned = (text: string | undefined) => (text ?? '').trim().toLowerCase()

/** What a reader subscribes to, from the name of the plan. Its own answers lead to themselves. */
export function analyticsUserType(plan: string | undefined): string {
  const text = cleaned(plan)
  if (guests.has(text)) return 'Anonimo'
  if (registered.test(text)) return 'registrado'
  const isPro = text.includes('pro')
  if (/impreso|print/.test(text)) return isPro ? 'suscriptor-impreso-pro' : 'suscriptor-impreso'
  const isSubscriber = text.includes('suscriptor')
  const isDigital = /digital|electronico|e-?paper/.test(text)
  if (!isSubscriber && !isDigital && !text.includes('beneficiario')) return 'Anonimo'
  return isPro && (isDigital || !isSubscriber) ? 'suscriptor-digital-pro' : 'suscriptor-digital'
}

const marfeelRegistered = /^(sin[ _-]suscripci[oó]n|registrado|login|logged|free|b[aá]sico)$/
const marfeelSubscribers = new Set([
  ...['digital', 'digital pro', 'impreso', 'impreso pro'].map((kind) => `suscriptor ${kind}`),
  ...['digital', 'digital-pro', 'impreso', 'impreso-pro'].map((kind) => `suscriptor-${kind}`),
  ...['digital', 'digital_pro', 'impreso_pro'].map((kind) => `suscriptor_${kind}`),
  ...['beneficiario', 'premium', 'preferente', 'clasico', 'clásico', 'esencial', 'paid'],
])

/** "0" for guests, "2" for registered readers, "3" for subscribers and club members. Whole numbers stay. */
export function marfeelUserTypeCode(type: string | undefined): string {
  const text = cleaned(type)
  if (/^[+-]?\d+$/.test(text)) return String(Number(text))
  if (marfeelRegistered.test(text)) return '2'
  return marfeelSubscribers.has(text) ? '3' : '0'
}

/** Of somebody with an account. A plan whose name says nothing is still known by what it costs. */
export function marfeelTypeOfPlan({ label = '', tier = 'free' }: Partial<ReaderPlan> = {}): string {
  const names = [label, analyticsUserType(label), tier === 'basic' ? 'basico' : tier]
  return names.map(marfeelUserTypeCode).find((code) => code !== '0') ?? '2'
}

/** The code says more than the name of a plan, which may be missing or just "Premium". */
export const clarityUserTypeLabel = (marfeelCode: string): string =>
  ({ 3: 'suscriptor', 2: 'registrado', 0: 'anonimo' })[marfeelCode] ?? marfeelCode
