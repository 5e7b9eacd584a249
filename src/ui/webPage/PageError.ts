/**
 * `unreachable`: no connection, or nobody answers. `status`: the site answered that it can't. `redirects`: it sends the
 * reader in a circle. `untrusted`: its certificate is not valid. `ended`: the phone has ended the page, for want of memory.
 * `foreign`: in browsers, where a page of ours leads on to somebody else's, which can't be shown inside.
 */
export type PageFault = 'unreachable' | 'status' | 'redirects' | 'untrusted' | 'ended' | 'foreign'

/**
 * There is no page, or nobody who could give it. Any other refusal has words for the reader: that they must sign in, or what
 * is wrong in the form that they have sent, with all that they had written.
 */
export const isWithoutPage = (status: number) => status >= 500 || [404, 408, 410, 429].includes(status)

/** Why a page is not shown. */
export class PageError extends Error {
  /** A file of the page that did not come: its reader may not even see that. */
  readonly isFile: boolean = false

  constructor(
    readonly kind: PageFault,
    message: string,
    readonly status?: number,
    /** Of a foreign page: where a browser finds it, if that isn't where it was looked for. Of a file: its own. */
    readonly address?: string,
    /** What a server says beside its status: "Not Found". Few do. */
    readonly phrase?: string,
  ) {
    super(message)
  }
}

export class MissingFile extends PageError {
  override readonly isFile = true

  /** The status is 0 where nobody knows it. */
  constructor(address: string, status: number) {
    const isAnswer = status >= 400
    const message = isAnswer ? `HTTP ${status}` : 'A file of the page did not come'
    super(isAnswer ? 'status' : 'unreachable', message, isAnswer ? status : undefined, address)
  }
}
