import type { PDFDocumentProxy } from 'pdfjs-dist'
import { clamp } from '@/core/numbers/clamp'
import type { PdfLibrary } from './loadPdfReader'
import { PdfSheet } from './PdfSheet'
import { sheetStyle } from './sheetStyle'

interface Events {
  onPlace: (page: number, zoom: number) => void
  onLink: (address: string) => void
  onError: (error: unknown) => void
}

/** Wider pages would have lines that are too long to follow. */
const widest = 900
/** Eight points on both sides, and one since widths are rounded: else all would be the least bit too wide. */
const margin = 17
export const mostZoom = 5
/** A hand that still moves needs no sharp letters. */
const rest = 140

/** All pages below each other in a scroller, of which only the near ones are drawn. */
export class PdfSheets {
  zoom = 1
  private readonly room = document.createElement('div')
  private readonly sheets: PdfSheet[]
  private readonly near = new Set<PdfSheet>()
  private readonly stop = new AbortController()
  private readonly watcher: IntersectionObserver
  private readonly widthWatcher: ResizeObserver
  private timer?: ReturnType<typeof setTimeout>
  /** What lies in the middle of the scroller: a sheet, and how far down and across it. */
  private place = { sheet: 0, down: 0, across: 0.5 }

  constructor(
    private readonly scroller: HTMLElement,
    library: PdfLibrary,
    pdf: PDFDocumentProxy,
    firstPage: { width: number; height: number },
    private readonly events: Events,
  ) {
    this.room.className = 'sheets'
    this.room.style.setProperty('--zoom', '1')
    const style = Object.assign(document.createElement('style'), { textContent: sheetStyle })
    this.sheets = Array.from({ length: pdf.numPages }, (_, index) => {
      const sheet = new PdfSheet(library, pdf, index + 1, events.onLink)
      // Most documents have one size; the others are corrected when they come near.
      sheet.setSize(firstPage)
      return sheet
    })
    this.room.append(style, ...this.sheets.map(({ element }) => element))
    scroller.replaceChildren(this.room)
    this.fit()

    const sheetOf = new Map<Element, PdfSheet>(this.sheets.map((sheet) => [sheet.element, sheet]))
    this.watcher = new IntersectionObserver(
      (changes) => {
        for (const { target, isIntersecting } of changes) {
          const sheet = sheetOf.get(target)!
          if (isIntersecting) this.near.add(sheet)
          else if (this.near.delete(sheet)) sheet.goAway()
        }
        this.drawSoon()
      },
      { root: scroller, rootMargin: '80% 0px' },
    )
    for (const { element } of this.sheets) this.watcher.observe(element)
    this.widthWatcher = new ResizeObserver(() => this.fit())
    this.widthWatcher.observe(scroller)
    this.listen()
    this.tellPlace()
  }

  /** `at` stays under the finger: a point of the scroller. */
  setZoom(wanted: number, at = this.middle) {
    const zoom = clamp(wanted, 1, mostZoom)
    const growth = zoom / this.zoom
    if (growth === 1) return
    const { scrollLeft, scrollTop } = this.scroller
    this.zoom = zoom
    this.room.style.setProperty('--zoom', String(zoom))
    this.scroller.scrollLeft = (scrollLeft + at.x) * growth - at.x
    this.scroller.scrollTop = (scrollTop + at.y) * growth - at.y
    this.tellPlace()
    this.drawSoon()
  }

  /** By the word for a page, in the reader's language. */
  callPages(word: string) {
    for (const { element, number } of this.sheets) element.setAttribute('aria-label', `${word} ${number}`)
  }

  dispose() {
    clearTimeout(this.timer)
    this.stop.abort()
    this.watcher.disconnect()
    this.widthWatcher.disconnect()
    for (const sheet of this.near) sheet.goAway()
    this.scroller.replaceChildren()
  }

  private get middle() {
    return { x: this.scroller.clientWidth / 2, y: this.scroller.clientHeight / 2 }
  }

  /** The reader who turns the phone goes on at the same line. */
  private fit() {
    const { scroller, place, middle } = this
    const width = Math.min(scroller.clientWidth - margin, widest)
    if (width <= 0) return
    this.room.style.setProperty('--fit', String(width))
    const { offsetTop, offsetHeight } = this.sheets[place.sheet]!.element
    scroller.scrollTop = offsetTop + place.down * offsetHeight - middle.y
    scroller.scrollLeft = place.across * scroller.scrollWidth - middle.x
    this.drawSoon()
  }

  private drawSoon() {
    clearTimeout(this.timer)
    this.timer = setTimeout(() => {
      const place = this.scroller.scrollTop + this.middle.y
      const distance = ({ element }: PdfSheet) =>
        Math.abs(element.offsetTop + element.offsetHeight / 2 - place)
      const nearestFirst = [...this.near].sort((one, other) => distance(one) - distance(other))
      for (const sheet of nearestFirst) sheet.comeNear().catch(this.events.onError)
    }, rest)
  }

  private readonly tellPlace = () => {
    const { scroller, middle } = this
    // Whoever has not begun to read stays at the top.
    const line = scroller.scrollTop > 0 ? scroller.scrollTop + middle.y : 0
    const begun = this.sheets.filter(({ element }) => element.offsetTop <= line)
    const sheet = Math.max(0, begun.length - 1)
    const { offsetTop, offsetHeight } = this.sheets[sheet]!.element
    this.place = {
      sheet,
      down: (line - offsetTop) / offsetHeight,
      across: (scroller.scrollLeft + middle.x) / scroller.scrollWidth,
    }
    this.events.onPlace(sheet + 1, this.zoom)
  }

  private listen() {
    const { scroller } = this
    const { signal } = this.stop
    const pointOf = ({ clientX, clientY }: { clientX: number; clientY: number }) => {
      const { left, top } = scroller.getBoundingClientRect()
      return { x: clientX - left, y: clientY - top }
    }
    scroller.addEventListener('scroll', this.tellPlace, { passive: true, signal })
    scroller.addEventListener('dblclick', (event) => this.setZoom(this.zoom > 1 ? 1 : 2, pointOf(event)), {
      signal,
    })
    // A trackpad's pinch comes as a wheel with the control key.
    scroller.addEventListener(
      'wheel',
      (event) => {
        if (!event.ctrlKey) return
        event.preventDefault()
        this.setZoom(this.zoom * Math.exp(-event.deltaY / 200), pointOf(event))
      },
      { passive: false, signal },
    )

    let pinch: { distance: number; zoom: number } | undefined
    const fingers = ({ touches: [one, other] }: TouchEvent) =>
      one &&
      other && { one, other, distance: Math.hypot(one.clientX - other.clientX, one.clientY - other.clientY) }
    scroller.addEventListener(
      'touchstart',
      (event) => {
        const hand = fingers(event)
        pinch = hand && { distance: hand.distance, zoom: this.zoom }
      },
      { passive: true, signal },
    )
    scroller.addEventListener(
      'touchmove',
      (event) => {
        const hand = fingers(event)
        if (!hand || !pinch) return
        event.preventDefault()
        const clientX = (hand.one.clientX + hand.other.clientX) / 2
        const clientY = (hand.one.clientY + hand.other.clientY) / 2
        this.setZoom((pinch.zoom * hand.distance) / pinch.distance, pointOf({ clientX, clientY }))
      },
      { passive: false, signal },
    )
  }
}
