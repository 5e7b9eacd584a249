import { expect, test } from 'vitest'
import { DiagnosticsNotebook } from './DiagnosticsNotebook'

test('a report keeps the keys and breadcrumbs of its moment, and old notes make room for new ones', () => {
  const notebook = new DiagnosticsNotebook(() => 7)
  const said = { name: 'Error', message: 'x', reason: '', fatal: false, stack: '' }
  const report = { ...said, keys: { feature: 'home' }, details: { board: '7' } }
  notebook.keys.screen = 'home'
  notebook.noteBreadcrumb('opened')
  notebook.noteReport(report)
  notebook.keys.screen = 'club'
  notebook.noteBreadcrumb('closed')
  const keys = { screen: 'home', feature: 'home', board: '7' }
  expect(notebook.reports).toEqual([{ ...said, at: 7, keys, breadcrumbs: ['opened'] }])

  for (let index = 0; index < 1_000; index++) {
    notebook.noteReport({ ...report, message: `${index}` })
    notebook.noteBreadcrumb(`${index}`)
    notebook.noteEvent(`${index}`)
    notebook.noteTrace({ name: `${index}`, startedAt: 0, attributes: {}, metrics: {} })
  }
  const { reports, breadcrumbs, events, traces } = notebook
  expect([reports, breadcrumbs, events, traces].map((notes) => notes.length)).toEqual([50, 200, 500, 200])
  expect([reports.at(-1)?.message, breadcrumbs.at(-1)]).toEqual(['999', '999'])
})
