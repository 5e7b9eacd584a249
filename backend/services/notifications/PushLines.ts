import { PassThrough } from 'node:stream'
import type { PushDevice, PushDevices } from '../../readers/PushDevices'

/** To whom: everybody, whoever has chosen a topic, or one reader. */
export interface Audience {
  topic?: string
  uid?: string
}

interface Sent {
  number: number
  audience: Audience
  text: string
}

const kept = 100

/** The open lines to browsers. One that was cut off for a while gets what it has missed. */
export class PushLines {
  private readonly lines = new Map<PassThrough, string>()
  private sent: Sent[] = []
  /** Goes on rising over a restart. */
  private number = Date.now()

  constructor(private readonly devices: PushDevices) {}

  open(device: string, lastHeard: number): PassThrough {
    const known = this.devices.see(device)
    const line = new PassThrough()
    this.lines.set(line, device)
    line.write(': \n\n')
    for (const each of this.sent)
      if (each.number > lastHeard && isMeant(each.audience, known)) line.write(each.text)
    return line
  }

  close(line: PassThrough): void {
    this.lines.delete(line)
  }

  closeAll(): void {
    for (const line of this.lines.keys()) line.end()
  }

  /** How many it reached at once. */
  send(notification: object, audience: Audience): number {
    const number = ++this.number
    const text = `id: ${number}\ndata: ${JSON.stringify(notification)}\n\n`
    this.sent = [...this.sent, { number, audience, text }].slice(-kept)
    const known = new Map(this.devices.find([...this.lines.values()]).map((device) => [device.id, device]))
    const meant = [...this.lines].filter(([, device]) => isMeant(audience, known.get(device)))
    for (const [line] of meant) line.write(text)
    return meant.length
  }
}

function isMeant({ topic, uid }: Audience, device?: PushDevice): boolean {
  return (!uid || device?.uid === uid) && (!topic || device?.tags[topic] === 'true')
}
