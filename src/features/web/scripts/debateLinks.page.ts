import { tellApp } from '@/ui/webPage/page/callHandler'
import { plainText } from './plainText'

const footerLinks = [
  'carta de moderacion',
  'sugerir una mejora',
  'terminos de servicio',
  'desarrollado por logora',
]
const interactive = 'a,button,[role="button"],[role="link"]'

/** The links below a debate only work in a browser's window of their own: the app decides where they open. */
export default function debateLinks(): void {
  addEventListener(
    'click',
    (event) => {
      const link = (event.target as Element | null)?.closest?.<HTMLAnchorElement>(interactive)
      const text = plainText(link?.textContent)
      if (!link || !footerLinks.includes(text)) return
      const url = link.href || link.getAttribute('data-href') || ''
      if (!url) return
      event.preventDefault()
      event.stopPropagation()
      tellApp('logoraNavigate', { url, text, target: link.target })
    },
    true,
  )
}
