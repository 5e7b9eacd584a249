import { tellApp } from './callHandler'
import { watchTaps } from './watchTaps'

/**
 * Of a form that is sent by POST an iPhone knows the address alone, and Android tells nothing at all: the page says that it
 * goes. One that a page sends without a touch is its own doing.
 */
export default function tellForms(): void {
  const isAtTap = watchTaps()
  const tell = (form: HTMLFormElement, button?: HTMLElement | null) => {
    // As it is written: a field may be called "action" too.
    const read = (name: string) => button?.getAttribute(`form${name}`) ?? form.getAttribute(name) ?? ''
    const isForThisWindow = ['', '_self', '_top'].includes(read('target'))
    if (isForThisWindow && read('method').toLowerCase() === 'post')
      tellApp('formIsSent', new URL(read('action') || location.href, document.baseURI).href)
  }
  addEventListener('submit', (event) => {
    if (!event.defaultPrevented) tell(event.target as HTMLFormElement, event.submitter)
  })
  const { submit } = HTMLFormElement.prototype
  HTMLFormElement.prototype.submit = function () {
    if (isAtTap()) tell(this)
    submit.call(this)
  }
}
