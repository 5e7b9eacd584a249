const international = /^\+[1-9]\d{7,14}$/

/** "+573001234567", or nothing for what can't be a number. Ten digits without a country are Colombian. */
export function normalisePhone(countryCode: string, phone: string): string | undefined {
  const number = phone.replace(/[^\d+]/g, '')
  if (number.startsWith('+')) return international.test(number) ? number : undefined
  const digits = number.replaceAll('+', '')
  const country = countryCode.replace(/\D/g, '') || (digits.length === 10 ? '57' : '')
  const candidate = `+${country}${digits}`
  return country && digits && international.test(candidate) ? candidate : undefined
}
