/**
 * Why a document can't be read. `unreachable`: nobody answers. `missing`: it is no longer there. `endless`: it doesn't
 * finish arriving. `damaged`: it isn't whole, or no PDF at all. `locked`: it wants a password.
 */
export type PdfFault = 'unreachable' | 'missing' | 'endless' | 'damaged' | 'locked'

export class PdfDownloadError extends Error {
  constructor(
    message: string,
    readonly fault: PdfFault,
    override readonly cause?: unknown,
  ) {
    super(message)
  }
}

/** A second try with a fresh copy may help. */
export function isPdfRenderError(error: unknown): boolean {
  return /invalid pdf|pdf format|render_error|pdf válido/i.test(String(error))
}
