import type { IncomingMessage } from 'node:http'
import { isIPv6 } from 'node:net'

export function isThisMachine(address = ''): boolean {
  return /^(?:::ffff:)?127\.|^::1$/.test(address)
}

const longestAddress = 45

/** The network address that a request comes from. Whoever hands it on from this machine tells for whom. */
export function placeOf({ socket, headers }: IncomingMessage): string {
  const { remoteAddress = '' } = socket
  const handedOnFor = String(headers['x-forwarded-for'] ?? '')
    .split(',')
    .at(-1)
    ?.trim()
    .slice(0, longestAddress)
  return (isThisMachine(remoteAddress) && handedOnFor) || remoteAddress
}

/**
 * Whom a limit takes for one: a household has more addresses of the new kind than anybody could count, all with the same
 * first half. An old one counts whole, in whichever way it is written.
 */
export function networkOf(request: IncomingMessage): string {
  const place = placeOf(request)
  const [, old] = /^::ffff:([\d.]+)$/i.exec(place) ?? []
  if (old || !isIPv6(place)) return old ?? place
  const [start = [], end = []] = place.split('::').map((part) => part.split(':').filter(Boolean))
  const zeros = Array(Math.max(0, 8 - start.length - end.length)).fill('0')
  return [...start, ...zeros, ...end]
    .slice(0, 4)
    .map((part) => Number.parseInt(part, 16).toString(16))
    .join(':')
}
