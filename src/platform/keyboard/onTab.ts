/** Somebody goes from control to control by keyboard. Answers with the way to end it. */
export function onTab(hear: () => void): () => void {
  const onKeyDown = ({ key }: KeyboardEvent) => key === 'Tab' && hear()
  document.addEventListener('keydown', onKeyDown)
  return () => document.removeEventListener('keydown', onKeyDown)
}
