import { days, hours, minutes } from './durations'

/** "Ahora", "Hace 5 min", "Hace 3 h", "Hace 2 d" for an instant in epoch seconds; "" when there is none. */
export function relativeTime(epochSeconds: number, now = Date.now()): string {
  if (epochSeconds <= 0) return ''
  const age = now - epochSeconds * 1000
  if (age < minutes) return 'Ahora'
  if (age < hours) return `Hace ${Math.floor(age / minutes)} min`
  if (age < days) return `Hace ${Math.floor(age / hours)} h`
  return `Hace ${Math.floor(age / days)} d`
}
