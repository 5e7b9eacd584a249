/** Where the spoken version of an article lies; "" when the article can't have one. */
export function audioUrlWithWav(audioBaseUrl: string, id: number | undefined): string {
  return id === undefined || id < 1 || audioBaseUrl === '' ? '' : `${audioBaseUrl}${id}.wav`
}
