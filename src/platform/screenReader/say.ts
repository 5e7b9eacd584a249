/** Until a screen reader has taken notice of an empty place, it doesn't tell what comes there. */
const notice = 100
/** Afterwards nobody shall come upon old news. */
const lasts = 5_000
let place: HTMLElement | undefined
let timer: ReturnType<typeof setTimeout> | undefined

/** For what readers see without any words for it. */
export function say(text: string) {
  place ??= makePlace()
  // Behind an open dialog nothing is heard.
  const dialog = [...document.querySelectorAll('dialog[open]')].at(-1)
  const home = dialog ?? document.body
  if (place.parentNode !== home) home.append(place)
  clearTimeout(timer)
  place.textContent = ''
  const show = (words: string) => {
    place!.textContent = words
  }
  timer = setTimeout(() => {
    show(text)
    timer = setTimeout(show, lasts, '')
  }, notice)
}

function makePlace(): HTMLElement {
  const made = document.createElement('div')
  made.setAttribute('role', 'status')
  made.style.cssText = 'position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)'
  return made
}
