import {
  ErrorDescriptor,
  ErrorOriginLayer,
  ErrorOwner,
  ErrorRecoveryState,
  ErrorSeverity,
  ErrorUserImpact,
} from '@/core/diagnostics/ErrorDescriptor'
import type { PictureCache } from '@/platform/pictureCache/PictureCache'
import type { FailureReporter } from '../apiFailureReport'
import { WorkQueue } from '../WorkQueue'
import { imageDiagnosticsContext } from './imageDiagnosticsContext'
import {
  isPictureStorageFailure,
  isPlaceholderPicture,
  PictureDownloadError,
  pictureFailure,
} from './pictureFailures'

const downloadsAtOnce = 10

/** Brings pictures to the device before they are shown, a few at a time and each only once at a time. */
export class AppImageCacheManager {
  private readonly running = new Map<string, Promise<void>>()
  private readonly queue = new WorkQueue(downloadsAtOnce)

  constructor(
    private readonly cache: PictureCache,
    private readonly reporter: FailureReporter,
  ) {}

  /** True when the picture is there. A picture that cannot be had early is asked for again when shown. */
  async prefetch(url: string): Promise<boolean> {
    try {
      await this.download(url)
      return true
    } catch {
      return false
    }
  }

  /** Fails with a `PictureDownloadError` when the server has no such picture. */
  download(url: string): Promise<void> {
    const running = this.running.get(url)
    if (running) return running
    const download = this.queue
      .run(() => this.downloadWithRecovery(url))
      .finally(() => this.running.delete(url))
    this.running.set(url, download)
    return download
  }

  /** A full or damaged store is emptied, and the picture tried once more. */
  private async downloadWithRecovery(url: string): Promise<void> {
    try {
      await this.store(url)
    } catch (error) {
      if (!isPictureStorageFailure(error)) throw error
      this.reportStorageFailure(url, error, false)
      await this.empty(url)
      await this.store(url).catch((secondError) => {
        if (isPictureStorageFailure(secondError)) this.reportStorageFailure(url, secondError, true)
        throw secondError
      })
    }
  }

  private async store(url: string): Promise<void> {
    if (isPlaceholderPicture(url)) throw new PictureDownloadError(404, 'Fallback content', url)
    const failure = pictureFailure(await this.cache.download(url))
    if (failure) throw failure
  }

  private async empty(url: string): Promise<void> {
    try {
      await this.cache.empty()
    } catch {
      this.reporter.logEventWithFields('image_cache_empty_failed', imageDiagnosticsContext(url))
    }
  }

  private reportStorageFailure(url: string, error: unknown, retryFailed: boolean) {
    const descriptor = new ErrorDescriptor({
      feature: 'image_loader',
      action: retryFailed ? 'cache_storage_retry_failed' : 'cache_storage_recovery',
      originLayer: ErrorOriginLayer.data,
      userImpact: ErrorUserImpact.degradedExperience,
      failureReason: 'image_cache_storage_unavailable',
      recoveryState: retryFailed
        ? ErrorRecoveryState.userRetryRequired
        : ErrorRecoveryState.recoveredWithRetry,
      owner: ErrorOwner.platform,
      severity: retryFailed ? ErrorSeverity.p3 : ErrorSeverity.p4,
      context: imageDiagnosticsContext(url),
    })
    const reason = `Image cache storage recovery${retryFailed ? ' retry failed' : ''}`
    void this.reporter.recordError(error, descriptor, { reason, fatal: false })
  }
}
