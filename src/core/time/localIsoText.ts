import { minutes } from './durations'

/** "2026-05-04T08:30:00.000" in the device's own time, for whoever reads it as such. */
export function localIsoText(time: number): string {
  const offset = new Date(time).getTimezoneOffset() * minutes
  return new Date(time - offset).toISOString().slice(0, -1)
}
