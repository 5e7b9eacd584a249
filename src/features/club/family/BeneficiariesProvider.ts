import { makeAutoObservable, runInAction } from 'mobx'
import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import { clubProperties } from '@/core/analytics/reader/clubTypes'
import { Latest } from '@/core/async/latest'
import { ApiException } from '@/core/network/failures/ApiException'
import type { SecureSessionStorage } from '@/core/storage/SecureSessionStorage'
import { parseJsonLeniently } from '@/core/text/json'
import type { ClubAuthProvider } from '../member/ClubAuthProvider'
import type { ClubDocument } from '../member/ClubUser'
import type { BeneficiariesRepository, Invited } from './BeneficiariesRepository'
import {
  beneficiaryFromJson,
  beneficiaryToJson,
  type ClubBeneficiary,
  isAwaitingConfirmation,
  isSamePerson,
} from './ClubBeneficiary'

interface Needs {
  repository: BeneficiariesRepository
  members: Pick<ClubAuthProvider, 'document' | 'user'>
  secrets: Pick<SecureSessionStorage, 'get' | 'set'>
  analytics: Pick<AnalyticsService, 'logEvent' | 'updateProfile'>
}

export interface Registration {
  /** The person is in; the letter may still have to be sent again. */
  isMailSent: boolean
  /** Who was corrected had another document: is that invitation gone? */
  isFormerGone: boolean
}

const storageKey = 'clubBeneficiaries'
const noData = 'Faltan datos de esta persona. Comunícate con el club.'

/** The people with whom a member shares the club: those whom the club lists, and those whom it has just accepted. */
export class BeneficiariesProvider {
  isLoading = false
  /** Of the last attempt to get the list. */
  failure: unknown = undefined
  /** One thing after another: a second tap is no second wish. */
  isRequesting = false
  /** The form is open, for a new person or for this one. */
  form: { person?: ClubBeneficiary } | undefined = undefined
  private listed: { holder: string; people: readonly ClubBeneficiary[] } | undefined
  private readonly latest = new Latest()

  constructor(private readonly needs: Needs) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  /** Nothing while the club has not been heard yet. */
  get beneficiaries(): readonly ClubBeneficiary[] | undefined {
    const { document } = this.needs.members
    const listed = this.listed?.holder === document?.number ? this.listed?.people : undefined
    const accepted = this.accepted.filter((person) => !listed?.some((one) => isSamePerson(one, person)))
    return listed || accepted.length > 0 ? [...accepted, ...(listed ?? [])] : undefined
  }

  /** How many may share with this member. */
  get capacity(): number {
    return this.needs.members.user?.segmentId === 3 ? 4 : 2
  }

  get isFull(): boolean {
    return (this.beneficiaries?.length ?? 0) >= this.capacity
  }

  openForm(person?: ClubBeneficiary) {
    this.form = { person }
  }

  closeForm() {
    this.form = undefined
  }

  async loadBeneficiaries(): Promise<void> {
    const { document } = this.needs.members
    if (!document) return
    const isCurrent = this.latest.start()
    this.isLoading = true
    try {
      const people = await this.needs.repository.getBeneficiaries(document)
      if (isCurrent()) this.take(document, people)
    } catch (failure) {
      if (isCurrent()) this.settle(failure)
    }
  }

  /**
   * Invites somebody, or corrects who was invited. Rejects with what the member is to be told, and nobody new is on the
   * list then.
   */
  async requestRegistration(
    person: Invited,
    { former, sendsMail = true }: { former?: ClubBeneficiary; sendsMail?: boolean } = {},
  ): Promise<Registration> {
    const { repository, analytics } = this.needs
    const wasKnown = this.find(person.card) !== undefined
    return this.inTurn(async (holder) => {
      try {
        await repository.requestRegistration(holder, person)
      } catch (error) {
        // The answer may have got lost on the way. Only the club itself knows.
        const found = (await this.askAgain(holder))?.find((one) => isSamePerson(one, beneficiaryOf(person)))
        if (!found || (wasKnown && !hasData(found, person))) throw error
      }
      this.accept(person)
      const isOther = former && !isSamePerson(former, beneficiaryOf(person))
      const isFormerGone = !isOther || (await isDone(this.end(holder, former)))
      const isMailSent =
        !sendsMail || (await isDone(repository.sendBeneficiaryEmail(this.holderName, person)))
      const tier = this.tierName
      analytics.logEvent('inscripcion_beneficiario', { estado_usuario: 'logueado', tipo_socio: tier })
      if (!wasKnown) analytics.logEvent('beneficiary_added', { member_type: tier, send_email: sendsMail })
      await this.loadBeneficiaries()
      return { isMailSent, isFormerGone }
    })
  }

  /** Sends the letter again. */
  resendInvitation(person: ClubBeneficiary): Promise<void> {
    return this.inTurn(async () => {
      const refusal = 'No fue posible reenviar la invitación'
      await this.needs.repository.sendBeneficiaryEmail(this.holderName, person, refusal)
    })
  }

