import type { UsageFeature } from './tags/usageFeatures'

export type EventParameters = Readonly<Record<string, string | number | boolean>>

export interface Screen {
  readonly name: string
  readonly screenClass: string
  /** Told word for word, where others are shortened. */
  readonly isNameKept?: boolean
  /** What is on it. */
  readonly about?: EventParameters
}

/** What a screen has told, each thing once. Who hears it, and in which words, is decided in `Audience`. */
export type Told = { readonly at: Date } & (
  | { readonly kind: 'event'; readonly name: string; readonly parameters: EventParameters }
  | { readonly kind: 'siteEvent'; readonly name: string; readonly parameters: EventParameters }
  | { readonly kind: 'campaign'; readonly name: string; readonly parameters: EventParameters }
  | { readonly kind: 'screen'; readonly screen: Screen }
  | { readonly kind: 'article'; readonly screen: Screen; readonly parameters: EventParameters }
  | { readonly kind: 'page'; readonly url: string; readonly title?: string }
  | { readonly kind: 'landing'; readonly url: string }
  | { readonly kind: 'property'; readonly name: string; readonly value: string }
  | { readonly kind: 'profile'; readonly properties: Readonly<Record<string, unknown>> }
  | { readonly kind: 'usage'; readonly feature: UsageFeature; readonly atLeast?: number }
)

type WithoutTime<T> = T extends unknown ? Omit<T, 'at'> : never
export type Telling = WithoutTime<Told>
