import { serviceScope } from '@/ui/serviceScope'
import type { AdsDesk } from './AdsDesk'

export const [AdsScope, useAds] = serviceScope<AdsDesk>('Ads')
