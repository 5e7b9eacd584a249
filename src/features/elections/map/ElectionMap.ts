import { makeAutoObservable, reaction, runInAction } from 'mobx'
import { Loaded } from '@/core/async/Loaded'
import {
  findReader,
  PositionQuestion,
  type PositionQuestionNeeds,
  serviceIsOff,
} from '@/core/position/PositionQuestion'
import { seconds } from '@/core/time/durations'
import type { DepartmentResults, ElectionCandidate, ElectionResults } from '../model/ElectionResults'
import { allCandidatesWithoutVotes, hasVotes } from '../model/figures'
import type { FollowedResults } from '../store/FollowedResults'
import { advance } from '../store/weigh'
import type { Silence } from './DepartmentSilence'
import { isTied, leadersOf } from './leaders'
import type { DepartmentShape } from './shapes/DepartmentShape'
import { findDepartmentAt } from './shapes/findDepartmentAt'
import { loadDepartmentShapes } from './shapes/loadDepartmentShapes'

/** From where the reader went to a department. */
export type ElectionOrigin = 'Cintillo' | 'Mapa' | 'Interior Mapa'

interface MapNeeds {
  followed: FollowedResults
  position: PositionQuestionNeeds
  logEvent(name: string, parameters: Record<string, string>): void
  /** The reader has asked for something that can't be had. */
  tellReader(text: string): void
  /** The first visit explains the colours; the newsroom can have every visit do so. */
  explainsColours: boolean
  /** A list stands in the place of the map, for who can't see it: a department is told by all of its results. */
  isHeard?: () => boolean
}

const patience = 8 * seconds
const bogota = '11'

/** What a reader does with the map of the results, from coming to leaving. */
export class ElectionMap {
  private readonly shapes = new Loaded(loadDepartmentShapes)
  /** Nothing while the whole country is looked at. */
  selectedCode: string | undefined = undefined
  /** All results of the selected department, beside it alone. */
  isDetail = false
  isFilterOpen = false
  /** How often the reader has asked for a department, or for the whole country. */
  wishes = 0
  /** Only where they lead there is something to choose. */
  private filterNumber: number | undefined = undefined
  /** What the map explains right now. Gone for good once the reader has read something more important. */
  notice: 'legend' | 'notLeading' | undefined
  hasNewBulletin = false
  /** Where the reader is, as far as they have told. */
  ownCode: string | undefined = undefined
  isFindingReader = false
  /** The app may look for the reader, whether it finds them or not. */
  isPlaceShared = false
  readonly question: PositionQuestion
  private isOpen = false