  removeBeneficiary(person: ClubBeneficiary): Promise<void> {
    return this.inTurn((holder) => this.end(holder, person))
  }

  /** Somebody has left: nobody of theirs is for the next reader. */
  forget() {
    this.latest.cancel()
    this.listed = undefined
    this.failure = undefined
    this.form = undefined
    this.isLoading = false
  }

  /** Whom the club has accepted before its list says so. They stay with the member's secrets, and go with them. */
  private get accepted(): readonly ClubBeneficiary[] {
    const json = parseJsonLeniently(this.needs.secrets.get(storageKey))
    return Array.isArray(json) ? json.map((one) => ({ ...beneficiaryFromJson(one), isActive: false })) : []
  }

  private keepAccepted(people: readonly ClubBeneficiary[]) {
    const text = people.length === 0 ? '' : JSON.stringify(people.map(beneficiaryToJson))
    if (text !== this.needs.secrets.get(storageKey)) this.needs.secrets.set(storageKey, text)
  }

  private accept(person: Invited) {
    const accepted = beneficiaryOf(person)
    if (this.find(person.card, this.listed?.people)) return
    this.keepAccepted([accepted, ...this.accepted.filter((one) => !isSamePerson(one, accepted))])
  }

  /** Once the club lists somebody, only its list counts: they may leave it again. */
  private take({ number }: ClubDocument, people: readonly ClubBeneficiary[]) {
    this.listed = { holder: number, people }
    this.keepAccepted(this.accepted.filter((person) => !people.some((one) => isSamePerson(one, person))))
    this.settle()
    const count = this.beneficiaries?.length ?? 0
    this.needs.analytics.updateProfile({ Tiene_Beneficiarios: count > 0, Cantidad_Beneficiarios: count })
  }

  private settle(failure?: unknown) {
    this.failure = failure
    this.isLoading = false
  }

  /** The club's own list, after something went wrong; nothing when it can't be had either. */
  private async askAgain(holder: ClubDocument): Promise<readonly ClubBeneficiary[] | undefined> {
    const isCurrent = this.latest.start()
    const people = await this.needs.repository.getBeneficiaries(holder).catch(() => undefined)
    if (people && isCurrent()) this.take(holder, people)
    return people
  }

  /** Resolves when the club no longer has them, whatever became of its answer. */
  private async end(holder: ClubDocument, person: ClubBeneficiary): Promise<void> {
    const { repository } = this.needs
    const { documentType: type, document } = person
    if (!type || !document) throw new ApiException(noData)
    const card = { type, number: document }
    try {
      if (isAwaitingConfirmation(person)) await repository.cancelInvitation(holder, card)
      else await repository.deactivateBeneficiary(holder, card)
    } catch (error) {
      const left = await this.askAgain(holder)
      if (!left || left.some((one) => isSamePerson(one, person))) throw error
    }
    runInAction(() => {
      const isOther = (one: ClubBeneficiary) => !isSamePerson(one, person)
      if (this.listed) this.listed = { ...this.listed, people: this.listed.people.filter(isOther) }
      this.keepAccepted(this.accepted.filter(isOther))
    })
  }

  private find({ number }: ClubDocument, people = this.beneficiaries): ClubBeneficiary | undefined {
    return people?.find((one) => isSamePerson(one, { document: number }))
  }

  private async inTurn<Result>(step: (holder: ClubDocument) => Promise<Result>): Promise<Result> {
    const { document } = this.needs.members
    if (this.isRequesting) throw new ApiException('Ya hay una solicitud en curso')
    if (!document) throw new ApiException('Identifícate primero en el club.')
    this.isRequesting = true
    try {
      return await step(document)
    } finally {
      runInAction(() => {
        this.isRequesting = false
      })
    }
  }

  private get holderName(): string {
    return this.needs.members.user?.namePartner ?? ''
  }

  private get tierName(): string {
    const { user } = this.needs.members
    return clubProperties(user && { partnerType: user.partnerType ?? '', segmentId: user.segmentId })
      .tipo_Segmento_Club
  }
}

const isDone = (step: Promise<void>) =>
  step.then(
    () => true,
    () => false,
  )

const beneficiaryOf = ({ card, name, lastName, email }: Invited): ClubBeneficiary => ({
  name,
  lastName,
  email,
  document: card.number,
  documentType: card.type,
  status: '',
  isActive: false,
})

/** The club has what was sent. */
const hasData = (found: ClubBeneficiary, { card, name, lastName, email }: Invited) =>
  [
    [found.name, name],
    [found.lastName, lastName],
    [found.email, email],
  ].every(([there, sent]) => there?.trim().toLowerCase() === sent?.trim().toLowerCase()) &&
  (found.documentType === undefined || found.documentType === card.type)
