import { capitalised } from '../text/capitalised'

const longestLabel = 100

/** Texts as the analytics services group them: "  Política Nacional " is "Politica nacional". */
export function formatAnalyticsLabel(text: string): string {
  const label = text
    .trim()
    .slice(0, longestLabel)
    .toLowerCase()
    .normalize('NFD')
    .replace(/[^a-z0-9 ]/g, '')
  return capitalised(label)
}
