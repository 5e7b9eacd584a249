import { figureOf } from '@/core/text/figureOf'
import { isJsonObject, parseJsonLeniently } from '@/core/text/json'

/** For builds that don't come from a store: which version there is, and where. */
export interface NonProdUpdateConfig {
  readonly latest: string
  readonly minSupported: string
  readonly downloadUrl: string
}

/** Nothing, unless the text says all three for this build. */
export function parseFlavorUpdateConfig(text: string, flavor: string): NonProdUpdateConfig | undefined {
  const published = parseJsonLeniently(text)
  const entry = isJsonObject(published) ? published[flavor] : undefined
  if (!isJsonObject(entry)) return undefined
  const first = (...keys: string[]) => keys.map((key) => figureOf(entry[key]).trim()).find(Boolean)
  const latest = first('latest', 'latestVersion', 'latest_version')
  const minSupported = first('minSupported', 'min_supported', 'minSupportedVersion')
  const downloadUrl = first('downloadUrl', 'download_url', 'url')
  return latest && minSupported && downloadUrl ? { latest, minSupported, downloadUrl } : undefined
}
