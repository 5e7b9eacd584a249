/**
 * Browsers leave a strip as it is when they see a little of what takes the focus there. Whoever moves by keyboard sees
 * all of it. Answers with the way to end it.
 */
export function showFocus(): () => void {
  let shown = document.activeElement
  const onKeyDown = () =>
    requestAnimationFrame(() => {
      const focused = document.activeElement
      if (focused === shown) return
      shown = focused
      // In a frame the browser shows what has the focus there.
      if (focused && !focused.matches('iframe'))
        focused.scrollIntoView({ block: 'nearest', inline: 'nearest' })
    })
  document.addEventListener('keydown', onKeyDown, true)
  return () => document.removeEventListener('keydown', onKeyDown, true)
}
