import { makeAutoObservable, runInAction } from 'mobx'
import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import { clubProperties } from '@/core/analytics/reader/clubTypes'
import { Loaded } from '@/core/async/Loaded'
import type { Connection } from '@/core/network/connection/Connection'
import { ApiException, failureKindOf } from '@/core/network/failures/ApiException'
import type { SecureSessionStorage } from '@/core/storage/SecureSessionStorage'
import { parseJsonLeniently } from '@/core/text/json'
import { readEach } from '@/core/text/readEach'
import type { ClubAuthProvider } from '../member/ClubAuthProvider'
import type { ClubDocument } from '../member/ClubUser'
import { typeDocumentOf } from '../member/documents'
import type { BeneficiariesRepository, Invited } from './BeneficiariesRepository'
import type { BeneficiaryDraft } from './beneficiaryForm'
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
  analytics: Pick<AnalyticsService, 'logEvent' | 'updateProfile' | 'tellCampaigns'>
  connection?: Pick<Connection, 'reloadOnReturn'>
}

export interface Registration {
  /** The person is in; the letter may still have to be sent again. */
  isMailSent: boolean
  /** Who was corrected had another document: is that invitation gone? */
  isFormerGone: boolean
  /** They have said yes before, and need no letter. */
  hasAccepted: boolean
}

/** For a new person or for this one. What was typed stays with it until it is sent. */
export interface BeneficiaryForm {
  readonly person?: ClubBeneficiary
  draft?: BeneficiaryDraft
}

const storageKey = 'clubBeneficiaries'
const noData = 'Faltan datos de esta persona. Comunícate con el club.'

/** The people with whom a member shares the club: those whom the club lists, and those whom it has just accepted. */
export class BeneficiariesProvider {
  /** Whom the club lists. */
  readonly list: Loaded<readonly ClubBeneficiary[], ClubDocument>
  /** Who is being removed or sent a letter: one thing after another, and a second tap is no second wish. */
  busyWith: Pick<ClubBeneficiary, 'document'> | undefined = undefined
  form: BeneficiaryForm = {}
  isFormOpen = false
  /** What was typed and not sent, by whom it is about. */
  private readonly begun = new Map<string | undefined, BeneficiaryForm>()

