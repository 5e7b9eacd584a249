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
