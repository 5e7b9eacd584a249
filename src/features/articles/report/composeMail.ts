import { outsideApps } from '@/platform/openAddress/openAddress'

interface Mail {
  /** One address, or several between commas. */
  to: string
  subject?: string
  body?: string
}

/** Opens the reader's mail app with a letter to send. False when the device has none. */
export async function composeMail({ to, subject = '', body = '' }: Mail): Promise<boolean> {
  const receivers = to.split(',').map((address) => encodeURIComponent(address.trim()).replace('%40', '@'))
  const query = `subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`
  try {
    await outsideApps.open(`mailto:${receivers.join(',')}?${query}`)
    return true
  } catch {
    return false
  }
}
