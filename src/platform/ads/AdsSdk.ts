import type { ReactNode } from 'react'

/** Why an advertising service has no banner for a slot; code 3 means that it has nothing to show. */
export interface AdFailure {
  readonly code: number
  readonly domain: string
  readonly message: string
}

export interface BannerListener {
  onLoaded(): void
  onFailedToLoad(failure: AdFailure): void
}

/** One advertisement of 300 by 250 points. */
export interface BannerAd {
  load(): void
  dispose(): void
  /** Some load only once this is drawn: it stands behind the placeholder until then. */
  readonly view: ReactNode
}

/** An advertising service. */
export interface AdsSdk {
  initialise(): Promise<unknown>
  createBanner(adUnitId: string, listener: BannerListener): BannerAd
}

export const bannerSize = { width: 300, height: 250 } as const
