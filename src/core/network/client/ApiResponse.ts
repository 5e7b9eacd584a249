import { utf8Length } from '../failures/apiFailureFacts'

/** One answer of a server, whole. Callers share it when it comes from the cache, so nobody changes it. */
export class ApiResponse {
  private decoded?: { value: unknown }

  constructor(
    readonly status: number,
    readonly headers: Headers,
    readonly text: string,
    /** In bytes, as they came. */
    readonly size: number,
  ) {}

  get ok() {
    return this.status >= 200 && this.status < 300
  }

  /** The body as JSON, decoded on first use and kept. Throws a `SyntaxError` when it is none. */
  json(): unknown {
    this.decoded ??= { value: JSON.parse(this.text) }
    return this.decoded.value
  }
}

/** Tells of every piece that comes: a long answer on a slow line is no silent one. */
export async function readText(
  answer: Response,
  onPiece: () => void,
): Promise<{ text: string; size: number }> {
  const reader = answer.body?.getReader()
  if (!reader) {
    const text = await answer.text()
    return { text, size: utf8Length(text) }
  }
  const decoder = new TextDecoder()
  let text = ''
  let size = 0
  for (;;) {
    const { done, value } = await reader.read()
    if (done) return { text: text + decoder.decode(), size }
    onPiece()
    size += value.byteLength
    text += decoder.decode(value, { stream: true })
  }
}
