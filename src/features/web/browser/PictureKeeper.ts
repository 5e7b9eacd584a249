import { sharePicture } from '@/platform/share/sharePicture'
import { decodeInlineImageDataUrl } from '../rules/inlineImage'

/** Hands pictures that a page has drawn to the reader. */
export class PictureKeeper {
  private isBusy = false

  /** False: it can't be had. A page tells of one tap in more than one way; only the first counts. */
  async keep(address: string): Promise<boolean> {
    if (this.isBusy) return true
    this.isBusy = true
    try {
      const picture = decodeInlineImageDataUrl(address, Date.now())
      if (picture) await sharePicture(picture)
      return picture !== undefined
    } catch {
      return false
    } finally {
      this.isBusy = false
    }
  }
}
