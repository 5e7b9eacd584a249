import { hashUserIdFromEmail } from '@/core/session/hashUserIdFromEmail'
import type { ReaderSession } from '@/core/session/ReaderSession'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'

const key = 'playlist_audio_migration_done'

/** Which readers of this device have their list from earlier versions already. Outlasts their signing out. */
export class MigrationMarks {
  private readonly begun = new Set<string>()

  constructor(
    private readonly session: Pick<ReaderSession, 'reader'>,
    private readonly preferences: Pick<SharedPreferencesService, 'getTextList' | 'setTextList'>,
  ) {}

  /** False when there is nothing left to do for this reader, or it was tried since the app was started. */
  begin(): boolean {
    const reader = this.pseudonym
    if (this.done.includes(reader) || this.begun.has(reader)) return false
    this.begun.add(reader)
    return true
  }

  /** Nobody has answered, or its reader has left meanwhile: the next look at the list tries it again. */
  postpone() {
    this.begun.clear()
  }

  close() {
    const { done, pseudonym } = this
    if (!done.includes(pseudonym)) void this.preferences.setTextList(key, [...done, pseudonym])
  }

  private get done() {
    return this.preferences.getTextList(key) ?? []
  }

  private get pseudonym() {
    return hashUserIdFromEmail(this.session.reader?.email ?? '')
  }
}
