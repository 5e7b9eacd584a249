/** An answer other than the one hoped for; the message is for the reader. */
export class Refusal extends Error {
  constructor(
    readonly statusCode: number,
    message: string,
    /** Seconds after which it is worth asking again. */
    readonly retryAfter?: number,
  ) {
    super(message)
  }
}

/** Nobody answers there at all. The newsroom's log says so: often an address is misspelt, or its service is still to be built. */
export class UnknownAddress extends Refusal {
  constructor() {
    super(404, 'No hay nada en esta dirección.')
  }
}
