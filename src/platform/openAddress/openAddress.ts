import { isRefusedAddress } from './isRefusedAddress'
import type { OutsideApps } from './OutsideApps'

export const outsideApps: OutsideApps = {
  tellsFailure: false,
  canOpen: async (address) => !isRefusedAddress(address),
  async open(address) {
    if (isRefusedAddress(address)) return
    // A page opened from here must not be able to steer this one.
    if (/^https?:/i.test(address.trim())) window.open(address, '_blank', 'noopener,noreferrer')
    else window.location.assign(address)
  },
}
