import { formatThousands } from '@/core/numbers/formatThousands'
import type { EconomicIndicator, IndicatorValue } from './EconomicIndicator'

const alreadyGrouped = /^-?\d{1,3}(\.\d{3})+$/
const decimalNumber = /^[+-]?(\d+\.?\d*|\.\d+)$/

/** Colombian notation: "." groups thousands, "," marks decimals, at most two. What is no number stays as it is. */
export function formatIndicatorNumber(written: string): string {
  const text = written.trim()
  const hasComma = text.includes(',')
  if (!hasComma && (alreadyGrouped.test(text) || text.split('.').length !== 2)) return text
  const plain = hasComma ? text.replaceAll('.', '').replaceAll(',', '.') : text
  if (!decimalNumber.test(plain)) return text

  const rounded = Number(plain).toFixed(2)
  const [whole = '', decimals = ''] = rounded.replace('-', '').split('.')
  const significant = decimals.replace(/0+$/, '')
  const sign = Number(rounded) < 0 ? '-' : ''
  return sign + formatThousands(whole) + (significant && `,${significant}`)
}

/** A number with what stands before and after it: "$ 4.012,35", and without its prefix "0,42 %". */
export function indicatorValueText({ value, prefix = '', suffix = '' }: IndicatorValue, withPrefix = true) {
  const number = formatIndicatorNumber(value)
  if (withPrefix) return `${prefix}${number}${suffix}`.trim()
  return `${number}${suffix && !/^\s/.test(suffix) ? ' ' : ''}${suffix}`.trim()
}

/** A change of nothing is neither drawn nor spoken. */
export function isChange({ value }: IndicatorValue): boolean {
  return !['0', ''].includes(formatIndicatorNumber(value))
}

/** The words that a screen reader says of a quote: they stay the same while its figures change. */
export const indicatorWords = ({ name, changePercent }: EconomicIndicator): readonly string[] => [
  name,
  'Valor',
  changePercent.isNegative ? 'disminución de' : 'aumento de',
  'cambio neto',
]

/** What a screen reader says of a quote, in the language of the words. */
export function indicatorSpokenText(
  indicator: EconomicIndicator,
  [name = '', value, change, net] = indicatorWords(indicator),
): string {
  const { lastPrice, changePercent, netChange } = indicator
  const parts = [name, `${value} ${indicatorValueText(lastPrice)}`]
  if (isChange(changePercent)) parts.push(`${change} ${indicatorValueText(changePercent, false)}`)
  if (isChange(netChange)) parts.push(`${net} ${indicatorValueText(netChange)}`)
  return parts.join('. ')
}
