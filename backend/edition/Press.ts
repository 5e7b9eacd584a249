import { Addresses } from './Addresses'
import { ItemWriter } from './articleItem'
import { type Content, Edition } from './Edition'

/** What a page or feed is made with: today's edition, written for a reader who came by one origin. */
export class Press {
  readonly edition: Edition
  readonly addresses: Addresses
  readonly writer: ItemWriter

  constructor(content: Content, now: Date, origin: string, outside?: string) {
    this.edition = new Edition(content, now)
    this.addresses = new Addresses(origin, outside)
    this.writer = new ItemWriter(this.edition, this.addresses)
  }
}
