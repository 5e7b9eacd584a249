import type { IncomingMessage } from 'node:http'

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
