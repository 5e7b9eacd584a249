import { SmallWindow } from '@/features/video/smallWindow/SmallWindow'
import type { VideoServices } from '@/features/video/VideoScope'
import { outsideApps } from '@/platform/openAddress/openAddress'
import type { Services } from './Services'

/** What films get from the app. */
export function videoServices({ environment, site, soundFloor }: Services): VideoServices {
  return {
    floor: soundFloor,
    smallWindow: new SmallWindow(),
    playerOrigin: environment.get('VIDEO_PLAYER') ?? site.origin,
    home: site.origin,
    openOutside: (address) => void outsideApps.open(address),
  }
}
