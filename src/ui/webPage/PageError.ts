/**
 * `unreachable`: no connection, or nobody answers. `status`: the site answered that it can't. `redirects`: it sends the
 * reader in a circle. `untrusted`: its certificate is not valid. `ended`: the phone has ended the page, for want of memory.
 * `foreign`: in browsers, where a page of ours leads on to somebody else's, which can't be shown inside.
 */
export type PageFault = 'unreachable' | 'status' | 'redirects' | 'untrusted' | 'ended' | 'foreign'

/** Why a page is not shown. */
export class PageError extends Error {
  constructor(
    readonly kind: PageFault,
    message: string,
    readonly status?: number,
    /** Of a foreign page: where a browser finds it, if that isn't where it was looked for. */
    readonly address?: string,
  ) {
    super(message)
  }
}
