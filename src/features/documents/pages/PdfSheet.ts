import type { PDFDocumentProxy, PDFPageProxy, RenderTask } from 'pdfjs-dist'
import type { PdfLibrary } from './loadPdfReader'

/** Phones draw nothing on larger canvases. */
const mostPixels = 12_000_000

/** One page of a document: an empty sheet until the reader comes near. */
export class PdfSheet {
  readonly element = document.createElement('div')
  private page?: PDFPageProxy
  private canvas?: HTMLCanvasElement
  private task?: RenderTask
  private drawnWidth = 0
  private isNear = false

  constructor(
    private readonly library: PdfLibrary,
    private readonly pdf: PDFDocumentProxy,
    readonly number: number,
    private readonly onLink: (address: string) => void,
  ) {
    this.element.className = 'sheet'
    this.element.setAttribute('role', 'region')
  }

  /** In points of the document. */
  setSize({ width, height }: { width: number; height: number }) {
    this.element.style.setProperty('--width', `${width}`)
    this.element.style.aspectRatio = `${width} / ${height}`
  }

  /** Draws the page as sharp as it is large by now. */
  async comeNear(): Promise<void> {
    this.isNear = true
    const width = this.element.clientWidth
    if (this.drawnWidth === width) return
    this.drawnWidth = width
    const isFirst = !this.page
    this.page ??= await this.pdf.getPage(this.number)
    const size = this.page.getViewport({ scale: 1 })
    if (isFirst) this.setSize(size)
    if (!this.isNear || this.drawnWidth !== width) return

    this.task?.cancel()
    const scale = width / size.width
    const density = Math.min(devicePixelRatio, Math.sqrt(mostPixels / (width * size.height * scale)))
    const viewport = this.page.getViewport({ scale: scale * density })
    const canvas = document.createElement('canvas')
    canvas.width = Math.floor(viewport.width)
    canvas.height = Math.floor(viewport.height)
    const task = this.page.render({ canvas, viewport })
    this.task = task
    try {
      await task.promise
    } catch (error) {
      if (error instanceof this.library.RenderingCancelledException) return
      throw error
    }
    if (this.task !== task || !this.isNear) return
    // The old drawing stays until the sharper one is there.
    if (this.canvas) this.canvas.replaceWith(canvas)
    else this.element.append(canvas)
    this.canvas = canvas
    if (isFirst || this.element.childElementCount === 1) await this.addWords(this.page)
  }

  /** Eighty drawn pages would fill the memory of a phone. */
  goAway() {
    this.isNear = false
    this.drawnWidth = 0
    this.task?.cancel()
    this.task = undefined
    this.canvas = undefined
    this.element.replaceChildren()
    this.page?.cleanup()
  }

  /** For readers who select, search or listen, and for links. */
  private async addWords(page: PDFPageProxy) {
    const viewport = page.getViewport({ scale: 1 })
    const words = document.createElement('div')
    words.className = 'words'
    this.element.append(words)
    const textContentSource = page.streamTextContent()
    await new this.library.TextLayer({ textContentSource, container: words, viewport }).render()
    for (const { subtype, url, rect } of await page.getAnnotations()) {
      if (subtype !== 'Link' || !url || !this.isNear) continue
      const [left, top] = viewport.convertToViewportPoint(rect[0], rect[1]) as Point
      const [right, bottom] = viewport.convertToViewportPoint(rect[2], rect[3]) as Point
      const link = Object.assign(document.createElement('a'), { href: url, ariaLabel: url })
      link.onclick = (event) => {
        event.preventDefault()
        this.onLink(url)
      }
      const share = (part: number, whole: number) => `${(100 * part) / whole}%`
      Object.assign(link.style, {
        left: share(Math.min(left, right), viewport.width),
        top: share(Math.min(top, bottom), viewport.height),
        width: share(Math.abs(right - left), viewport.width),
        height: share(Math.abs(bottom - top), viewport.height),
      })
      this.element.append(link)
    }
  }
}

type Point = [number, number]
