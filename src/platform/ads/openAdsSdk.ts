import type { AdsSdk } from './AdsSdk'

/** Browsers get the newsroom's advertisements. */
export const openAdsSdk = (): AdsSdk | undefined => undefined
