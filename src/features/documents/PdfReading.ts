import { makeAutoObservable, runInAction } from 'mobx'
import { Latest } from '@/core/async/latest'
import { log } from '@/core/diagnostics/log'
import type { Connection } from '@/core/network/connection/Connection'
import { isForWantOfConnection } from '@/core/network/failures/ApiException'
import type { DocumentFile } from '@/platform/documentFiles/DocumentFiles'
import { isPdfRenderError, PdfDownloadError, pdfFailureMessage } from './download/PdfDownloadError'
import type { PdfDownloadService } from './download/PdfDownloadService'
import { safeUrlForLog } from './download/pdfAddresses'

interface Needs {
  downloads: PdfDownloadService
  connection: Pick<Connection, 'isDeviceOffline'>
  addBreadcrumb: (name: string, fields: Record<string, unknown>) => void
}

/** One document on its way to the reader: fetched, opened, and fetched once more if the copy turns out to be bad. */
export class PdfReading {
  file?: DocumentFile = undefined
  /** Its pages are there. */
  isShown = false
  /** It stands until something arrives. */
  failure?: PdfDownloadError = undefined
  received = 0
  total?: number = undefined
  private isFresh = false
  private readonly latest = new Latest()

  constructor(
    readonly url: string,
    private readonly needs: Needs,
  ) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  async load({ forceRefresh = false } = {}): Promise<void> {
    const isCurrent = this.latest.start()
    Object.assign(this, { file: undefined, isShown: false, received: 0, total: undefined })
    this.isFresh = forceRefresh
    this.trace('download_start', { forceRefresh })
    try {
      const file = await this.needs.downloads.download(this.url, {
        forceRefresh,
        onProgress: (received, total) =>
          isCurrent() && runInAction(() => Object.assign(this, { failure: undefined, received, total })),
      })
      if (!isCurrent()) return
      // Not yet opened: of a document that nobody sees, this tells whether it had come.
      this.trace('download_ok', { bytes: file.bytes })
      runInAction(() => Object.assign(this, { failure: undefined, file }))
    } catch (error) {
      if (isCurrent()) this.takeFailure(error)
    }
  }

  onOpen() {
    this.isShown = true
    this.trace('render_ok')
  }

  /** The device can't make anything of the file, or lacks what it needs for that. */
  onRenderError(error: unknown) {
    if (this.failure) return
    const fault = /password/i.test(String(error))
      ? 'locked'
      : isForWantOfConnection(error)
        ? 'unreachable'
        : 'damaged'
    const mark = fault === 'damaged' ? 'render_error: ' : ''
    this.takeFailure(
      new PdfDownloadError(`No fue posible renderizar el PDF (${mark}${error}).`, fault, error),
    )
  }

  dispose() {
    this.latest.cancel()
  }

  private takeFailure(error: unknown) {
    const failure =
      error instanceof PdfDownloadError ? error : new PdfDownloadError(String(error), 'unreachable', error)
    if (!this.isFresh && isPdfRenderError(failure.message)) {
      this.trace('render_invalid_retry', { cause: failure.message })
      return void this.load({ forceRefresh: true })
    }
    this.failure = failure
    const message = pdfFailureMessage(failure.fault, this.needs.connection.isDeviceOffline)
    this.trace('render_error', { message })
    this.recordFailure('pdf_viewer_render_download_error', failure, { error: message })
  }

  recordFailure(name: string, error: unknown, told: Readonly<Record<string, string>> = {}) {
    const stack = error instanceof Error ? (error.stack ?? '').split('\n').slice(0, 2).join(' | ') : ''
    const url = safeUrlForLog(this.url)
    this.needs.addBreadcrumb(name, { url, ...told, exception: String(error), stack })
  }

  private trace(event: string, fields: Record<string, unknown> = {}) {
    const url = safeUrlForLog(this.url)
    log.debug(`PDF_VIEWER: ${event} url=${url}`)
    this.needs.addBreadcrumb(`pdf_viewer_${event}`, { url, ...fields })
  }
}
