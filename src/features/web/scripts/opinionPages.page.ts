import { whenReady } from '@/ui/webPage/page/whenReady'

interface Options {
  /** In lower case, as the site's own header writes it. */
  paperName: string
  /** Only the lists go without what the site puts above them. */
  hidesHeader: boolean
}

const headers =
  'header, [role="banner"], #header, [id*="header"], [class*="header"], [class*="navbar"], [class*="topbar"], nav'
const knownBlocks =
  'aside.c-pauta-header, .c-popup--politicas, #user_confirmation_email, #user_banner_email, .c-alerta'
/** Free HTML and promotions of the site's editors, for all of its pages. */
const promotions = 'section.o-section, .container-freehtml'
/** The page's own, the surest first. */
const headings = [
  '.c-secciones-opinion__cabecera__titulo, .c-secciones-opinion__titulo',
  '.c-columnista',
  'main h1',
  'h1',
]
const mostHidden = 10
const mostBlocks = 2

const style = `
.c-secciones-opinion.u-estructura{display:block!important;width:calc(100% - 36px)!important;max-width:1187px!important;margin:0 auto!important}
.c-secciones-opinion .u-estructura__cabecera{width:100%!important;margin-bottom:24px!important;padding:0!important}
.c-secciones-opinion__cabecera{display:flex!important;flex-direction:column!important;align-items:center!important;width:100%!important;height:auto!important;max-height:none!important;transform:none!important;inset:auto!important;padding:28px 24px 32px!important;text-align:center!important}
.c-secciones-opinion__cabecera__thumb{display:block!important;margin:0 auto!important}
.c-secciones-opinion__cabecera__titulo{width:100%!important;margin-top:17px!important;text-align:center!important}
.c-secciones-opinion__cabecera__compartir{margin:0 auto!important}
.c-secciones-opinion .u-estructura__cuerpo,.c-secciones-opinion .u-estructura__inferior{width:100%!important;margin:0!important;padding:0!important}`

/** The room that the site keeps for a header that is always in sight. */
const withoutHeader = `
html{overflow-x:hidden!important;scroll-padding-top:0!important}
html,body{margin-top:0!important;padding-top:0!important}`

/** The opinion pages bring the site's own header and a layout for wide screens: the app has a header already. */
export default function opinionPages({ paperName, hidesHeader }: Options): void {
  whenReady(() => {
    const sheet = document.createElement('style')
    sheet.textContent = hidesHeader ? style + withoutHeader : style
    document.head.append(sheet)
    if (!hidesHeader) return

    let left = mostHidden
    let blocksLeft = mostBlocks
    const hide = (element: HTMLElement) => {
      if (left <= 0 || element.style.display === 'none') return
      left--
      element.style.setProperty('display', 'none', 'important')
    }
    const findHeading = () => headings.map((each) => document.querySelector(each)).find(Boolean)
    const clean = () => {
      for (const block of document.querySelectorAll<HTMLElement>(knownBlocks))
        if (block.getBoundingClientRect().top < innerHeight * 0.55) hide(block)
      for (const header of document.querySelectorAll<HTMLElement>(headers))
        if (isSiteHeader(header, paperName)) hide(header)
      const heading = findHeading()
      if (!heading) return
      for (const block of document.querySelectorAll<HTMLElement>(promotions))
        if (isAbove(block, heading)) hide(block)
      for (const block of document.querySelectorAll<HTMLElement>('body > *'))
        if (blocksLeft > 0 && isAbove(block, heading) && isAboutPaper(block, paperName)) {
          blocksLeft--
          hide(block)
        }
    }
    // The page itself isn't scrolled to it: one that was just opened stands at its top.
    const liftHeading = () => {
      const heading = findHeading()
      if (!heading || heading.getBoundingClientRect().top + scrollY <= 140) return
      for (const block of document.querySelectorAll<HTMLElement>('body > *'))
        if (isEmptyRoom(block) && !block.contains(heading)) hide(block)
    }
    // Now, and for what the page adds while it loads. What moves up into the freed place stays.
    for (const later of [0, 150, 600])
      setTimeout(() => {
        clean()
        liftHeading()
      }, later)
    // Notices for readers show once the site knows them. Whoever has read on is not to lose their line.
    let coming: ReturnType<typeof setTimeout>
    const watcher = new MutationObserver(() => {
      clearTimeout(coming)
      coming = setTimeout(() => {
        if (scrollY < 1) clean()
        // What it has hidden itself is no news.
        watcher.takeRecords()
      }, 150)
    })
    const changes = { attributeFilter: ['class', 'style'], childList: true, subtree: true }
    setTimeout(() => watcher.observe(document.body, changes), 600)
  })
}

/** Wide, at the very top, and about the paper: not the heading of the page itself. */
function isSiteHeader(element: HTMLElement, paperName: string): boolean {
  const { top, width, height } = element.getBoundingClientRect()
  const isOnTop = width >= innerWidth * 0.6 && height >= 40 && height <= 420 && top <= innerHeight * 0.45
  if (!isOnTop || element.querySelector('h1') || element.closest('main, article')) return false
  const text = (element.textContent ?? '').toLowerCase()
  const isFixed = ['fixed', 'sticky'].includes(getComputedStyle(element).position)
  return isFixed || [paperName, 'suscr', 'iniciar sesión'].some((word) => text.includes(word))
}

const isAbove = (block: Element, heading: Element) =>
  !block.contains(heading) &&
  (block.compareDocumentPosition(heading) & Node.DOCUMENT_POSITION_FOLLOWING) !== 0

function isAboutPaper(block: HTMLElement, paperName: string): boolean {
  const { top, height } = block.getBoundingClientRect()
  const text = (block.textContent ?? '').toLowerCase()
  return top <= innerHeight / 2 && height >= 120 && text.includes(paperName) && !text.includes('cómo votar')
}

/** Where the site keeps a place for advertising that doesn't come. */
function isEmptyRoom(element: HTMLElement): boolean {
  const { top, height } = element.getBoundingClientRect()
  const hasContent = element.querySelector('img, video, iframe, canvas, svg') !== null
  return top <= 40 && height >= 160 && !hasContent && (element.textContent ?? '').trim().length < 8
}
