// @vitest-environment happy-dom
// @vitest-environment-options {"settings":{"handleDisabledFileLoadingAsSuccess":true}}
import { cleanup, render } from '@testing-library/react'
import { afterEach, expect, test } from 'vitest'
import { LayerRoom } from '@/ui/sheets/LayerRoom'
import { WebPage } from './WebPage'

afterEach(cleanup)

const partner = 'https://edicion.socio.example/hoy'

test.each([
  ['a page of the site', `${location.origin}/ayuda`, 'site', true],
  ['a partner’s page, into which nobody can reach', partner, 'site', false],
  ['a chart of others', partner, 'stranger', false],
] as const)('%s that another page covers: %s', (_, address, kind, stays) => {
  const page = (isOnTop: boolean) => (
    <LayerRoom page="/page" isOnTop={isOnTop}>
      <WebPage title="Página" kind={kind} source={{ address }} />
    </LayerRoom>
  )
  const { container, rerender } = render(page(true))
  const isThere = () => container.querySelector('iframe') !== null
  expect(isThere()).toBe(true)
  rerender(page(false))
  expect(isThere()).toBe(stays)
  rerender(page(true))
  expect(isThere()).toBe(true)
})

test.each([
  ['without an origin', `${location.origin}/embed/uno`, 'fullscreen *'],
  ['with an origin of its own', partner, 'fullscreen'],
])('a frame %s may fill the screen', (_, address, allowed) => {
  const { container } = render(<WebPage title="Video" kind="film" source={{ address }} />)
  expect(container.querySelector('iframe')?.allow.split('; ')).toContain(allowed)
})
