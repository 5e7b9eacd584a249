import type { CacheLifetimes } from '@/core/config/CacheLifetimes'
import type { KeptFiles } from '@/platform/keptFiles/KeptFiles'
import type { Coordinates } from '@/platform/position/Position'
import { type NearbyBenefit, nearbyFromJson } from '../nearby/NearbyBenefit'
import {
  type BenefitDetail,
  type BenefitListItem,
  type BenefitPage,
  benefitDetailFromJson,
  benefitFromJson,
} from './Benefit'
import type { ClubClient } from './ClubClient'
import { dataOf, fieldsOf, listOf, numberIn } from './readers'

interface Needs {
  client: Pick<ClubClient, 'get' | 'picture'>
  lifetimes: Pick<CacheLifetimes, 'of'>
  /** What was opened once can be shown at a till in a basement. */
  kept: KeptFiles
}

export interface BenefitWish {
  categoryId?: number
  size: number
  /** From 0. */
  page: number
  keyword?: string
}

/** Shorter words say nothing to the club. */
export const shortestKeyword = 3

/** The discounts that the club has for its members. */
export class BenefitsRepository {
  constructor(private readonly needs: Needs) {}

  listBenefits({ categoryId, size, page, keyword = '' }: BenefitWish): Promise<BenefitPage> {
    const word = keyword.trim()
    const query = [
      `from=${size * page}`,
      `size=${size}`,
      ...(categoryId === undefined ? [] : [`categoryId=${categoryId}`]),
      ...(word.length < shortestKeyword ? [] : [`keyword=${encodeURIComponent(word)}`]),
    ].join('&')
    return this.needs.client.get(
      `/v1/Benefits/list?${query}`,
      (json) => ({ items: this.itemsIn(json), total: numberIn(fieldsOf(json), 'dataCount') }),
      this.needs.lifetimes.of('cache_ttl_benefits_list_minutes'),
    )
  }

  getFeaturedBenefits(categoryId: number | undefined): Promise<BenefitListItem[]> {
    const query = categoryId === undefined ? '' : `?categoryId=${categoryId}`
    const { client, lifetimes } = this.needs
    return client.get(
      `/v1/Benefits/featured${query}`,
      this.itemsIn,
      lifetimes.of('cache_ttl_benefits_second_banners_minutes'),
    )
  }

  /** Within a kilometre. Where that is, only the club hears, and not to the metre. */
  getNearbyBenefits({ latitude, longitude }: Coordinates, categoryId?: number): Promise<NearbyBenefit[]> {
    const { client, lifetimes } = this.needs
    const place = `diameters=1&latitud=${latitude.toFixed(3)}&longitud=${longitude.toFixed(3)}`
    const kind = categoryId === undefined ? '' : `&categoryId=${categoryId}`
    return client.get(
      `/v1/Benefits/nearbypoints?${place}${kind}`,
      (json) => listOf(dataOf(json)).map((each) => nearbyFromJson(each, (path) => client.picture(path))),
      lifetimes.of('cache_ttl_benefits_nearby_minutes'),
      { isPrivate: true },
    )
  }

  getHomeBanners(): Promise<BenefitListItem[]> {
    const { client, lifetimes } = this.needs
    return client.get(
      '/v1/Benefits/homebanner/2',
      this.itemsIn,
      lifetimes.of('cache_ttl_benefits_banners_minutes'),
    )
  }

  getBenefitDetail(id: number): Promise<BenefitDetail> {
    const { client, lifetimes } = this.needs
    return client.get(
      `/v1/Benefits/detail/${id}`,
      (json) => benefitDetailFromJson(dataOf(json), id, (path) => client.picture(path)),
      lifetimes.of('cache_ttl_benefits_detail_minutes'),
    )
  }

  /** Lists don't always say what their benefits are called: then the benefits themselves do. */
  complete(items: readonly BenefitListItem[]): Promise<BenefitListItem[]> {
    return Promise.all(
      items.map(async (item) => {
        if (item.title && item.content) return item
        const detail = await this.getBenefitDetail(item.benefitId).catch(() => undefined)
        return {
          ...item,
          title: item.title || detail?.title || 'Sin título',
          content: item.content || detail?.content || 'Sin descripción',
        }
      }),
    )
  }

  /** So that the reader has it also without a network. */
  keep(detail: BenefitDetail): Promise<unknown> {
    return this.needs.kept.write(nameOf(detail.id), JSON.stringify({ ...detail, keptAt: Date.now() }))
  }

  /** The club has taken it away. */
  drop(id: number): Promise<void> {
    return this.needs.kept.remove(nameOf(id))
  }

  async keptBenefit(id: number): Promise<BenefitDetail | undefined> {
    return readKept(await this.needs.kept.read(nameOf(id)))
  }

  /** Those that the reader has opened, the latest first. */
  async keptBenefits(): Promise<BenefitDetail[]> {
    const { kept } = this.needs
    const names = await kept.names()
    const details = await Promise.all(names.map(async (name) => readKept(await kept.read(name))))
    return details.filter((detail) => detail !== undefined).sort((one, other) => other.keptAt - one.keptAt)
  }

  forget(): Promise<void> {
    return this.needs.kept.clear()
  }

  private readonly itemsIn = (json: unknown): BenefitListItem[] =>
    listOf(dataOf(json)).map((each) => benefitFromJson(each, (path) => this.needs.client.picture(path)))
}

const nameOf = (id: number) => `benefit-${id}`

function readKept(text: string | undefined): (BenefitDetail & { keptAt: number }) | undefined {
  if (!text) return undefined
  try {
    const { startDate, endDate, ...detail } = JSON.parse(text)
    const date = (value: unknown) => (typeof value === 'string' ? new Date(value) : undefined)
    return { ...detail, startDate: date(startDate), endDate: date(endDate) }
  } catch {
    return undefined
  }
}
