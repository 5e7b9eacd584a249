import { Refusal } from '../Refusal'

/** Refuses whoever has tried too often, and says for how long. */
export function demandPatience(ms: number, ending = 'por favor'): void {
  const seconds = Math.ceil(ms / 1000)
  if (seconds > 0) throw new Refusal(429, tooMany(seconds, ending), seconds)
}

function tooMany(seconds: number, ending: string): string {
  const minutes = Math.ceil(seconds / 60)
  const time = seconds < 60 ? `${seconds} segundos` : minutes === 1 ? 'un minuto' : `${minutes} minutos`
  return `Demasiados intentos. Espera ${time} y vuelve a intentarlo, ${ending}.`
}
