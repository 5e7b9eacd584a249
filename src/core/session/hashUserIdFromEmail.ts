import { hashSha256Hex } from '@/core/diagnostics/reports/hashSha256Hex'
import { hashSha1Hex } from './hashSha1Hex'

/**
 * The pseudonym under which outside services know a reader: nobody finds the address in it. Another digest of the name
 * would make a stranger of every reader.
 */
export function hashUserIdFromEmail(email: string): string {
  const [name = ''] = email.split('@', 1)
  return hashSha256Hex(email + hashSha1Hex(name))
}
