import { outsideApps } from '@/platform/openAddress/openAddress'

interface Mail {
  to: string
  subject?: string
  body?: string
}

/** Opens the reader's mail app with a letter to send. False when the device has none. */
export async function composeMail({ to, subject = '', body = '' }: Mail): Promise<boolean> {
  const query = `subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`
  try {
    await outsideApps.open(`mailto:${encodeURIComponent(to).replace('%40', '@')}?${query}`)
    return true
  } catch {
    return false
  }
}
