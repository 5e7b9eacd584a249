import { afterPatience } from '@/core/async/afterPatience'
import { ApiException, isRefusal, requestFailure } from '@/core/network/failures/ApiException'
import { minutes, seconds } from '@/core/time/durations'
import { isWebLink, parseLink } from '@/navigation/links/parseLink'
import type { Delivery, DocumentFile, DocumentFiles } from '@/platform/documentFiles/DocumentFiles'
import { PdfDownloadError } from './PdfDownloadError'
import { pdfCacheFileName, toDriveDirectUrl } from './pdfAddresses'

type OnProgress = (received: number, total: number | undefined) => void

interface DownloadOptions {
  /** Fetches it anew, whatever is kept. */
  forceRefresh?: boolean
  onProgress?: OnProgress
}

const freshFor = 30 * minutes
/** So long a server may be silent. */
const patience = 45 * seconds
/** What brings less than this in that time won't end while anybody waits. */
const leastBytes = 8_000
const headers = { Accept: 'application/pdf,*/*;q=0.9' }

/** Fetches documents and keeps them for a while. Whoever asks for one that is on its way gets the same. */
export class PdfDownloadService {
  private readonly pending = new Map<string, { file: Promise<DocumentFile>; listeners: Set<OnProgress> }>()

  constructor(
    private readonly files: DocumentFiles,
    private readonly clock: () => number = Date.now,
  ) {}

  download(
    written: string,
    { forceRefresh = false, onProgress }: DownloadOptions = {},
  ): Promise<DocumentFile> {
    const url = written.trim()
    if (url === '') return Promise.reject(new PdfDownloadError('URL de PDF vacía.', 'missing'))
    let download = this.pending.get(url)
    if (!download) {
      const listeners = new Set<OnProgress>()
      const tell: OnProgress = (...progress) => {
        for (const listener of listeners) listener(...progress)
      }
      const file = this.fetchToCache(url, forceRefresh, tell).finally(() => this.pending.delete(url))
      download = { file, listeners }
      this.pending.set(url, download)
    }
    if (onProgress) download.listeners.add(onProgress)
    return download.file
  }

  /** The copy that is there; the device may have taken it away since it was fetched. */
  copyOf(url: string): Promise<DocumentFile | undefined> {
    return this.files.find(pdfCacheFileName(url.trim())).catch(() => undefined)
  }

  private async fetchToCache(url: string, forceRefresh: boolean, tell: OnProgress): Promise<DocumentFile> {
    const link = parseLink(url)
    if (!link || !isWebLink(link)) throw new PdfDownloadError(`URL de PDF inválida: ${url}`, 'missing')
    const name = pdfCacheFileName(url)
    if (!forceRefresh) {
      const kept = await this.copyOf(url)
      if (kept && this.isFresh(kept) && (await this.hasPdfSignature(name))) return kept
    }
    const part = `${name}.part`
    await this.files.remove(part).catch(() => {})
    const delivery = await this.receive(toDriveDirectUrl(url) ?? url, part, tell)
    try {
      await this.check(delivery, part)
      return await this.finish(part, name)
    } catch (error) {
      await this.files.remove(part).catch(() => {})
      throw error
    }
  }

  /** Waits for the whole of it, as long as something worth the wait arrives. */
  private async receive(url: string, part: string, tell: OnProgress): Promise<Delivery> {
    const stop = new AbortController()
    let total = 0
    let counted = 0
    let hasStalled = false
    let stopWatching = () => {}
    const watch = () => {
      stopWatching = afterPatience(patience, () => {
        hasStalled = total - counted < leastBytes
        if (hasStalled) return stop.abort()
        counted = total
        watch()
      })
    }
    watch()
    const onProgress: OnProgress = (received, expected) => {
      total = received
      tell(received, expected)
    }
    try {
      return await this.files.fetch(url, part, { headers, onProgress, signal: stop.signal })
    } catch (error) {
      const cause = requestFailure(error)
      if (total === 0)
        throw new PdfDownloadError(`No fue posible descargar el PDF (${error}).`, 'unreachable', cause)
      const fault = hasStalled ? 'endless' : 'unreachable'
      throw new PdfDownloadError(`Fallo al guardar el PDF descargado (${error}).`, fault, cause)
    } finally {
      stopWatching()
    }
  }

  private async check({ status, contentType, expected }: Delivery, part: string): Promise<void> {
    if (status < 200 || status > 299) {
      const cause = ApiException.forStatus(status)
      // Many stores say "forbidden" of a file that they no longer have.
      const fault = isRefusal(cause) ? 'missing' : 'unreachable'
      throw new PdfDownloadError(`Error HTTP ${status} al descargar el PDF.`, fault, cause)
    }
    if (contentType !== '' && !/application\/(?:pdf|octet-stream)/i.test(contentType))
      throw new PdfDownloadError(`Respuesta no válida para PDF (content-type: ${contentType}).`, 'damaged')
    const bytes = (await this.files.find(part))?.bytes ?? 0
    if (bytes === 0) throw new PdfDownloadError('El PDF descargado está vacío.', 'damaged')
    if (expected !== undefined && expected !== bytes) {
      const counts = `esperado: ${expected}, recibido: ${bytes}`
      throw new PdfDownloadError(`Descarga incompleta del PDF (${counts}).`, 'damaged')
    }
  }

  /** The copy that is there gives way only to one that is good. */
  private async finish(part: string, name: string): Promise<DocumentFile> {
    try {
      if (!(await this.hasPdfSignature(part)))
        throw new Error('El archivo descargado no tiene formato PDF válido.')
      await this.files.rename(part, name)
      const file = await this.files.find(name)
      if (!file) throw new Error('El archivo ya no está.')
      return file
    } catch (error) {
      const reason = error instanceof Error ? error.message : error
      throw new PdfDownloadError(
        `No fue posible finalizar la descarga del PDF (${reason}).`,
        'damaged',
        error,
      )
    }
  }

  /** The clock may have been set back since. */
  private isFresh({ bytes, savedAt }: DocumentFile): boolean {
    return bytes > 0 && Math.abs(this.clock() - savedAt) <= freshFor
  }

  private async hasPdfSignature(name: string): Promise<boolean> {
    return (await this.files.readStart(name, 1024).catch(() => '')).includes('%PDF-')
  }
}
