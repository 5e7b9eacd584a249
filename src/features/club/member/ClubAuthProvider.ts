import { makeAutoObservable, runInAction } from 'mobx'
import { log } from '@/core/diagnostics/log'
import type { Connection } from '@/core/network/connection/Connection'
import { ApiException } from '@/core/network/failures/ApiException'
import type { KeptSession } from '@/core/session/KeptSession'
import type { SecureSessionStorage } from '@/core/storage/SecureSessionStorage'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import { isJsonObject, parseJsonLeniently } from '@/core/text/json'
import type { ClubPartnerRepository, FullName } from '../data/ClubPartnerRepository'
import { type ClubDocument, type ClubUser, clubUserToText, readStoredClubUser } from './ClubUser'
import { typeDocumentFromText, typeDocumentOf } from './documents'

interface Needs {
  partners: Pick<ClubPartnerRepository, 'getPartnerSegment' | 'updateMainUser'>
  session: Pick<KeptSession, 'isSignedIn' | 'reader' | 'changeReader'>
  secrets: Pick<SecureSessionStorage, 'get' | 'setAll'>
  preferences: Pick<SharedPreferencesService, 'getText' | 'setText' | 'getBool' | 'setBool' | 'remove'>
  connection: Pick<Connection, 'reloadOnReturn'>
}

/** What a reader has to do before the club knows them. */
export type ClubAccess = 'signIn' | 'identify' | 'activate' | 'member'

const userKey = 'userCB'
const loggedInKey = 'isLoggedInCB'
/** The names that the account had before a correction whose end isn't known. */
const correctionKey = 'clubCorrection'

/** Who of the readers is a member of the club. The device remembers it until they sign out. */
export class ClubAuthProvider {
  isBusy = false
  private stored: ClubUser | undefined
  private running: { document: ClubDocument; end: Promise<void> } | undefined
  private stopWaiting = () => {}

