import type { PhoneWindow } from './PhoneWindow'

/** Browsers keep their own windows. */
export function openPhoneWindow(): PhoneWindow | undefined {
  return undefined
}
