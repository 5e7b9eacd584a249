/** Brings each new bulletin to whoever has the page before them. What they have opened or scrolled stays as it is. */
export default function renewResults({ pause, parts }: { pause: number; parts: readonly string[] }): void {
  async function renew(): Promise<void> {
    if (document.hidden) return
    try {
      const answer = await fetch(document.baseURI)
      if (!answer.ok) return
      const next = new DOMParser().parseFromString(await answer.text(), 'text/html')
      for (const part of parts) {
        const [old, renewed] = [document, next].map((page) => page.querySelector(part))
        if (old && renewed && old.innerHTML !== renewed.innerHTML) old.innerHTML = renewed.innerHTML
      }
    } catch {
      // The next one is on its way.
    }
  }
  setInterval(renew, pause)
  document.addEventListener('visibilitychange', renew)
}
