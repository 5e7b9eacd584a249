import { expect, test } from 'vitest'
import { indicatorsFromJson } from './IndicatorsFeed'
import { formatIndicatorNumber, indicatorSpokenText, indicatorValueText } from './indicatorTexts'

test.each([
  ['1234.5', '1.234,5'],
  ['1.234,56', '1.234,56'],
  ['12.50', '12,5'],
  ['0.00', '0'],
  ['1.234', '1.234'],
  ['4000', '4000'],
  ['abc', 'abc'],
  ['a,b', 'a,b'],
  ['-0.5', '-0,5'],
  ['-0.0012', '0'],
  ['-1234567,891', '-1.234.567,89'],
  ['1,234,567', '1,234,567'],
  [' ', ''],
])('the number "%s" is shown as "%s"', (written, shown) => {
  expect(formatIndicatorNumber(written)).toBe(shown)
})

const quote = (details: object, status = 'OK') => ({
  Status: status,
  ItemHumanReadableName: 'Dólar TRM',
  ItemDetails: details,
})

const dollar = quote({
  lastprice: { value: '4.012,35', prefixLastPrice: '$' },
  changepercent: { value: '0,42', isNegative: true, suffixChangePercent: '%' },
  netchangevalue: { value: 17 },
  prefixNetChangeValue: '$',
})

test('a quote is read, shown and spoken, wherever the feed puts its signs', () => {
  const [indicator] = indicatorsFromJson({ quote: [quote({}, 'ERROR'), quote({}), 'damaged', dollar] })
  expect(indicatorValueText(indicator!.changePercent, false)).toBe('0,42 %')
  expect(indicatorSpokenText(indicator!)).toBe(
    'Dólar TRM. Valor $4.012,35. disminución de 0,42 %. cambio neto $17',
  )
})

test('signs in code are read, and a fall is one however it is written', () => {
  const [index] = indicatorsFromJson({
    quote: [
      {
        ...quote({
          lastprice: { value: '5.120', prefixLastPrice: '&euro;' },
          changepercent: { value: '1', isNegative: 'true' },
        }),
        ItemHumanReadableName: 'S&amp;P 500',
      },
    ],
  })
  expect(indicatorSpokenText(index!)).toBe('S&P 500. Valor €5.120. disminución de 1')
})

test.each([undefined, false])('a fall with its sign is one also where the mark says %s', (isNegative) => {
  const falling = quote({ lastprice: { value: 8 }, changepercent: { value: '-0,42', isNegative } })
  expect(indicatorSpokenText(indicatorsFromJson({ quote: [falling] })[0]!)).toBe(
    'Dólar TRM. Valor 8. disminución de -0,42',
  )
})

test.each([false, 0, '0.00', '-0,00'])('a change of nothing, written as %s, is not spoken', (nothing) => {
  const steady = {
    lastprice: { value: 8.25 },
    changepercent: { value: nothing, isNegative: false },
    netchangevalue: { value: nothing },
  }
  expect(indicatorSpokenText(indicatorsFromJson({ quote: [quote(steady)] })[0]!)).toBe(
    'Dólar TRM. Valor 8,25',
  )
})

test.each([[{}], [null], [{ quote: 'none' }]])('a feed without quotes is empty: %j', (json) => {
  expect(indicatorsFromJson(json)).toEqual([])
})
