export interface Letter {
  to: string
  subject: string
  text: string
  /**
   * The one thing to do, as a button. Without a host: the one that a request names may be somebody else's, who would
   * get the key in the address.
   */
  link?: { text: string; path: string }
  at: Date
}

const kept = 100

/** Letters that a true newspaper would send. Here they stay, for whoever tries the app. */
export class Outbox {
  private letters: Letter[] = []

  constructor(private readonly clock: () => Date) {}

  send(letter: Omit<Letter, 'at'>): void {
    this.letters = [{ ...letter, at: this.clock() }, ...this.letters].slice(0, kept)
  }

  /** Newest first. */
  list(): readonly Letter[] {
    return this.letters
  }
}
