/** Now, and when what the page puts in place has pushed it down again. */
export default function scrollToTop(): void {
  const toTop = () => window.scrollTo({ top: 0, behavior: 'instant' as ScrollBehavior })
  for (const later of [0, 160, 420, 800]) setTimeout(toTop, later)
}
