const nothingToSay = /^[\s\d.,!?;:\-+()[\]/*=<>|&"%$]+$/
const address = /^https?:\/\//i

/** Numbers, signs and addresses are the same in every language. */
export function isTranslatableText(text: string): boolean {
  const trimmed = text.trim()
  return trimmed.length >= 2 && !nothingToSay.test(trimmed) && !address.test(trimmed)
}

/** A text between the blanks around it, which no translator may lose. */
export function splitBlanks(text: string): [before: string, core: string, after: string] {
  const core = text.trim()
  const start = text.indexOf(core)
  return [text.slice(0, start), core, text.slice(start + core.length)]
}
