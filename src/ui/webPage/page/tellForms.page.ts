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
    const target = read('target')
    if (!['', '_self', '_top', '_blank'].includes(target) || read('method').toLowerCase() !== 'post') return
    // Phones have no other window, and lose what was meant for one.
    if (target === '_blank') {
      button?.removeAttribute('formtarget')
      form.setAttribute('target', '_top')
    }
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
