import { makeAutoObservable, observableRef, runInAction } from 'mobx'
import { Latest } from '@/core/async/latest'
import { log } from '@/core/diagnostics/log'
import { isForWantOfConnection } from '@/core/network/failures/ApiException'
import type { BenefitDetail, BenefitListItem } from '../data/Benefit'
import { type BenefitsRepository, shortestKeyword } from '../data/BenefitsRepository'
import type { BenefitFiltersProvider } from './BenefitFiltersProvider'

export const benefitsAPage = 6
const mostFound = 50
const typingPause = 500
/** As many as one looks through. */
const mostOnCarousel = 6

type Store = Pick<
  BenefitsRepository,
  | 'listBenefits'
  | 'getFeaturedBenefits'
  | 'getHomeBanners'
  | 'getBenefitDetail'
  | 'complete'
  | 'keep'
  | 'keptBenefit'
  | 'keptBenefits'
  | 'forget'
>

/** The benefits before the reader. A slow answer never takes the place of a newer one. */
export class BenefitsProvider {
  /** Nothing yet while these two are on their way. */
  banners: readonly BenefitListItem[] | undefined = undefined
  featured: readonly BenefitListItem[] | undefined = undefined

  items: readonly BenefitListItem[] = []
  total = 0
  /** From 1. */
  page = 1
  isListLoading = false
  listFailure: unknown = undefined

  /** What was looked for; the results belong to it. */
  searched = ''
  results: readonly BenefitListItem[] = []
  isSearching = false
  searchFailure: unknown = undefined

  /** The benefits that this device can show without a network. */
  kept: readonly BenefitDetail[] = []

  private readonly latest = new Latest()
  private listedCategory: number | undefined
  private typing: ReturnType<typeof setTimeout> | undefined

  constructor(
    private readonly benefits: Store,
    private readonly filters: Pick<BenefitFiltersProvider, 'selectedCategory'>,
  ) {
    makeAutoObservable<this, 'benefits' | 'filters' | 'latest' | 'listedCategory' | 'typing'>(
      this,
      {
        banners: observableRef,
        featured: observableRef,
        items: observableRef,
        results: observableRef,
        kept: observableRef,
        listFailure: observableRef,
        searchFailure: observableRef,
        benefits: false,
        filters: false,
        latest: false,
        listedCategory: false,
        typing: false,
      },
      { autoBind: true },
    )
  }

  /** The home of the club, as far as it isn't here already. */
  async visit(): Promise<void> {
    const banners = !this.banners?.length && this.loadHomeBanners()
    // On the map the reader may have chosen another kind.
    if (this.listedCategory !== this.filters.selectedCategory?.id) await this.changeCategory()
    else
      await Promise.all([
        !this.featured?.length && this.loadFeaturedBenefits(),
        this.items.length === 0 && this.listClubBenefits(),
      ])
    await banners
  }

  /** Another kind of benefits, from the first page. */
  async changeCategory(): Promise<void> {
    this.page = 1
    this.total = 0
    this.featured = undefined
    await Promise.all([this.listClubBenefits(), this.loadFeaturedBenefits()])
  }

  async selectPage(page: number): Promise<void> {
    this.page = page
    await this.listClubBenefits()
  }

  async listClubBenefits(): Promise<void> {
    const isCurrent = this.latest.start('list')
    this.isListLoading = true
    this.listFailure = undefined
    // What was there belongs to another page or another kind.
    this.items = []
    const categoryId = this.filters.selectedCategory?.id
    this.listedCategory = categoryId
    const wish = { categoryId, size: benefitsAPage, page: this.page - 1 }
    const settle = (changes: Partial<Pick<this, 'items' | 'total' | 'kept' | 'listFailure'>>) => {
      if (isCurrent()) runInAction(() => Object.assign(this, changes, { isListLoading: false }))
    }
    try {
      const { items, total } = await this.benefits.listBenefits(wish)
      settle({ items: await this.benefits.complete(items), total })
    } catch (error) {
      log.debug(`error en listar beneficios club brisala ${error}`)
      const kept = isForWantOfConnection(error) ? await this.benefits.keptBenefits() : []
      // The old page would lie about its number.
      settle({ items: [], total: 0, kept, listFailure: error })
    }
  }

  loadHomeBanners(): Promise<void> {
    return this.bring('banners', () => this.benefits.getHomeBanners())
  }

  loadFeaturedBenefits(): Promise<void> {
    const category = this.filters.selectedCategory?.id
    return this.bring('featured', () => this.benefits.getFeaturedBenefits(category))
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
    this.latest.start('search')
    this.searched = ''
    this.results = []
    this.isSearching = false
    this.searchFailure = undefined
  }

  async search(keyword: string): Promise<void> {
    const isCurrent = this.latest.start('search')
    this.isSearching = true
    this.searchFailure = undefined
    const settle = (results: readonly BenefitListItem[], searchFailure?: unknown) => {
      if (isCurrent())
        runInAction(() =>
          Object.assign(this, { searched: keyword, results, searchFailure, isSearching: false }),
        )
    }
    try {
      const { items } = await this.benefits.listBenefits({ size: mostFound, page: 0, keyword })
      settle(await this.benefits.complete(items))
    } catch (error) {
      log.debug(`Error en búsqueda de beneficios: ${error}`)
      settle([], error)
    }
  }

  /** A benefit as the club has it now, or as it was when this device last saw it. */
  async loadBenefitDetail(id: number): Promise<BenefitDetail> {
    try {
      const detail = await this.benefits.getBenefitDetail(id)
      void this.benefits.keep(detail)
      return detail
    } catch (error) {
      log.debug(`error en getDetailBenefits club brisala ${error}`)
      const kept = isForWantOfConnection(error) ? await this.benefits.keptBenefit(id) : undefined
      if (kept) return kept
      throw error
    }
  }

  /** Somebody else reads now. */
  async forget(): Promise<void> {
    this.latest.cancel()
    this.clearSearchResults()
    this.banners = undefined
    this.featured = undefined
    this.items = []
    this.kept = []
    this.listedCategory = undefined
    this.total = 0
    this.page = 1
    this.isListLoading = false
    await this.benefits.forget()
  }

  private async bring(slot: 'banners' | 'featured', ask: () => Promise<BenefitListItem[]>): Promise<void> {
    const isCurrent = this.latest.start(slot)
    if (!this[slot]?.length) this[slot] = undefined
    const settle = (items: readonly BenefitListItem[]) => {
      if (isCurrent())
        runInAction(() => {
          this[slot] = items
        })
    }
    try {
      settle(await this.benefits.complete((await ask()).slice(0, mostOnCarousel)))
    } catch (error) {
      // The page says by its list what is wrong.
      log.debug(`error en getCarrouselHome club brisala ${error}`)
      settle(this[slot] ?? [])
    }
  }
}