  constructor(private readonly needs: Needs) {
    this.stored = readStoredClubUser(needs.preferences.getText(userKey))
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  /** The document that the club knows the reader by. */
  get document(): ClubDocument | undefined {
    const { secrets } = this.needs
    const type = typeDocumentFromText(secrets.get('documentType'))
    const number = secrets.get('documentNumber').trim()
    return type && number ? { type, number } : undefined
  }

  /** Nothing for whoever is no member. */
  get user(): ClubUser | undefined {
    return this.needs.session.isSignedIn && this.document && this.stored?.segmentId ? this.stored : undefined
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

  /**
   * Asks the club who has this document. It must be the reader's own: their account takes none that is somebody
   * else's, and then the club isn't even asked. Rejects with what the reader is to be told.
   */
  authenticate(document: ClubDocument): Promise<void> {
    if (this.running && isSame(this.running.document, document)) return this.running.end
    const before = this.running?.end.catch(() => {}) ?? Promise.resolve()
    const end = before
      .then(() => this.identify(document))
      .finally(() => {
        if (this.running?.end !== end) return
        this.running = undefined
        this.setBusy(false)
      })
    this.running = { document, end }
    this.isBusy = true
    return end
  }

  /**
   * The member corrects their own data. Kind and number of the document change together, on the device, in the account
   * and in the club, or nowhere. Rejects with what the reader is to be told.
   */
  async correct(document: ClubDocument, names: FullName): Promise<void> {
    const { partners, session, preferences } = this.needs
    const { reader } = session
    const { document: former, stored } = this
    if (!reader || !former || !stored) throw new ApiException('Identifícate primero en el club.')
    this.stopWaiting()
    const { firstName, lastName } = reader
    if (!this.unfinished) void preferences.setText(correctionKey, JSON.stringify({ firstName, lastName }))
    let member = stored
    try {
      await partners.updateMainUser(document, names)
      if (!isSame(document, former)) member = await partners.getPartnerSegment(document)
    } catch (error) {
      await this.takeBack()
      throw error
    }
    void preferences.remove(correctionKey)
    if (session.reader?.uid !== reader.uid) return
    const { type, number } = document
    session.changeReader({ ...session.reader, ...names, document: number, documentTypeId: type.id })
    this.store(member, document)
  }

  /** Without a question: by the document that the account has. */
  async followReader(): Promise<void> {
    if (this.unfinished && !(await this.takeBack())) return
    const { reader } = this.needs.session
    const type = typeDocumentOf(reader?.documentTypeId)
    const number = reader?.document.trim()
    if (!type || !number) return
    await this.authenticate({ type, number }).catch((error) => log.debug(`AUTH_CB: ${error}`))
  }

  /** Somebody has left: nothing of theirs is for the next reader. */
  forget() {
    this.stopWaiting()
    this.stored = undefined
    this.running = undefined
    this.isBusy = false
  }

  private get unfinished(): FullName | undefined {
    const names = parseJsonLeniently(this.needs.preferences.getText(correctionKey) ?? '')
    return isJsonObject(names)
      ? { firstName: `${names.firstName}`, lastName: `${names.lastName}` }
      : undefined
  }

  /**
   * The account gets back what it had before a correction that failed. Nobody knows how far that had come: the line may
   * have broken before the account heard of it, or after. If it is still broken, this waits for it.
   */
  private async takeBack(): Promise<boolean> {
    const { partners, session, preferences, connection } = this.needs
    const { unfinished: names, document } = this
    const { reader } = session
    if (!names || !document || !reader) return true
    try {
      await partners.updateMainUser(document, names)
    } catch (error) {
      log.debug('AUTH_CB: The account may have a document that the club has not confirmed')
      this.stopWaiting = connection.reloadOnReturn(error, () => void this.takeBack())
      if (!isRefusal(error)) return false
    }
    void preferences.remove(correctionKey)
    const { type, number } = document
    if (session.reader?.uid === reader.uid)
      session.changeReader({ ...session.reader, ...names, document: number, documentTypeId: type.id })
    return true
  }

  private async identify(document: ClubDocument): Promise<void> {
    const { partners, session } = this.needs
    const uid = session.reader?.uid
    try {
      await this.claim(document)
      const member = await partners.getPartnerSegment(document)
      if (session.reader?.uid === uid) this.store(member, document)
    } catch (error) {
      const isKnown =
        this.user !== undefined && this.document !== undefined && isSame(this.document, document)
      // A club that doesn't answer takes nobody's membership away, and gives nobody one.
      if (isKnown && !isRefusal(error)) return log.debug(`AUTH_CB: Partner segment failed: ${error}`)
      if (isKnown) this.end()
      throw error
    }
  }

  /** The account says whose document it is. */
  private async claim({ type, number }: ClubDocument): Promise<void> {
    const { partners, session } = this.needs
    const { reader } = session
    if (!reader) throw new ApiException('Ingresa a tu cuenta para abrir el club.', { statusCode: 401 })
    if (reader.document.trim() === number && typeDocumentOf(reader.documentTypeId) === type) return
    const [firstName, lastName] = [reader.firstName.trim(), reader.lastName.trim()]
    if (!firstName || !lastName)
      throw new ApiException('Escribe primero tu nombre y tu apellido en los datos de tu cuenta.')
    await partners.updateMainUser({ type, number }, { firstName, lastName })
    if (session.reader?.uid === reader.uid)
      session.changeReader({ ...session.reader, document: number, documentTypeId: type.id })
  }

  private store(member: ClubUser, { type, number }: ClubDocument) {
    const { session, secrets, preferences } = this.needs
    const { firstName = '', lastName = '' } = session.reader ?? {}
    const user = { ...member, namePartner: firstName || member.namePartner, lastName: lastName || undefined }
    secrets.setAll({
      documentType: JSON.stringify({ id: type.id, name: type.name, nameShort: type.nameShort }),
      documentNumber: number,
      // Whom another document has invited is no concern of this one.
      ...(this.document && !isSame(this.document, { type, number }) && { clubBeneficiaries: '' }),
    })
    void preferences.setText(userKey, clubUserToText(user, type))
    void preferences.setBool(loggedInKey, true)
    runInAction(() => {
      this.stored = user
    })
  }

  /** The club knows them no longer. */
  private end() {
    const { secrets, preferences } = this.needs
    secrets.setAll({ documentType: '', documentNumber: '' })
    void preferences.remove(userKey)
    this.forget()
  }

  private setBusy(isBusy: boolean) {
    this.isBusy = isBusy
  }
}

const isSame = (one: ClubDocument, other: ClubDocument) =>
  one.type.id === other.type.id && one.number === other.number

/** The club, or the account, has said no; that it is ill or silent is no answer. */
const isRefusal = (error: unknown) =>
  error instanceof ApiException && error.kind === 'status' && (error.statusCode ?? 400) < 500
