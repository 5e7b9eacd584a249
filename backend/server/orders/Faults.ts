import { z } from 'zod'

/** What shall go wrong with the answers below one address. */
export const fault = z.object({
  /** Start of the addresses that it concerns. */
  path: z.string().startsWith('/', '"path" debe empezar con "/".'),
  delayMs: z.int().min(0).max(600_000).optional(),
  status: z.int().min(200).max(599).optional(),
  /** Sends whoever asks there. */
  location: z.string().optional(),
  /**
   * "truncated" cuts the true body in half, "garbage" sends bytes that are no text, "empty" nothing, "untidy" damages a
   * record in each list, "untidy 2" in other ways; other texts are sent as they are.
   */
  body: z.string().optional(),
  /** Cuts the connection without an answer. */
  drop: z.boolean().optional(),
  /** How many answers it spoils; without it, all. */
  times: z.int().min(1).optional(),
})

export type Fault = z.infer<typeof fault>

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

  /** The fault for this address, if any; counts it as used. */
  take(address: string): Fault | undefined {
    const fault = this.faults.find(({ path }) => address.startsWith(path))
    if (fault?.times !== undefined) {
      fault.times -= 1
      if (fault.times <= 0) this.faults = this.faults.filter((each) => each !== fault)
    }
    return fault
  }
}
