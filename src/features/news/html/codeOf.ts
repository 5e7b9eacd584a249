import type { HtmlToken } from './htmlTokens'

/** A token as it was written. */
export function codeOf(token: HtmlToken): string {
  switch (token.kind) {
    case 'text':
      return token.text
    case 'close':
      return `</${token.name}>`
    case 'open':
      return `<${token.name}${token.attributes}>`
    case 'unreadable':
      return `<${token.name}${token.attributes}>${token.content}</${token.name}>`
  }
}
