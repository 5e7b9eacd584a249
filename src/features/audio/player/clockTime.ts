const twoDigits = (value: number) => String(value).padStart(2, '0')

/** "03:07"; more than an hour is told in minutes as well. */
export function formatMinutesSeconds(time: number): string {
  const seconds = Math.max(0, Math.floor(time))
  return `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`
}

const counted = (count: number, one: string) => `${count} ${one}${count === 1 ? '' : 's'}`

/** The same for readers who hear it. */
export function spokenTime(time: number): string {
  const seconds = Math.max(0, Math.floor(time))
  const minutes = Math.floor(seconds / 60)
  return [minutes > 0 && counted(minutes, 'minuto'), counted(seconds % 60, 'segundo')]
    .filter(Boolean)
    .join(' ')
}
