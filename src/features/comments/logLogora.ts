import { log } from '@/core/diagnostics/log'

/** All lines about readers' comments begin alike. */
export function logLogora(message: string) {
  log.debug('[Logora]', message)
}
