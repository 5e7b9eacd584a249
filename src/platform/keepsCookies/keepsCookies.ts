/** Browsers may say that they do and refuse them all the same: only a try tells. */
export function keepsCookies(): boolean {
  const trial = 'kovarelo_trial=1'
  const write = (seconds: number) => {
    // biome-ignore lint/suspicious/noDocumentCookie: the newer interface is missing in most browsers
    document.cookie = `${trial}; path=/; max-age=${seconds}; samesite=strict`
  }
  write(5)
  const isKept = document.cookie.includes(trial)
  write(0)
  return isKept
}
