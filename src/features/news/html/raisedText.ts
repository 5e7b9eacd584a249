const digits = '0123456789+-=()'
const raisedDigits = { sup: '⁰¹²³⁴⁵⁶⁷⁸⁹⁺⁻⁼⁽⁾', sub: '₀₁₂₃₄₅₆₇₈₉₊₋₌₍₎' }

/** "2" as "²" or "₂": text inside text can't be moved up or down on phones, but these signs are. */
export function raisedText(text: string, raised: 'sup' | 'sub'): string {
  return text.replace(/[\d+\-=()]/g, (sign) => raisedDigits[raised][digits.indexOf(sign)] ?? sign)
}
