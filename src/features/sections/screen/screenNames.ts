import { capitalised } from '@/core/text/capitalised'

/** How the analytics know a section's page: "Section_Economia", "Subsection_Economia_Empresas". Tabs are always sections. */
export function sectionScreenName(path: string, isTab: boolean): string {
  if (!isTab && path.includes('/')) return `Subsection_${path.split('/').map(capitalised).join('_')}`
  return `Section_${path
    .split(' ')
    .map((word) => capitalised(word.toLowerCase()))
    .join(' ')}`
}
