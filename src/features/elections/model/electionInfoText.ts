/** What the card about voting says when the editors have left it open. */
const usual = {
  title: 'Lo que debe saber para votar',
  subtitle: 'este domingo 8 de marzo por el Congreso y las consultas interpartidistas.',
}

/** The first line is the title, all others what stands below it. */
export function electionInfoText(lines: readonly string[]): { title: string; subtitle: string } {
  const [title = '', ...others] = lines.map((line) => line.replace(/\u200B/g, '').trim())
  return { title: title || usual.title, subtitle: others.filter(Boolean).join(' ') || usual.subtitle }
}