  constructor(private readonly needs: Needs) {
    const { members, repository, connection } = needs
    this.list = new Loaded((holder) => repository.getBeneficiaries(holder), {
      question: () => members.document,
      connection,
      onAnswer: (people) => this.compare(people),
    })
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  /** Nothing while the club has not been heard yet. */
  get beneficiaries(): readonly ClubBeneficiary[] | undefined {
    const { value: listed } = this.list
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
    const begun = this.begun.get(person?.document)
    this.form = begun?.draft ? begun : { person }
    this.begun.set(person?.document, this.form)
    this.isFormOpen = true
  }

  closeForm() {
    this.isFormOpen = false
  }

  /** Its own sheet closes, and no other that the member has opened meanwhile. */
  finishForm(form: BeneficiaryForm) {
    form.draft = undefined
    if (this.form === form) this.isFormOpen = false
  }

  /**
   * Invites somebody, or corrects who was invited. Rejects with what the member is to be told, and nobody new is on the
   * list then.
   */
  requestRegistration(
    person: Invited,
    { former, sendsMail = true }: { former?: ClubBeneficiary; sendsMail?: boolean } = {},
  ): Promise<Registration> {
    const { repository, analytics } = this.needs
    const invited = beneficiaryOf(person)
    const wasKnown = this.find(invited) !== undefined
    return this.inTurn(invited, async (holder) => {
      let isAnswered = true
      try {
        await repository.requestRegistration(holder, person)
      } catch (error) {
        // The answer may have got lost on the way. Only the club itself knows.
        const found = (await this.askAgain())?.find((one) => isSamePerson(one, invited))
        if (!found || (wasKnown && !hasData(found, person))) throw error
        isAnswered = false
      }
      if (!this.list.value?.some((one) => isSamePerson(one, invited)))
        this.keepAccepted([invited, ...this.accepted.filter((one) => !isSamePerson(one, invited))])
      else if (isAnswered)
        this.changeList((people) =>
          people.map((one) => {
            const { status, isActive } = one
            return isSamePerson(one, invited) ? { ...invited, status, isActive } : one
          }),
        )
      const isOther = former && !isSamePerson(former, invited)
      const isFormerGone = !isOther || (await isDone(this.end(holder, former)))
      const isMailSent =
        !sendsMail || (await isDone(repository.sendBeneficiaryEmail(this.holderName, person)))
      await this.list.refresh()
      const hasAccepted = !isAwaitingConfirmation(this.find(invited) ?? invited)
      const tier = this.tierName
      if (isAnswered)
        analytics.logEvent('inscripcion_beneficiario', { estado_usuario: 'logueado', tipo_socio: tier })
      if (!wasKnown && !former)
        analytics.tellCampaigns('beneficiary_added', { member_type: tier, send_email: sendsMail })
      return { isMailSent, isFormerGone, hasAccepted }
    })
  }

  /** Sends the letter again. */
  resendInvitation(person: ClubBeneficiary): Promise<void> {
    return this.inTurn(person, async () => {
      const refusal = 'No fue posible reenviar la invitación'
      try {
        await this.needs.repository.sendBeneficiaryEmail(this.holderName, person, refusal)
      } finally {
        // They may have said yes, or no, since the list was loaded.
        void this.list.refresh()
      }
    })
  }

  removeBeneficiary(person: ClubBeneficiary): Promise<void> {
    return this.inTurn(person, (holder) => this.end(holder, person))
  }

  /** Somebody has left: nobody of theirs is for the next reader. */
  forget() {
    this.list.forget()
    this.begun.clear()
    this.form = {}
    this.isFormOpen = false
  }

  /** Whom the club has accepted before its list says so. They stay with the member's secrets, and go with them. */
  private get accepted(): readonly ClubBeneficiary[] {
    const json = parseJsonLeniently(this.needs.secrets.get(storageKey))
    return readEach(json, (one) => ({ ...beneficiaryFromJson(one), isActive: false }))
  }

  private keepAccepted(people: readonly ClubBeneficiary[]) {
    const text = people.length === 0 ? '' : JSON.stringify(people.map(beneficiaryToJson))
    if (text !== this.needs.secrets.get(storageKey)) this.needs.secrets.set(storageKey, text)
  }

  /** Once the club lists somebody, only its list counts: they may leave it again. */
  private compare(people: readonly ClubBeneficiary[]) {
    this.keepAccepted(this.accepted.filter((person) => !people.some((one) => isSamePerson(one, person))))
    this.tellCount(this.accepted.length + people.length)
  }

  private tellCount(count: number) {
    this.needs.analytics.updateProfile({ Tiene_Beneficiarios: count > 0, Cantidad_Beneficiarios: count })
  }

  /** The club's own list, after something went wrong; nothing when it can't be had either. */
  private async askAgain(): Promise<readonly ClubBeneficiary[] | undefined> {
    await this.list.refresh()
    return this.list.failure ? undefined : this.list.value
  }

  /** Resolves when the club no longer has them, whatever became of its answer. */
  private async end(holder: ClubDocument, person: ClubBeneficiary): Promise<void> {
    const { repository } = this.needs
    const { documentType: type, document } = person
    if (!type?.id || !document) throw new ApiException(noData)
    const card = { type, number: document }
    try {
      if (isAwaitingConfirmation(person)) await repository.cancelInvitation(holder, card)
      else await repository.deactivateBeneficiary(holder, card)
    } catch (error) {
      const left = await this.askAgain()
      if (!left || left.some((one) => isSamePerson(one, person))) throw error
    }
    const isOther = (one: ClubBeneficiary) => !isSamePerson(one, person)
    this.keepAccepted(this.accepted.filter(isOther))
    this.changeList((people) => people.filter(isOther))
    this.tellCount(this.beneficiaries?.length ?? 0)
  }

  /** The club has just agreed to it. */
  private changeList(change: (people: readonly ClubBeneficiary[]) => readonly ClubBeneficiary[]) {
    const { value, isLoading } = this.list
    // A list that is on its way may not know of it yet.
    if (isLoading) this.list.forget()
    if (value) this.list.put(change(value))
    if (isLoading) void this.list.ask()
  }

  private find(person: ClubBeneficiary): ClubBeneficiary | undefined {
    return this.beneficiaries?.find((one) => isSamePerson(one, person))
  }

  private async inTurn<Result>(
    person: ClubBeneficiary,
    step: (holder: ClubDocument) => Promise<Result>,
  ): Promise<Result> {
    const { document } = this.needs.members
    if (this.busyWith) throw new ApiException('Ya hay una solicitud en curso')
    if (!document) throw new ApiException('Identifícate primero en el club.')
    this.busyWith = person
    try {
      return await step(document)
    } finally {
      runInAction(() => {
        this.busyWith = undefined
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

/** Rejects only when the member has left: what is still to be done is nobody's concern then. */
const isDone = (step: Promise<void>) =>
  step.then(
    () => true,
    (failure) => {
      if (failureKindOf(failure) === 'cancelled') throw failure
      return false
    },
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
  (!found.documentType?.id || typeDocumentOf(found.documentType.id) === card.type)
