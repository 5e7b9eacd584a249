import { spelledOut } from '@/navigation/links/spelledOut'

/** By which readers reach somebody instead of a page. */
export const contactSchemes = ['mailto', 'tel', 'sms', 'whatsapp']

const contact = new RegExp(`^(?:${contactSchemes.join('|')}):`, 'i')
const quotes = /^["'“”]{1,9}|["'“”]{1,9}$/g
const schemeTwice = /^(?:https?:\/\/)+(?=https?:\/\/)/i
const mail = /^(?:https?:\/\/)?([^\s/@:?#]+@[^\s/@:?#]+\.[a-z]+)$/i
/** Mail and office programs send readers through a page of their own. */
const detour =
  /^https?:\/\/(?:www\.google\.[a-z.]+\/url|lm?\.(?:facebook|instagram)\.com\/(?:l\.php)?|[\w.-]+\.safelinks\.protection\.outlook\.com\/)\?/i

/** Where a link was meant to lead. Editors paste addresses as their programs hand them over, and the form adds to it. */
export function meantAddress(written: string): string {
  const text = written.trim().replace(quotes, '').trim().replace(schemeTwice, '')
  const [, receiver] = mail.exec(text) ?? []
  if (receiver) return `mailto:${receiver}`
  if (contact.test(text)) return text
  if (detour.test(text)) {
    const query = new URLSearchParams(text.slice(text.indexOf('?')))
    const target = ['q', 'url', 'u']
      .map((name) => query.get(name) ?? '')
      .find((each) => /^https?:/i.test(each))
    if (target) return target
  }
  return spelledOut(text)
}
