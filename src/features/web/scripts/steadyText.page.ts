import { whenReady } from '@/ui/webPage/page/whenReady'

/** iPhones enlarge the texts of wide tables as they see fit: the page of the results has chosen its sizes itself. */
export default function steadyText(): void {
  const style = document.createElement('style')
  style.textContent = 'html,body{-webkit-text-size-adjust:100% !important}'
  document.documentElement.append(style)
  whenReady(() => {
    if (document.querySelector('meta[name="viewport"]')) return
    const viewport = document.createElement('meta')
    viewport.name = 'viewport'
    viewport.content = 'width=device-width,initial-scale=1'
    document.head.append(viewport)
  })
}