  constructor(private readonly needs: MapNeeds) {
    this.question = new PositionQuestion(needs.position)
    this.notice = needs.explainsColours ? 'legend' : undefined
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  /** For as long as the reader is there; ends with the returned function. */
  open(): () => void {
    this.isOpen = true
    const ends = [
      this.needs.followed.follow(),
      reaction(
        () => this.results,
        (results, before) => {
          if (!results || !before || advance(before, results) <= 0) return
          this.hasNewBulletin = !allCandidatesWithoutVotes(results)
          if (this.hasNewBulletin) this.closeLegend()
        },
      ),
    ]
    if (!this.departments) void this.load()
    if (!this.ownCode) void this.findQuietly()
    return () => {
      this.isOpen = false
      this.question.answer(false)
      for (const end of ends) end()
    }
  }

  load(): Promise<void> {
    return this.shapes.ask()
  }

  get departments(): readonly DepartmentShape[] | undefined {
    return this.shapes.value
  }
  get failure(): unknown {
    return this.shapes.failure
  }
  get results(): ElectionResults | undefined {
    return this.needs.followed.results
  }
  /** Nobody has told any results, and the last look has failed. */
  get isWithoutResults(): boolean {
    return !this.results && this.needs.followed.failure !== undefined
  }
  get leaders() {
    return leadersOf(this.results)
  }
  /** In how many departments the first are equal. */
  get tiedCount(): number {
    return this.results?.departments.filter(isTied).length ?? 0
  }
  get selected(): DepartmentShape | undefined {
    return this.departments?.find(({ code }) => code === this.selectedCode)
  }
  get selectedResults(): DepartmentResults | undefined {
    return this.resultsOf(this.selectedCode)
  }
  /** Gone with the candidate, should a bulletin come without them. */
  get filter(): ElectionCandidate | undefined {
    return this.results?.candidates.find(({ number }) => number === this.filterNumber)
  }

  resultsOf(code: string | undefined): DepartmentResults | undefined {
    return this.results?.departments.find((department) => department.code === code)
  }

  /** Why there is nothing to be seen of a department. */
  silenceIn(code: string | undefined): Silence | undefined {
    const department = this.resultsOf(code)
    if (department && hasVotes(department)) return undefined
    if (this.results) return allCandidatesWithoutVotes(this.results) ? 'uncounted' : 'missing'
    if (this.isWithoutResults) return 'failed'
    return this.needs.followed.isAsking ? 'loading' : 'unasked'
  }

  allows(code: string): boolean {
    return !this.filter || this.leaders.get(code)?.candidate.number === this.filter.number
  }

  select(code: string | undefined, origin?: ElectionOrigin) {
    // Whoever reads all results of a department may go on to any other.
    if (code !== undefined && origin !== 'Interior Mapa' && !this.allows(code)) return
    this.selectedCode = code
    if (code === undefined) this.isDetail = false
    else {
      this.notice = undefined
      if (this.needs.isHeard?.()) this.isDetail = true
    }
    // Whoever closes a card asks for nothing else.
    if (code !== undefined || origin) this.wishes++
    if (!origin) return
    this.log('elections_vote_department', {
      election_department_name: this.nameOf(code),
      election_origin_action: origin,
    })
  }

  openDetail() {
    this.isDetail = this.selectedCode !== undefined
  }
  closeDetail() {
    this.isDetail = false
    if (this.needs.isHeard?.()) this.selectedCode = undefined
  }

  toggleFilter() {
    this.isFilterOpen = !this.isFilterOpen
    this.closeLegend()
    if (this.isFilterOpen) return
    this.filterNumber = undefined
    this.notice = undefined
  }

  filterBy({ number, name }: ElectionCandidate) {
    this.log('elections_candidate_select', { election_candidate_name: name.trim() })
    this.filterNumber = number
    this.selectedCode = undefined
    this.isDetail = false
    const leads = [...this.leaders.values()].some(({ candidate }) => candidate.number === number)
    if (!leads) this.notice = 'notLeading'
    else if (this.notice === 'notLeading') this.notice = undefined
  }

  closeNotice() {
    this.notice = undefined
  }
  private closeLegend() {
    if (this.notice === 'legend') this.notice = undefined
  }
  closeBulletinNotice() {
    this.hasNewBulletin = false
  }

  /** The reader wants to see where they are. */
  async findMe() {
    if (this.isFindingReader || this.question.question) return
    const isNews = !this.ownCode
    if (isNews) {
      const isAllowed = await this.question.ask({ isWished: true })
      this.setFinding(false)
      if (!isAllowed || !this.isOpen) return
      const { selectedCode } = this
      if (!(await this.find())) {
        const isServiceOn = await this.needs.position.position!.isServiceOn().catch(() => true)
        const lost = 'No pudimos saber dónde estás. Inténtalo de nuevo en un momento.'
        if (this.isOpen) this.needs.tellReader(isServiceOn ? lost : serviceIsOff)
        return
      }
      // They have gone on to another department meanwhile.
      if (this.selectedCode !== selectedCode) return
    }
    if (!this.isOpen || !this.ownCode) return
    const isAllowed = this.allows(this.ownCode)
    if (isNews || isAllowed)
      this.log('elections_map_location', { election_department: this.nameOf(this.ownCode) })
    if (isAllowed) this.select(this.ownCode)
    // Without names: in other languages a public translator reads it, which needn't know where the reader is.
    else this.needs.tellReader('El candidato seleccionado no lidera en tu departamento')
  }

  /** In the map's own words, before the system asks. */
  answer(isYes: boolean) {
    this.setFinding(isYes)
    this.question.answer(isYes)
  }

  private setFinding(isFinding: boolean) {
    this.isFindingReader = isFinding
  }

  nameOf(code: string | undefined): string {
    return this.departments?.find((department) => department.code === code)?.name ?? 'Mapa nacional'
  }

  log(name: string, parameters: Record<string, string> = {}) {
    this.needs.logEvent(name, { ...parameters, event_origin: 'app' })
  }

  /** Who has allowed it before is not asked, and nothing moves. */
  private async findQuietly() {
    if ((await this.question.isAllowed()) && this.isOpen) await this.find()
  }

  private async find(): Promise<boolean> {
    this.isFindingReader = true
    this.isPlaceShared = true
    const place = await findReader(this.needs.position.position!, [[patience]])
    if (!this.departments) await this.load()
    return runInAction(() => {
      this.isFindingReader = false
      if (!place || !this.departments) return false
      // Abroad, the capital stands for home.
      this.ownCode = findDepartmentAt(place, this.departments)?.code ?? bogota
      return true
    })
  }
}
