export interface Coordinates {
  readonly latitude: number
  readonly longitude: number
}

/** A place, and when somebody was there. */
export interface FormerPlace extends Coordinates {
  readonly at: number
}

/** `askable`: the system would still ask the reader. `off`: only its settings can change that. */
export type PositionPermission = 'granted' | 'askable' | 'off'

/** Where the reader is, as far as they want the app to know. */
export interface Position {
  permission(): Promise<PositionPermission>
  /** Lets the system ask the reader. */
  ask(): Promise<PositionPermission>
  /** For who has said no for good. Browsers let no page open them. */
  openSettings?(): Promise<void>
  /** The device itself can be told to find no positions, for no app. */
  isServiceOn(): Promise<boolean>
  /** To some hundred metres, or as well as it can. Rejects when it takes longer than `patience` milliseconds. */
  current(patience: number, options?: { isExact: boolean }): Promise<Coordinates>
  /** That may have been days ago. */
  lastKnown(): Promise<FormerPlace | undefined>
  /** The names of town and country, each empty where the device doesn't know it. Browsers know none at all. */
  placeOf?(place: Coordinates): Promise<{ city: string; country: string } | undefined>
}
