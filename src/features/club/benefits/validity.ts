import { formatDateSpanish } from '@/core/time/spanishDates'

const reservation = 'Vigencia sujeta a modificaciones y/o cambios de la alianza.'
const dayMonthYear = "d 'de' MMMM 'de' y"

/** Until when a benefit holds. */
export function formatBenefitValidity(start: Date | undefined, end: Date | undefined): string {
  const from = formatDateSpanish(start, dayMonthYear) ?? ''
  const until = formatDateSpanish(end, dayMonthYear) ?? ''
  return from || until ? `Valido del ${from} a ${until} ${reservation}` : reservation
}

/** "1;3;x;9;" is Monday and Wednesday. */
export function weekdaysIn(text: string): boolean[] {
  const days = text.split(';').map((piece) => (/^\s*\d+\s*$/.test(piece) ? Number(piece) : 0))
  return Array.from({ length: 7 }, (_, index) => days.includes(index + 1))
}

/** What is shown of a link to a shop. */
export function benefitSiteLabel(address: string): string {
  try {
    const { host } = new URL(address)
    if (host) return `Visite ${host}`
  } catch {
    // No whole address: what stands between its first slashes will do.
  }
  return /:\/\/([^/]*)/.exec(address)?.[1] ?? ''
}
