/** Runs when another tab of this browser has changed what is kept under this key. */
export function onOtherTab(key: string, listener: () => void) {
  window.addEventListener('storage', (event) => event.key === `kovarelo.${key}` && listener())
}
