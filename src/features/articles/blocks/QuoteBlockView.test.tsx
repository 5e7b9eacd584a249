// @vitest-environment happy-dom
import { cleanup, render } from '@testing-library/react'
import { afterEach, expect, test } from 'vitest'
import { QuoteBlockView } from './QuoteBlockView'

afterEach(cleanup)

test.each([
  ['Esto apenas empieza', '“Esto apenas empieza”'],
  ['"Esto apenas empieza"', '“Esto apenas empieza”'],
  ['“Le dicen «la loca» del agua”', '“Le dicen «la loca» del agua”'],
  ['Nos prometieron la "paz total"', '“Nos prometieron la "paz total"”'],
  ['«Jíbaro» es quien vende', '“«Jíbaro» es quien vende”'],
])('%s has its marks once, and those of its words', (description, shown) => {
  const data = { name: '', image: '', description, cargo: '', slug: '', mail: '' }
  const { container } = render(
    <QuoteBlockView type="phrase" data={data} article={{} as never} renderBlock={() => null} />,
  )
  expect(container.textContent).toBe(shown)
})
