import { tellApp } from '@/ui/webPage/page/callHandler'
import { whenReady } from '@/ui/webPage/page/whenReady'

const searchFields =
  'input[type="search"], input[name="q"], input[name*="search" i], input[id*="search" i], textarea[name*="search" i]'

/** Keeps the site's search inside the app, and tells what is searched for. */
export default function searchForm(): void {
  try {
    localStorage.setItem('webview', 'webview')
  } catch {
    // The page gets to know it by its address too.
  }
  const tell = (field: Element | null) => {
    const query = (field as HTMLInputElement | null)?.value.trim()
    if (query) tellApp('onSearchSubmit', { query })
  }
  // The site's own script may search at once and send no form. With one, the app takes both for the same search.
  addEventListener(
    'keydown',
    ({ key, isComposing, target }) => {
      const field = target as Element
      if (key === 'Enter' && !isComposing && field.matches?.(searchFields)) tell(field)
    },
    true,
  )
  addEventListener(
    'submit',
    (event) => {
      const form = event.target as HTMLFormElement
      tell(form.querySelector(searchFields))
      if (form.id !== 'searchForm') return
      event.preventDefault()
      const target = new URL(form.getAttribute('action') || '/buscar', location.href)
      for (const [name, value] of new FormData(form))
        if (typeof value === 'string' && value.trim() !== '') target.searchParams.append(name, value.trim())
      target.searchParams.delete('webview-ios')
      target.searchParams.set('webview', 'true')
      // As a link, since older browsers tell the app only of those.
      const link = Object.assign(document.createElement('a'), { href: target.href })
      form.append(link)
      link.click()
      link.remove()
    },
    true,
  )
  whenReady(() => {
    const form = document.getElementById('searchForm')
    form?.setAttribute('target', '_self')
    // Who comes here wants to write.
    const field = form?.querySelector<HTMLInputElement>(searchFields)
    if (field?.value === '') field.focus()
  })
}
