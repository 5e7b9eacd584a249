import { makeAutoObservable, runInAction } from 'mobx'
import { log } from '@/core/diagnostics/log'
import type { Connection } from '@/core/network/connection/Connection'
import { ApiException } from '@/core/network/failures/ApiException'
import { forSameReader } from '@/core/session/forSameReader'
import type { KeptSession } from '@/core/session/KeptSession'
import { type ClubUser, readStoredClubUser } from '@/core/storage/ClubUser'
import type { SecureSessionStorage } from '@/core/storage/SecureSessionStorage'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import type { UserProfile } from '@/core/storage/UserProfile'
import { parseJsonLeniently } from '@/core/text/json'
import { minutes } from '@/core/time/durations'
import type { ClubPartnerRepository, FullName, Identity } from '../data/ClubPartnerRepository'
import { isRefusal } from '../data/isRefusal'
import { NothingTold } from '../data/knownData'
import { type ClubDocument, clubUserToText, documentIn, isSameDocument } from './ClubUser'
import { typeDocumentFromText } from './documents'

interface Needs {
  partners: Pick<ClubPartnerRepository, 'getPartnerSegment' | 'updateMainUser' | 'join'>
  session: Pick<KeptSession, 'isSignedIn' | 'reader' | 'changeReader'>
  /** Asks the account for the reader's newest data. */
  renewAccount: () => Promise<unknown>
  secrets: Pick<SecureSessionStorage, 'get' | 'set' | 'setAll'>
  preferences: Pick<SharedPreferencesService, 'getText' | 'setText' | 'getBool' | 'setBool' | 'remove'>
  connection: Pick<Connection, 'reloadOnReturn'>
}

/** What a reader has to do before the club knows them. */
export type ClubAccess = 'signIn' | 'identify' | 'activate' | 'member'

/** What the account had before the club was asked about a document. */
interface Former extends Identity {
  /** The club hasn't answered yet, and the reader goes by the new one until it says no. */
  isAwaited?: boolean
}

const userKey = 'userCB'
const loggedInKey = 'isLoggedInCB'
/** For so long nobody asks again who somebody is. */
const freshFor = 10 * minutes
const newcomer: ClubUser = { namePartner: '', segmentId: 1 }

/**
 * Who of the readers is a member of the club. Their account says who they are; what kind of member that is the club says,
 * and the device remembers it until they sign out.
 */
export class ClubAuthProvider {
  isBusy = false
  private stored: ClubUser | undefined
  private running: { wish: string; end: Promise<void> } | undefined
  private stopWaiting = () => {}
  /** When the club has last spoken about somebody's document. */
  private heardAt = 0

