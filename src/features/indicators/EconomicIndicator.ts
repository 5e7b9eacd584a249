/** One number of a quote, as the feed writes it, with the signs that stand around it. */
export interface IndicatorValue {
  readonly value: string
  /** Such as a currency sign. */
  readonly prefix?: string
  /** Such as "%". */
  readonly suffix?: string
  readonly isNegative?: boolean
}

/** A quote of the markets: the dollar, coffee, an interest rate. */
export interface EconomicIndicator {
  readonly name: string
  readonly lastPrice: IndicatorValue
  readonly changePercent: IndicatorValue
  readonly netChange: IndicatorValue
}
