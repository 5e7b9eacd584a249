const thousands = /\B(?=(?:\d{3})+$)/g

/** "$ 1.234.567": whole Colombian pesos. */
export function formatCurrencyCop(amount: number): string {
  const whole = Number.isFinite(amount) ? Math.round(amount) : amount
  return `$ ${String(whole).replace(thousands, '.')}`
}
