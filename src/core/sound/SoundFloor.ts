/** Whatever can be told to be quiet. */
export interface Speaker {
  pause(): void
}

/** Only one may be heard at a time: who begins to sound takes the floor from the one before. */
export class SoundFloor {
  private speaker?: Speaker

  take(speaker: Speaker): void {
    const before = this.speaker
    if (before === speaker) return
    this.speaker = speaker
    before?.pause()
  }

  leave(speaker: Speaker): void {
    if (this.speaker === speaker) this.speaker = undefined
  }
}
