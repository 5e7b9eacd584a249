import { makeAutoObservable } from 'mobx'
import { Loaded } from '@/core/async/Loaded'
import type { Connection } from '@/core/network/connection/Connection'
import { type BenefitDetail, type BenefitListItem, type BenefitPage, onOffer } from '../data/Benefit'
import { type BenefitsRepository, untitled } from '../data/BenefitsRepository'
import { isRefusal } from '../data/isRefusal'
import { type BenefitFiltersProvider, firstCategory } from './BenefitFiltersProvider'

export const benefitsAPage = 6
const mostFound = 50
const typingPause = 500
/** Shorter words say nothing to the club. */
const shortestKeyword = 3

interface Wish {
  category: number | undefined
  /** From 1. */
  page: number
}

/** The kind of member; 0 for a reader who is none. */
type Asker = number | 'guest'

/** The benefits before the reader. */
export class BenefitsProvider {
  readonly banners: Loaded<readonly BenefitListItem[]>
  readonly featured: Loaded<readonly BenefitListItem[], { category: number }>
  readonly list: Loaded<BenefitPage & Pick<Wish, 'page'>, Wish>
  readonly results: Loaded<readonly BenefitListItem[], string>
  /** The benefits that this device can show without a network. */
  readonly kept: Loaded<readonly BenefitDetail[]>
  page = 1
  /** Which card stands in front in each carousel, for when the first page is opened again. */
  readonly inFront = new Map<string, number>()
  /** How many readers have left. Whoever shows benefits asks anew then: in another tab the page stays open. */
  departures = 0
  /** What is looked for. */
  keyword: string | undefined = undefined
  private typing: ReturnType<typeof setTimeout> | undefined

  constructor(
    private readonly benefits: Omit<BenefitsRepository, 'getNearbyBenefits'>,
    filters: Pick<BenefitFiltersProvider, 'selectedCategory'>,
    private readonly connection?: Pick<Connection, 'reloadOnReturn'>,
  ) {
    this.banners = new Loaded(async () => this.complete(await benefits.getHomeBanners(), this.banners), {
      lifetime: () => onceNamed(this.banners.value),
      connection,
    })
    this.featured = new Loaded(
      async ({ category }) => this.complete(await benefits.getFeaturedBenefits(category), this.featured),
      {
        lifetime: () => onceNamed(this.featured.value),
        // The club features benefits of one kind only.
        question: () => ({ category: (filters.selectedCategory ?? firstCategory).id }),
        connection,
      },
    )
    this.list = new Loaded((wish) => this.listBenefits(wish), {
      question: () => ({ category: filters.selectedCategory?.id, page: this.page }),
      about: ({ category }) => category,
      connection,
    })
    this.results = new Loaded((keyword) => this.find(keyword), { question: () => this.keyword, connection })
    this.kept = new Loaded(() => benefits.keptBenefits())
    // What is on offer changes without anybody telling.
    makeAutoObservable(this, { items: false }, { autoBind: true, deep: false })
  }

  /** Nothing until the page that the reader has chosen is there. */
  get items(): readonly BenefitListItem[] | undefined {
    const { value } = this.list
    return value?.page === this.page ? onOffer(value.items) : undefined
  }

  /** The home of the club. Its carousels come once, the list as new as the club has it. */
  async visit(): Promise<void> {
    // On the map the reader may have chosen another kind.
    if (!this.list.value) this.page = 1
    await Promise.all([this.banners.ask(), this.featured.ask(), this.selectPage(this.page)])
  }

  /** Of fewer benefits than before there may be no such page any more. */
  async selectPage(page: number): Promise<void> {
    this.page = page
    await this.list.ask()
    if (this.page > 1 && this.items?.length === 0) await this.selectPage(1)
  }

  /** Starts when the reader pauses. Fewer than three letters leave what is there. */
  searchBenefits(text: string) {
    clearTimeout(this.typing)
    const keyword = text.trim()
    if (text === '') this.clearSearchResults()
    else if (keyword.length >= shortestKeyword)
      this.typing = setTimeout(() => void this.search(keyword), typingPause)
  }

  clearSearchResults() {
    clearTimeout(this.typing)
    // Whoever looks for the same once more waits for its answer, and doesn't read the old failure meanwhile. What was found
    // before stays: without a network it is all there is.
    if (this.results.failure && !this.results.value) this.results.forget()
    this.keyword = undefined
  }

  async search(keyword: string): Promise<void> {
    this.keyword = keyword
    await this.results.ask()
  }

  /**
   * One benefit, for the page that shows it: what the device has kept of it stands there until the club has answered.
   * `asker` is the kind of member, since the club tells each something else; nothing while nobody may ask.
   */
  openBenefit(id: number, asker: () => Asker | undefined): Loaded<BenefitDetail, Asker> {
    const { benefits, connection } = this
    const find = () =>
      benefits.getBenefitDetail(id).catch((error) => {
        if (isRefusal(error)) void benefits.drop(id)
        throw error
      })
    const benefit = new Loaded(find, {
      question: asker,
      about: () => id,
      connection,
      // Whoever has signed out meanwhile leaves nothing here.
      onAnswer: (detail) => typeof asker() === 'number' && void benefits.keep(detail),
    })
    void benefits.keptBenefit(id).then((kept) => {
      if (kept && !benefit.value && !isRefusal(benefit.failure)) benefit.put(kept)
    })
    return benefit
  }

  /** Somebody else reads now. What is being looked for stands in a field before them. */
  async forget(): Promise<void> {
    this.departures++
    for (const each of [this.banners, this.featured, this.list, this.results, this.kept]) each.forget()
    this.page = 1
    this.inFront.clear()
    await this.benefits.forget()
  }

  private async listBenefits({ category, page }: Wish) {
    try {
      const wish = { categoryId: category, size: benefitsAPage, page: page - 1 }
      const { items, total } = await this.benefits.listBenefits(wish)
      return { items: await this.complete(items, this.list), total, page }
    } catch (error) {
      if (!isRefusal(error)) void this.kept.ask()
      throw error
    }
  }

  private async find(keyword: string) {
    const { items } = await this.benefits.listBenefits({ size: mostFound, page: 0, keyword })
    return this.complete(items, this.results)
  }

  /** Names that are missing for want of a connection come once the club can say them. */
  private complete(items: readonly BenefitListItem[], list: Again) {
    return this.benefits.complete(items, (failure) => {
      this.connection?.reloadOnReturn(failure, list.refresh)
    })
  }
}

type Again = Pick<Loaded<unknown>, 'refresh'>

/** For good, but for lists in which a benefit has no name yet. */
const onceNamed = (items: readonly BenefitListItem[] | undefined) =>
  items?.some(({ title }) => title === untitled) ? 0 : Number.POSITIVE_INFINITY
