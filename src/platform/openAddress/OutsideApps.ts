/** Opens addresses in other apps: the phone's browser, mail, the telephone. */
export interface OutsideApps {
  /** False when nothing on the device opens it, and for every refused address. */
  canOpen(address: string): Promise<boolean>
  /** Rejects when nothing took the address, where `tellsFailure`; a browser never knows what became of one. */
  open(address: string): Promise<void>
  readonly tellsFailure?: boolean
}
