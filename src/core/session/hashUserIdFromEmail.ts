import { hashSha256Hex } from '@/core/diagnostics/reports/hashSha256Hex'

/** The pseudonym under which outside services know a reader: nobody finds the address in it. */
export function hashUserIdFromEmail(email: string): string {
  const [name = ''] = email.split('@', 1)
  return hashSha256Hex(email + hashSha256Hex(name))
}
