/** Whatever can be told to be quiet. */
export interface Speaker {
  pause(): void
}

/** Gets what to do when something sounds elsewhere, and gives the way to say so there. */
type Neighbours = (onCall: () => void) => () => void

/** Only one may be heard at a time, in all tabs: who begins to sound takes the floor from the one before. */
export class SoundFloor {
  private speaker?: Speaker
  private tellNeighbours?: () => void

  constructor(private readonly neighbours: Neighbours = () => () => {}) {}

  take(speaker: Speaker): void {
    const before = this.speaker
    if (before === speaker) return
    this.speaker = speaker
    before?.pause()
    // Whoever has never sounded has nobody to listen for.
    this.tellNeighbours ??= this.neighbours(this.giveWay)
    this.tellNeighbours()
  }

  leave(speaker: Speaker): void {
    if (this.speaker === speaker) this.speaker = undefined
  }

  private readonly giveWay = () => {
    const { speaker } = this
    this.speaker = undefined
    speaker?.pause()
  }
}
