import { decodeEntities } from '@/core/text/entities'
import { htmlTokens } from './htmlTokens'

export type Attributes = ReadonlyMap<string, string>

const attributePattern = /([^\s"'<>/=]+)(?:\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"'<>]+)))?/g

/** What stands in a tag behind its name, by names in lower case. As in browsers, the first of two counts. */
export function attributesOf(text: string): Attributes {
  const found = new Map<string, string>()
  for (const [, name = '', double, single, bare] of text.matchAll(attributePattern)) {
    const key = name.toLowerCase()
    if (!found.has(key)) found.set(key, decodeEntities(double ?? single ?? bare ?? ''))
  }
  return found
}

/** The frames in a piece of HTML. */
export function framesIn(html: string): Attributes[] {
  return htmlTokens(html).flatMap((token) =>
    token.kind === 'unreadable' && token.name === 'iframe' ? attributesOf(token.attributes) : [],
  )
}
