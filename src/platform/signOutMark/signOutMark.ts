const name = 'kovarelo_left'
const lasts = 90 * 86_400

const write = (value: string, seconds: number) => {
  const secure = location.protocol === 'https:' ? '; secure' : ''
  // biome-ignore lint/suspicious/noDocumentCookie: the newer interface is missing in most browsers
  document.cookie = `${name}=${value}; path=/; max-age=${seconds}; samesite=strict${secure}`
}

/**
 * Says that the reader has left. The session itself is a cookie that only the newsroom can take away, and without a
 * network it hears of no sign-out: with this mark beside it, none of its pages know anybody.
 */
export const signOutMark = {
  isSet: () => document.cookie.split(/; */).includes(`${name}=1`),
  set: () => write('1', lasts),
  clear: () => write('', 0),
}
