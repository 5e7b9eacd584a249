import { whenReady } from '@/ui/webPage/page/whenReady'

/** The site's filters by date and kind are made for a mouse: here they are the phone's own. */
export default function searchFilters(): void {
  whenReady(() => {
    const form = document.getElementById('searchForm')
    const shown = document.getElementById('dateRange')
    if (form && shown instanceof HTMLInputElement) replaceDateField(form, shown)
    const kinds = document.querySelector('.c-filtro__contenido')
    if (kinds) replaceKinds(kinds)
  })
}

const asRead = (date: string) => date.split('-').reverse().join('/')

function replaceDateField(form: HTMLElement, shown: HTMLInputElement) {
  const sent = document.createElement('input')
  sent.type = 'hidden'
  sent.name = shown.name || 'dateSearch'
  shown.removeAttribute('name')
  shown.readOnly = true
  const picker = document.createElement('input')
  picker.type = 'date'
  picker.tabIndex = -1
  picker.setAttribute('aria-hidden', 'true')
  // With smaller letters an iPhone would enlarge the page around it.
  picker.style.cssText =
    'position:absolute;width:1px;height:1px;min-height:0;opacity:0;pointer-events:none;font-size:16px'
  const choose = (date: string) => {
    sent.value = date
    picker.value = date
    shown.value = date && asRead(date)
  }
  picker.onchange = () => choose(picker.value)
  shown.addEventListener('click', () => {
    // An iPhone's calendar belongs to whatever has the focus: there `showPicker` does nothing for dates.
    if (CSS.supports('-webkit-touch-callout', 'none')) picker.focus()
    else if (picker.showPicker) picker.showPicker()
    else picker.click()
  })
  shown.after(picker)
  form.append(sent)
  // The site's own button for that empties the field that it knows.
  form.addEventListener('formdata', ({ formData }) => shown.value === '' && formData.delete(sent.name))
  const given = new URLSearchParams(location.search).get('dateSearch') ?? ''
  choose(/^\d\d\/\d\d\/\d{4}$/.test(given) ? given.split('/').reverse().join('-') : given)
}

function replaceKinds(filter: Element) {
  const toggle = filter.querySelector('.dropdown__selected[data-type="toggle"]')
  if (!toggle || !filter.querySelector('.c-filtro__contenido--check')) return
  addEventListener(
    'click',
    (event) => {
      const target = event.target as Element
      if (toggle.contains(target)) {
        event.stopPropagation()
        filter.classList.toggle('open')
      } else if (!filter.contains(target)) filter.classList.remove('open')
    },
    true,
  )
  const boxes = [...filter.querySelectorAll<HTMLInputElement>('input[name="articleTypes"]')]
  const all = boxes.find(({ value }) => value === 'all')
  const kinds = boxes.filter((box) => box !== all)
  const checkAll = (checked: boolean) => {
    for (const box of boxes) box.checked = checked
  }
  filter.addEventListener('change', ({ target }) => {
    if (target === all) checkAll(all!.checked)
    // A search for nothing finds nothing.
    if (!kinds.some(({ checked }) => checked)) checkAll(true)
    else if (all) all.checked = kinds.every(({ checked }) => checked)
  })
}
