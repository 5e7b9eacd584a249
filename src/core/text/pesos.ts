import { formatThousands } from '../numbers/formatThousands'

/** "$ 1.234.567": whole Colombian pesos. */
export function formatCurrencyCop(amount: number): string {
  const whole = Number.isFinite(amount) ? Math.round(amount) : amount
  return `$ ${formatThousands(whole)}`
}
