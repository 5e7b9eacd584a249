import { makeAutoObservable } from 'mobx'
import type { ReaderSession } from '@/core/session/ReaderSession'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'

const termsKey = 'chatbot_terms_accepted'

/** The assistant answers readers who have an account and have accepted its terms. */
export class ChatbotAccessProvider {
  private termsAccepted = false
  /** The reader has put them off: nobody asks again before they ask something. */
  private areTermsPutOff = false

  constructor(
    private readonly session: Pick<ReaderSession, 'isSignedIn'>,
    private readonly preferences: Pick<SharedPreferencesService, 'getBool' | 'setBool'>,
  ) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
    this.load()
  }

  /** What the reader has to do before they can ask. */
  get isMissing(): 'account' | 'terms' | undefined {
    if (!this.session.isSignedIn) return 'account'
    return this.termsAccepted ? undefined : 'terms'
  }

  /** Whether the assistant's home says so by itself. */
  get isToldAtOnce(): boolean {
    return this.isMissing === 'account' || !this.areTermsPutOff
  }

  putTermsOff() {
    this.areTermsPutOff = true
  }

  acceptTerms() {
    this.termsAccepted = true
    void this.preferences.setBool(termsKey, true)
  }

  /**
   * Somebody else reads: what they have accepted stands with what is theirs. Without a reader nobody has, whatever waits
   * for the last one, or the next one's question would go out before it is known who asks.
   */
  load() {
    this.areTermsPutOff = false
    this.termsAccepted = this.session.isSignedIn && (this.preferences.getBool(termsKey) ?? false)
  }
}
