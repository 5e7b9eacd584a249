import type { CacheLifetimes } from '@/core/config/CacheLifetimes'
import type { Environment } from '@/core/config/environment'
import type { ApiClient } from '@/core/network/client/ApiClient'
import { decodeEntities } from '@/core/text/entities'
import { isJsonObject, type JsonMap, lenientBoolean, textOf } from '@/core/text/json'
import { readEach } from '@/core/text/readEach'
import type { EconomicIndicator, IndicatorValue } from './EconomicIndicator'

/** The quotes of the economics service, which has an address of its own. */
export class IndicatorsFeed {
  constructor(
    private readonly api: Pick<ApiClient, 'getJson'>,
    private readonly lifetimes: Pick<CacheLifetimes, 'of'>,
    private readonly environment: Pick<Environment, 'get'>,
  ) {}

  /** Rejects when the feed can't be had. A build without the service has no quotes. */
  async fetchEconomicIndicators(): Promise<EconomicIndicator[]> {
    const baseUrl = this.environment.get('API_URL_ECONOMICS')
    if (!baseUrl) return []
    return this.api.getJson(`${baseUrl}files/feeds/indicadores.json`, indicatorsFromJson, {
      lifetime: this.lifetimes.of('cache_ttl_economic_indicators_minutes'),
      feature: 'economic_indicators',
      recovered: true,
    })
  }
}

/** A name without a price tells nobody anything. */
export function indicatorsFromJson(json: unknown): EconomicIndicator[] {
  const quotes = isJsonObject(json) ? json.quote : undefined
  return readEach(quotes, (quote) => (quote.Status === 'OK' ? [indicatorFromJson(quote)] : []))
    .flat()
    .filter(({ name, lastPrice }) => name !== '' && lastPrice.value !== '')
}

function indicatorFromJson(quote: JsonMap): EconomicIndicator {
  const details = isJsonObject(quote.ItemDetails) ? quote.ItemDetails : {}
  return {
    name: writtenText(quote.ItemHumanReadableName),
    lastPrice: valueFrom(details, 'lastprice', 'LastPrice'),
    changePercent: valueFrom(details, 'changepercent', 'ChangePercent'),
    netChange: valueFrom(details, 'netchangevalue', 'NetChangeValue'),
  }
}

/** "S&amp;P 500" is "S&P 500". */
const writtenText = (value: unknown) => decodeEntities(textOf(value))

/** The signs around a number stand with it or, in some editions of the feed, beside it. */
function valueFrom(details: JsonMap, key: string, name: string): IndicatorValue {
  const map = isJsonObject(details[key]) ? details[key] : {}
  const signs = { ...details, ...map }
  const value = map.value === false || map.value === 0 ? '0' : textOf(map.value)
  return {
    value,
    prefix: writtenText(signs[`prefix${name}`]) || undefined,
    suffix: writtenText(signs[`suffix${name}`]) || undefined,
    isNegative: lenientBoolean(map.isNegative, false) || value.trim().startsWith('-'),
  }
}
