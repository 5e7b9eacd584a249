import { log } from '@/core/diagnostics/log'
import type { CarSystem } from '@/platform/car/Car'

type Part = 'Bridge' | 'Service' | 'Refresh' | 'Playback' | 'PlaybackLatency'
export type CarLog = (part: Part, text: string, level?: 'INFO' | 'WARN') => void

/** Several programs write into the log of a phone with a car: each line says who speaks. */
export function carLog(system: CarSystem): CarLog {
  return (part, text, level = 'INFO') => {
    if (!log.isEnabled) return
    if (system === 'android_auto') log.debug(`[KV-AA][App][${level}][AA:${part}] ${text}`)
    else log.debug(`[CarPlay][${part === 'Bridge' ? part : 'Service'}] ${text}`)
  }
}
