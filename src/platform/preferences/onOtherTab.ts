/** Runs when another tab of this browser has changed what is kept under this name: a setting or a long text. */
export function onOtherTab(name: string, listener: () => void) {
  const keys = [`kovarelo.${name}`, `kovarelo-kept.${name}`]
  window.addEventListener('storage', ({ key }) => key !== null && keys.includes(key) && listener())
  // A page that the browser has kept for the way back heard nothing meanwhile.
  window.addEventListener('pageshow', ({ persisted }) => persisted && listener())
}
