/** Browsers may say that they do and refuse them all the same: only a try tells. */
export function keepsCookies(): boolean {
  const trial = 'kovarelo_trial=1'
  // biome-ignore lint/suspicious/noDocumentCookie: the newer interface is missing in most browsers
  document.cookie = `${trial}; path=/; max-age=5; samesite=strict`
  return document.cookie.includes(trial)
}
