/** What shall go wrong with the answers below one address. */
export interface Fault {
  /** Start of the paths that it concerns. */
  path: string
  delayMs?: number
  status?: number
  /** "truncated" cuts the true body in half, "garbage" sends bytes that are no text, "empty" nothing; other texts are sent as they are. */
  body?: 'truncated' | 'garbage' | 'empty' | (string & {})
  /** Cuts the connection without an answer. */
  drop?: boolean
  /** How many answers it spoils; without it, all. */
  times?: number
}

export class Faults {
  private faults: Fault[] = []

  /** The newest order wins over older ones for the same address. */
  add(fault: Fault): void {
    this.faults.unshift({ ...fault })
  }

  clear(): void {
    this.faults = []
  }

  list(): readonly Fault[] {
    return this.faults
  }

  /** The fault for this path, if any; counts it as used. */
  take(path: string): Fault | undefined {
    const fault = this.faults.find((each) => path.startsWith(each.path))
    if (fault?.times !== undefined) {
      fault.times -= 1
      if (fault.times <= 0) this.faults = this.faults.filter((each) => each !== fault)
    }
    return fault
  }
}

/** Reads an order from JSON; a text tells what is wrong with it. */
export function faultFromJson(json: unknown): Fault | string {
  if (typeof json !== 'object' || json === null) return 'Se espera un objeto.'
  const { path, delayMs, status, body, drop, times } = json as Record<string, unknown>
  if (typeof path !== 'string' || !path.startsWith('/')) return '"path" debe empezar con "/".'
  if (delayMs !== undefined && !isWhole(delayMs, 0, 600_000)) return '"delayMs" debe estar entre 0 y 600000.'
  if (status !== undefined && !isWhole(status, 200, 599)) return '"status" debe estar entre 200 y 599.'
  if (body !== undefined && typeof body !== 'string') return '"body" debe ser un texto.'
  if (drop !== undefined && typeof drop !== 'boolean') return '"drop" debe ser verdadero o falso.'
  if (times !== undefined && !isWhole(times, 1, 1_000_000)) return '"times" debe ser mayor que 0.'
  return { path, delayMs, status, body, drop, times } as Fault
}

function isWhole(value: unknown, least: number, most: number): value is number {
  return Number.isInteger(value) && (value as number) >= least && (value as number) <= most
}
