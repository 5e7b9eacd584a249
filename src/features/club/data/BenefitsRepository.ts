import type { CacheLifetimes, LifetimeKey } from '@/core/config/CacheLifetimes'
import { isJsonObject, parseJsonLeniently, requiredMap } from '@/core/text/json'
import { readData } from '@/core/text/readData'
import { dateOf } from '@/features/news/model/feedDates'
import type { KeptFiles } from '@/platform/keptFiles/KeptFiles'
import type { Coordinates } from '@/platform/position/Position'
import { type NearbyBenefit, nearbyFromJson } from '../nearby/NearbyBenefit'
import {
  type BenefitDetail,
  type BenefitListItem,
  type BenefitPage,
  benefitDetailFromJson,
  benefitFromJson,
  hasEnded,
} from './Benefit'
import type { ClubClient } from './ClubClient'
import { knownData } from './knownData'
import { numberOf } from './numbers'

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

/** The discounts that the club has for its members. */
export class BenefitsRepository {
  constructor(private readonly needs: Needs) {}

  listBenefits({ categoryId, size, page, keyword }: BenefitWish): Promise<BenefitPage> {
    const query = { from: size * page, size, categoryId, keyword }
    return this.get(`list${queryOf(query)}`, 'cache_ttl_benefits_list_minutes', (json) => ({
      items: this.itemsIn(json),
      total: numberOf(requiredMap(json).dataCount),
    }))
  }

  getFeaturedBenefits(categoryId: number): Promise<BenefitListItem[]> {
    return this.get(
      `featured${queryOf({ categoryId })}`,
      'cache_ttl_benefits_second_banners_minutes',
      this.itemsIn,
    )
  }

  /** Within a kilometre. Where that is, only the club hears, and not to the metre. */
  getNearbyBenefits({ latitude, longitude }: Coordinates, categoryId?: number): Promise<NearbyBenefit[]> {
    const query = { diameters: 1, latitud: latitude.toFixed(3), longitud: longitude.toFixed(3), categoryId }
    const decode = (json: unknown) => readData(json, (each) => nearbyFromJson(each, this.picture))
    return this.get(`nearbypoints${queryOf(query)}`, 'cache_ttl_benefits_nearby_minutes', decode, true)
  }

  getHomeBanners(): Promise<BenefitListItem[]> {
    return this.get('homebanner/2', 'cache_ttl_benefits_banners_minutes', this.itemsIn)
  }

  getBenefitDetail(id: number): Promise<BenefitDetail> {
    const decode = (json: unknown) =>
      benefitDetailFromJson(knownData(json, 'No pudimos cargar el beneficio'), id, this.picture)
    return this.get(`detail/${id}`, 'cache_ttl_benefits_detail_minutes', decode)
  }

  /**
   * Lists don't always say what their benefits are called: then the benefits themselves do, as far as they can be had. To ask
   * for each of them would hold up the whole list.
   */
  complete(
    items: readonly BenefitListItem[],
    onFailure: (failure: unknown) => void,
  ): Promise<BenefitListItem[]> {
    return Promise.all(
      items.map(async (item) => {
        if (item.title) return item
        const detail = await this.getBenefitDetail(item.benefitId).catch(onFailure)
        return { ...item, title: detail?.title || untitled }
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
    return this.readKept(nameOf(id))
  }

  /** Those that the reader has opened, the latest first. */
  async keptBenefits(): Promise<BenefitDetail[]> {
    const names = await this.needs.kept.names()
    const details = await Promise.all(names.map((name) => this.readKept(name)))
    return details.filter((detail) => detail !== undefined).sort((one, other) => other.keptAt - one.keptAt)
  }

  forget(): Promise<void> {
    return this.needs.kept.clear()
  }

  /** What has ended leaves the device. */
  private async readKept(name: string) {
    const { kept } = this.needs
    const detail = keptFromText(await kept.read(name))
    if (!detail || !hasEnded(detail)) return detail
    await kept.remove(name)
    return undefined
  }

  private readonly picture = (path: string) => this.needs.client.picture(path)

  private readonly itemsIn = (json: unknown): BenefitListItem[] =>
    readData(json, (each) => benefitFromJson(each, this.picture))

  private get<T>(
    path: string,
    lifetime: LifetimeKey,
    decode: (json: unknown) => T,
    isPrivate = false,
  ): Promise<T> {
    const { client, lifetimes } = this.needs
    return client.get(`/v1/Benefits/${path}`, decode, lifetimes.of(lifetime), { isPrivate })
  }
}

/** What a benefit is called whose name nobody says. */
export const untitled = 'Sin título'

/** Only of what is wished for. */
function queryOf(fields: Readonly<Record<string, string | number | undefined>>): string {
  const pairs = Object.entries(fields).flatMap(([name, value]) =>
    value === undefined ? [] : [`${name}=${encodeURIComponent(value)}`],
  )
  return pairs.length === 0 ? '' : `?${pairs.join('&')}`
}

const nameOf = (id: number) => `benefit-${id}`

/** All that a benefit has: an earlier version of the app may have kept less of one, or something else. */
const blank = benefitDetailFromJson({}, 0, String)

function keptFromText(text: string | undefined): (BenefitDetail & { keptAt: number }) | undefined {
  const json = parseJsonLeniently(text ?? '')
  if (!isJsonObject(json)) return undefined
  const known = Object.entries({ ...blank, keptAt: 0 }).map(([name, usual]) => [
    name,
    typeof json[name] === typeof usual ? json[name] : usual,
  ])
  const detail = {
    ...Object.fromEntries(known),
    startDate: dateOf(json.startDate),
    endDate: dateOf(json.endDate),
  }
  return detail.id > 0 ? detail : undefined
}