  constructor(private readonly needs: Needs) {
    this.stored = readStoredClubUser(needs.preferences.getText(userKey))
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  /** By this the club knows the reader. */
  get document(): ClubDocument | undefined {
    return documentIn(this.needs.session.reader) ?? (this.stored && this.known)
  }

  /** Nothing for whoever is no member. */
  get user(): ClubUser | undefined {
    const { document, known, stored } = this
    const { isSignedIn, reader } = this.needs.session
    if (!isSignedIn || !document || !stored?.segmentId || !isSameDocument(document, known)) return undefined
    return { ...stored, namePartner: reader?.firstName || stored.namePartner, lastName: reader?.lastName }
  }

  get isClubUserLoggedIn(): boolean {
    return this.user !== undefined
  }

  get access(): ClubAccess {
    const { session, preferences } = this.needs
    if (!session.isSignedIn) return 'signIn'
    if (!this.user) return 'identify'
    return preferences.getBool(loggedInKey) === false ? 'activate' : 'member'
  }

  /** They have asked to be a member, and have to wait. */
  get hasJoined(): boolean {
    return this.needs.secrets.get('clubRequest') !== ''
  }

  async join(document: ClubDocument, names: FullName): Promise<void> {
    await this.needs.partners.join(document, names)
    this.needs.secrets.set('clubRequest', document.number)
  }

  /**
   * Asks the club who has this document. It must be the reader's own: their account takes none that is somebody
   * else's, and then the club isn't even asked. Rejects with what the reader is to be told.
   */
  authenticate(document: ClubDocument): Promise<void> {
    return this.inTurn(`${document.type.id} ${document.number}`, () => this.identify(document))
  }

  /** Without a question, by what stands in the account: at each start, and when that has changed. */
  followReader(): Promise<void> {
    const follow = async () => {
      this.stopWaiting()
      if (this.former && !this.former.isAwaited && !(await this.takeBack())) return
      const { document } = this
      if (document) await this.identify(document)
    }
    return this.inTurn(`follow ${this.document?.number}`, follow).catch((error) =>
      log.debug(`AUTH_CB: ${error}`),
    )
  }

  /** The reader is here again: on another device, or by the club, they may have become another kind of member. */
  async renew(): Promise<void> {
    const isKnown = this.isClubUserLoggedIn || this.hasJoined
    if (!isKnown || this.isBusy || Date.now() - this.heardAt < freshFor) return
    await this.needs.renewAccount().catch((error) => log.debug(`AUTH_CB: ${error}`))
    await this.followReader()
  }

  /**
   * The member corrects their own data. Kind and number of the document change together, on the device, in the account
   * and in the club, or nowhere. Rejects with what the reader is to be told.
   */
  correct(document: ClubDocument, names: FullName): Promise<void> {
    return this.inTurn(JSON.stringify([document, names]), async () => {
      const { reader } = this.needs.session
      const { known, stored } = this
      if (!reader || !stored) throw new ApiException('Identifícate primero en el club.')
      this.stopWaiting()
      await this.tellAccount(reader, document, names)
      try {
        const isKnown = isSameDocument(document, known)
        const member = isKnown ? stored : await this.needs.partners.getPartnerSegment(document)
        // New names don't confirm a document that the club has yet to speak about.
        this.settle(reader, document, member, { names, isAwaited: isKnown && this.former?.isAwaited })
      } catch (error) {
        await this.takeBack()
        throw error
      }
    })
  }

  /** Somebody has left: nothing of theirs is for the next reader. */
  forget() {
    this.stopWaiting()
    this.stored = undefined
    this.running = undefined
    this.isBusy = false
  }

  /** The document that the club has spoken about. When nothing is stored beside it, that was a no. */
  private get known(): ClubDocument | undefined {
    const { secrets } = this.needs
    const type = typeDocumentFromText(secrets.get('documentType'))
    const number = secrets.get('documentNumber').trim()
    return type && number ? { type, number } : undefined
  }

  private get former(): Former | undefined {
    return parseJsonLeniently(this.needs.secrets.get('accountBeforeClub')) as Former | undefined
  }

  /** One thing after another; whoever wishes for the same meanwhile gets the same outcome. */
  private inTurn(wish: string, step: () => Promise<void>): Promise<void> {
    if (this.running?.wish === wish) return this.running.end
    const before = this.running?.end.catch(() => {}) ?? Promise.resolve()
    const end = before.then(forSameReader(this.needs.session, step)).finally(() =>
      runInAction(() => {
        if (this.running?.end !== end) return
        this.running = undefined
        this.isBusy = false
      }),
    )
    this.running = { wish, end }
    this.isBusy = true
    return end
  }

  private async identify(document: ClubDocument): Promise<void> {
    const { partners, session, secrets, connection } = this.needs
    const { reader } = session
    if (!reader) throw new ApiException('Ingresa a tu cuenta para abrir el club.', { statusCode: 401 })
    // Of a document that is to be taken back nobody knows whether the account still has it.
    const isUnsure = this.former && !this.former.isAwaited
    if (isUnsure || !isSameDocument(document, documentIn(reader)))
      await this.tellAccount(reader, document, reader)
    const isKnown = isSameDocument(document, this.known)
    const member = isKnown ? this.stored : newcomer
    try {
      this.settle(reader, document, await partners.getPartnerSegment(document))
    } catch (error) {
      // It was said of somebody who has left.
      if (session.reader?.uid !== reader.uid) throw error
      // Of whom it has named before it may tell nothing for once.
      const isNo = isRefusal(error) || (error instanceof NothingTold && !member?.namePartner)
      if (!isNo) {
        this.stopWaiting = connection.reloadOnReturn(error, this.followReader)
        if (!member) throw error
        // Nobody stands before a closed door because the club is ill, unless it had said no.
        log.debug(`AUTH_CB: Partner segment failed, continuing with fallback user data: ${error}`)
        return this.settle(reader, document, member, { isAwaited: true })
      }
      this.refuse(document)
      // Whoever has just asked to be a member is none yet, but it is their document.
      if (document.number === secrets.get('clubRequest')) this.changeAccount(reader, document)
      else await this.takeBack()
      const moved = isKnown && member && (await this.documentElsewhere(document))
      if (moved) return this.identify(moved)
      throw error
    }
  }

  /** On another device they may have corrected it. */
  private async documentElsewhere(document: ClubDocument): Promise<ClubDocument | undefined> {
    await this.needs.renewAccount().catch((error) => log.debug(`AUTH_CB: ${error}`))
    const newest = documentIn(this.needs.session.reader)
    return isSameDocument(newest, document) ? undefined : newest
  }

  /** The account says whose document it is. */
  private async tellAccount(reader: UserProfile, { type, number }: ClubDocument, names: FullName) {
    const [firstName, lastName] = [names.firstName.trim(), names.lastName.trim()]
    if (!firstName || !lastName)
      throw new ApiException('Escribe primero tu nombre y tu apellido en los datos de tu cuenta.')
    if (!this.former) {
      const { firstName, lastName, document, documentTypeId } = reader
      this.remember({ firstName, lastName, document, documentTypeId })
    }
    try {
      await this.needs.partners.updateMainUser({
        firstName,
        lastName,
        document: number,
        documentTypeId: type.id,
      })
    } catch (error) {
      // Names that were refused say nothing against a document that the account has.
      const isItsOwn = isSameDocument({ type, number }, this.known)
      if (!this.former?.isAwaited || !isItsOwn) await this.takeBack()
      throw error
    }
  }

  /**
   * The account gets back what it had before the club said no. Nobody knows how far a change had come: the line may have
   * broken before the account heard of it, or after. If it is still broken, this waits for it.
   */
  private async takeBack(): Promise<boolean> {
    const { partners, session, connection } = this.needs
    const { former } = this
    const { reader } = session
    if (!former || !reader) return true
    const { isAwaited, ...identity } = former
    // The new document counts no longer: if the account can't be reached now, this comes first when it can.
    if (isAwaited) this.remember(identity)
    try {
      await partners.updateMainUser(identity)
    } catch (error) {
      log.debug('AUTH_CB: The account may have a document that the club has not confirmed')
      this.stopWaiting = connection.reloadOnReturn(error, this.followReader)
      if (!isRefusal(error)) return false
    }
    if (session.reader?.uid === reader.uid) {
      this.remember(undefined)
      session.changeReader({ ...session.reader, ...identity })
    }
    return true
  }

  /** The club has answered, or will. */
  private settle(
    reader: UserProfile,
    document: ClubDocument,
    member: ClubUser,
    { names, isAwaited = false }: { names?: FullName; isAwaited?: boolean } = {},
  ) {
    const { session, secrets, preferences } = this.needs
    if (session.reader?.uid !== reader.uid) return
    const { former } = this
    // While it is ill the club has said nothing, nor does it of new names: what it owes is asked for at the next look.
    if (!names) this.heardAt = isAwaited ? 0 : Date.now()
    runInAction(() => {
      // Whom another document has invited is no concern of this one.
      if (this.known && !isSameDocument(this.known, document)) secrets.set('clubBeneficiaries', '')
      secrets.set('clubRequest', '')
      this.know(document)
      this.stored = member
      this.changeAccount(reader, document, names)
      if (former && isAwaited) this.remember({ ...former, ...names, isAwaited })
    })
    void preferences.setText(userKey, clubUserToText(member, document.type))
    void preferences.setBool(loggedInKey, true)
  }

  /** What the account has been told holds here too. */
  private changeAccount(reader: UserProfile, { type, number }: ClubDocument, names?: FullName) {
    const { session, renewAccount } = this.needs
    if (session.reader?.uid !== reader.uid || !this.former) return
    this.remember(undefined)
    session.changeReader({ ...session.reader, ...names, document: number, documentTypeId: type.id })
    // An answer that was kept from before would bring the former data back.
    renewAccount().catch((error) => log.debug(`AUTH_CB: ${error}`))
  }

  private remember(former: Former | undefined) {
    this.needs.secrets.set('accountBeforeClub', former ? JSON.stringify(former) : '')
  }

  private refuse(document: ClubDocument) {
    this.heardAt = Date.now()
    this.know(document)
    this.stored = undefined
    void this.needs.preferences.remove(userKey)
  }

  private know({ type, number }: ClubDocument) {
    this.needs.secrets.setAll({
      documentType: JSON.stringify({ id: type.id, name: type.name, nameShort: type.nameShort }),
      documentNumber: number,
    })
  }
}
