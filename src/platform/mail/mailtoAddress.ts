import type { Mail } from './composeMail'

export function mailtoAddress({ to, subject = '', body = '' }: Mail): string {
  const query = `subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`
  return `mailto:${encodeURIComponent(to).replace('%40', '@')}?${query}`
}
