import { expect, it } from 'vitest'
import { parseHtml } from './parseHtml'
import { columnsOf } from './tableColumns'

const columns = (html: string) => {
  const [table] = parseHtml(`<table>${html}</table>`)
  return table?.kind === 'table' ? columnsOf(table.rows) : []
}

it('gives each column room for its words, and tells numbers from texts', () => {
  const rows =
    '<tr><th>Ciudad<th>Alza<th>Precio<tr><td>Barrancabermeja, Santander<td>−4,8 %<td>$ 1.200' +
    '<tr><td colspan="3">Fuente: sondeo propio<tr><td>Cali<td>12 %<td>$ 900'
  expect(columns(rows)).toEqual([
    { letters: 20, isOfNumbers: false },
    { letters: 6, isOfNumbers: true },
    { letters: 7, isOfNumbers: true },
  ])
})
