import type { Car, CarSystem } from './Car'

type Message =
  { id: number; method: string; details?: unknown } | { id: number; answer?: unknown; problem?: string }

/** Questions and answers in both directions, over anything that carries texts. */
export class CarLine implements Car {
  private ask?: (method: string, details: unknown) => unknown
  private readonly unheard: string[] = []
  private readonly waiting = new Map<number, { resolve(answer: unknown): void; reject(error: Error): void }>()
  private count = 0

  constructor(
    readonly system: CarSystem,
    private readonly send: (text: string) => void,
  ) {}

  answer(ask: (method: string, details: unknown) => unknown) {
    this.ask = ask
    for (const text of this.unheard.splice(0)) this.receive(text)
  }

  call(method: string, details?: object): Promise<unknown> {
    this.count += 1
    const id = this.count
    return new Promise((resolve, reject) => {
      this.waiting.set(id, { resolve, reject })
      this.tell({ id, method, details })
    })
  }

  receive(text: string) {
    const message = JSON.parse(text) as Message
    if ('method' in message) {
      if (this.ask) void this.reply(message)
      else this.unheard.push(text)
      return
    }
    const caller = this.waiting.get(message.id)
    this.waiting.delete(message.id)
    if (message.problem === undefined) caller?.resolve(message.answer)
    else caller?.reject(new Error(message.problem))
  }

  private async reply({ id, method, details }: { id: number; method: string; details?: unknown }) {
    try {
      this.tell({ id, answer: (await this.ask?.(method, details)) ?? null })
    } catch (error) {
      this.tell({ id, problem: String(error) })
    }
  }

  private tell(message: Message) {
    this.send(JSON.stringify(message))
  }
}
