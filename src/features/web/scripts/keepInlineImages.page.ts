import { tellApp } from '@/ui/webPage/page/callHandler'
import { controls, labelOf } from './plainText'

const isImage = (value: unknown): value is string =>
  typeof value === 'string' && value.startsWith('data:image/') && value.includes(';base64,')

/** Web views can't save a picture that a page has drawn itself: "Descargar" hands it to the app. */
export default function keepInlineImages(): void {
  const keep = (dataUrl: string, source: string) =>
    tellApp('renderWebViewInlineImageDownload', { dataUrl, source, href: location.href })

  addEventListener(
    'click',
    (event) => {
      const control = (event.target as Element | null)?.closest?.(controls)
      const href = control?.getAttribute('href')
      if (!control || !isImage(href)) return
      if (!control.hasAttribute('download') && !labelOf(control).includes('descargar')) return
      event.preventDefault()
      event.stopPropagation()
      keep(href, 'download-click')
    },
    true,
  )
  const { click } = HTMLAnchorElement.prototype
  HTMLAnchorElement.prototype.click = function () {
    // One that the page has just made is no part of it: its click reaches nobody.
    if (isImage(this.href) && !this.isConnected) keep(this.href, 'HTMLAnchorElement.prototype.click')
    else click.call(this)
  }
  const open = window.open
  window.open = (address, ...rest) => {
    if (!isImage(address)) return open.call(window, address, ...rest)
    keep(address, 'window.open')
    return null
  }
}
