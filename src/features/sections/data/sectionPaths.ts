/** "/economia/" and "economia" are one section. */
export function normalizeSectionPath(path: string): string {
  return path.trim().replace(/^\/|\/$/g, '')
}

/** The travel section and its parts read like a magazine. `travelPath` is where this build keeps its boards. */
export function isTravelSection(path: string, travelPath = ''): boolean {
  const section = normalizeSectionPath(path)
  const ownPath = normalizeSectionPath(travelPath)
  return /^vida\/viajar(-|$)/.test(section) || (ownPath !== '' && section === ownPath)
}

const electionsPath = 'politica/elecciones-colombia-2026'

export const isElectionsSection = (path: string) => normalizeSectionPath(path) === electionsPath

/** A part of a section: one list without boards. */
export function isSubsection(path: string, travelPath = ''): boolean {
  const section = normalizeSectionPath(path)
  return section.includes('/') && !isElectionsSection(section) && !isTravelSection(section, travelPath)
}

/** Where a section's news are kept: the travel section may have moved in this build. */
export function feedPathOf(path: string, travelPath = ''): string {
  const section = normalizeSectionPath(path)
  return section === 'vida/viajar' ? normalizeSectionPath(travelPath) || section : section
}
