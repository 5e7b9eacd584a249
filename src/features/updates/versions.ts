/** "2.5.0+123" or "v2.5.0 (123)": what a build says of itself, and what the newsroom writes. */
export interface AppVersion {
  readonly components: readonly number[]
  readonly build: number
}

export function parseAppVersion(text: string): AppVersion | undefined {
  const [core = '', build = ''] = text.replaceAll(' ', '').split('+')
  const numbers = core
    .toLowerCase()
    .replace(/^v/, '')
    .replace(/^(.+?)\(.*/, '$1')
    .split('.')
  if (!numbers.every(isInteger)) return undefined
  const inParentheses = /\((\d+)\)/.exec(text)?.[1] ?? '0'
  return { components: numbers.map(Number), build: Number(isInteger(build) ? build : inParentheses) }
}

/** Below zero when the first is older. A missing component counts as 0; the build decides between equal ones. */
export function compareAppVersions(a: AppVersion, b: AppVersion): number {
  for (let index = 0; index < Math.max(a.components.length, b.components.length); index++) {
    const difference = (a.components[index] ?? 0) - (b.components[index] ?? 0)
    if (difference !== 0) return difference
  }
  return a.build - b.build
}

/** No, where one of them is no version. */
export function isVersionLower(version: string, than: string): boolean {
  const [a, b] = [parseAppVersion(version), parseAppVersion(than)]
  return a !== undefined && b !== undefined && compareAppVersions(a, b) < 0
}

const isInteger = (text: string) => /^[+-]?\d+$/.test(text)
