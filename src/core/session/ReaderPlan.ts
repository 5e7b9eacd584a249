import { isJsonObject, trimmedText } from '@/core/text/json'

const tiers = ['free', 'basic', 'premium'] as const

/** What the reader subscribes to. */
export interface ReaderPlan {
  /** As the newspaper calls it: "Suscriptor Digital". */
  readonly label: string
  readonly tier: (typeof tiers)[number]
}

export function readerPlanFromJson(json: unknown): ReaderPlan | undefined {
  if (!isJsonObject(json)) return undefined
  const tier = tiers.find((each) => each === trimmedText(json.tier).toLowerCase()) ?? 'free'
  return { label: trimmedText(json.label), tier }
}
