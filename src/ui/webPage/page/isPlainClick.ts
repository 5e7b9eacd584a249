/** With these keys, or the middle button, readers want a tab or a window of its own: that is the browser's affair. */
export const isPlainClick = ({ button, ctrlKey, metaKey, shiftKey }: MouseEvent) =>
  button === 0 && !ctrlKey && !metaKey && !shiftKey
