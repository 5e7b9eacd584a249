/**
 * Why a document can't be read. `unreachable`: nobody answers. `missing`: it is no longer there. `endless`: it doesn't
 * finish arriving. `damaged`: it isn't whole, or no PDF at all. `locked`: it wants a password.
 */
type PdfFault = 'unreachable' | 'missing' | 'endless' | 'damaged' | 'locked'

export class PdfDownloadError extends Error {
  constructor(
    message: string,
    readonly fault: PdfFault,
    override readonly cause?: unknown,
  ) {
    super(message)
  }
}

const reasons: Record<PdfFault, string> = {
  unreachable: 'El sitio donde está no responde.',
  missing: 'Ya no está donde estaba.',
  endless: 'El archivo no termina de llegar.',
  damaged: 'El archivo está dañado o no es un PDF.',
  locked: 'Está protegido con una contraseña.',
}

/** What the reader is told, and the newspaper as well. */
export function pdfFailureMessage(fault: PdfFault, isDeviceOffline: boolean): string {
  const reason =
    fault === 'unreachable' && isDeviceOffline
      ? 'No hay conexión a internet. Cuando vuelva, se cargará solo.'
      : reasons[fault]
  return `No se pudo cargar el documento PDF dentro de la app. ${reason}`
}

/** A second try with a fresh copy may help. */
export function isPdfRenderError(error: unknown): boolean {
  return /invalid pdf|pdf format|render_error|pdf válido/i.test(String(error))
}
