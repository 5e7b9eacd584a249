import type { AdsSdk } from './AdsSdk'

/** In browsers the newspaper fills its slots itself. */
export const openAdsSdk = (): AdsSdk | undefined => undefined
