/** Which voice reads the page. */
export function speakIn(language: string) {
  document.documentElement.lang = language
}
