import { isJsonObject, parseJsonLeniently, trimmedText } from '@/core/text/json'
import { parseTextList } from '@/core/text/textList'
import { isWebLink, parseLink } from '@/navigation/links/parseLink'

/** Where the readers' debates are, as the newsroom publishes it. */
export interface LogoraCommentsConfig {
  /** Stands for the article's page where that has no address of its own. */
  readonly baseUrl: string
  readonly shortname: string
  readonly resourceName: string
  /** Whose pages belong to the debate: ".debates.example" and all below it. */
  readonly allowedHostSuffixes: readonly string[]
  /** The height that is kept free before the debate has told its own. */
  readonly initialHeight: number
  /** Fills the page with the debate. */
  readonly scriptUrl: string
  /** The debate's rules for those who write, where they don't lie beside the script. */
  readonly charterUrl?: string
}

/** What is missing or can't be read is as in `otherwise`. */
export function readLogoraCommentsConfig(
  text: string,
  otherwise: LogoraCommentsConfig,
): LogoraCommentsConfig {
  const fields = parseJsonLeniently(text.trim())
  if (!isJsonObject(fields)) return otherwise
  const { allowed_host_suffixes: written } = fields
  const suffixes = parseTextList(Array.isArray(written) ? JSON.stringify(written) : trimmedText(written))
  const height = Number(trimmedText(fields.initial_height) || Number.NaN)
  return {
    baseUrl: webAddress(fields.base_url) || otherwise.baseUrl,
    shortname: trimmedText(fields.shortname) || otherwise.shortname,
    resourceName: trimmedText(fields.resource_name) || otherwise.resourceName,
    allowedHostSuffixes: suffixes.length > 0 ? suffixes : otherwise.allowedHostSuffixes,
    initialHeight: height > 0 && Number.isFinite(height) ? height : otherwise.initialHeight,
    scriptUrl: webAddress(fields.script_url) || otherwise.scriptUrl,
    charterUrl: webAddress(fields.charter_url) || otherwise.charterUrl,
  }
}

/** Nothing for what is no page of the web. */
function webAddress(value: unknown): string {
  const text = trimmedText(value)
  const link = parseLink(text)
  return link && isWebLink(link) ? text : ''
}

export const charterOf = ({ scriptUrl, charterUrl }: LogoraCommentsConfig) =>
  charterUrl ?? new URL('/es/blog-posts/moderacion', scriptUrl).href
