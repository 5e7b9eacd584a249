import type { ComponentType } from 'react'
import type { Late } from '@/core/async/Late'
import { serviceScope } from '@/ui/serviceScope'
import type { AdsDesk } from './AdsDesk'
import type { BannerAdPlaceProps } from './BannerAdPlace'

export interface Ads {
  desk: AdsDesk
  /** What fills the box of a slot. */
  Place: ComponentType<BannerAdPlaceProps>
  /** Observable. */
  isSignedIn: () => boolean
  /** Where the bulletin is to be found: a section of the home, or a tab of the bottom bar. Observable. */
  bulletin: () => string
}

/** Comes once the page around the slots stands. */
export const [AdsScope, useAds] = serviceScope<Late<Ads>>('Ads')
