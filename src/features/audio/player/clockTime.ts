const twoDigits = (value: number) => String(value).padStart(2, '0')

/** "03:07"; more than an hour is told in minutes as well. */
export function formatMinutesSeconds(time: number): string {
  const seconds = Math.max(0, Math.floor(time))
  return `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`
}

export const timeWords: readonly string[] = ['minuto', 'minutos', 'segundo', 'segundos']

const counted = (count: number, one?: string, several?: string) => `${count} ${count === 1 ? one : several}`

/** The same for readers who hear it, in the words of their language. */
export function spokenTime(time: number, words: readonly string[]): string {
  const [minute, minutes, second, seconds] = words
  const whole = Math.max(0, Math.floor(time))
  const rest = counted(whole % 60, second, seconds)
  return whole < 60 ? rest : `${counted(Math.floor(whole / 60), minute, minutes)} ${rest}`
}
