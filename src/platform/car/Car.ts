/** Which maker's system draws the screen of the car. */
export type CarSystem = 'android_auto' | 'carplay'

/** The screen of a car. It and the app call each other by name; what goes over the line is plain data. */
export interface Car {
  readonly system: CarSystem
  /** Who answers the car. What it asked before is answered then. */
  answer(ask: (method: string, details: unknown) => unknown): void
  /** Rejects when the car doesn't understand, or is gone. */
  call(method: string, details?: object): Promise<unknown>
}
