// @vitest-environment happy-dom
import { act, cleanup, render, screen } from '@testing-library/react'
import { Text } from 'react-native'
import { afterEach, expect, test, vi } from 'vitest'
import { Connection } from '@/core/network/connection/Connection'
import { lateIcons } from '@/ui/icons/lateIcons'
import { ConnectionScope } from '@/ui/loading/useReloadOnReturn'
import { LayerRoom } from '@/ui/sheets/LayerRoom'
import { LatePiece } from './LatePiece'
import { LateScreen } from './LateScreen'
import { PageBoundary, RenderReports } from './PageBoundary'

afterEach(cleanup)

async function show(piece: LateScreen) {
  await lateIcons.load()
  const connection = new Connection()
  const onRenderError = vi.fn()
  render(
    <RenderReports value={onRenderError}>
      <ConnectionScope value={connection}>
        <PageBoundary name="article-detail">
          <Text>Artículo</Text>
          <LatePiece screen={piece} given={{}} placeholder={<Text>Espera</Text>} />
        </PageBoundary>
      </ConnectionScope>
    </RenderReports>,
  )
  await act(() => new Promise((resume) => setTimeout(resume)))
  expect(screen.queryByText('Artículo')).not.toBeNull()
  return { connection, onRenderError }
}

test('a piece whose code does not come takes no page away, and comes once there is a network', async () => {
  const fetchComponent = vi.fn(async () => () => <Text>Comentarios</Text>)
  fetchComponent.mockRejectedValueOnce(new TypeError('Failed to fetch'))
  const { connection } = await show(new LateScreen(fetchComponent))
  expect(screen.queryByText('Espera')).not.toBeNull()
  await act(async () => connection.noteCheck(true))
  expect(screen.queryByText('Comentarios')).not.toBeNull()
})

function Comments(): never {
  throw new Error('damaged')
}

test('a piece that can’t be drawn is left out, and reported', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  const { onRenderError } = await show(new LateScreen(async () => Comments))
  const where = { screen: 'article-detail', componentStack: expect.stringContaining('at Comments') }
  expect(onRenderError.mock.calls).toEqual([[expect.objectContaining(where)]])
})

test('a piece whose code is here already is drawn once', async () => {
  const Piece = vi.fn(() => null)
  const piece = new LateScreen(async () => Piece)
  await piece.load()
  await show(piece)
  expect(Piece).toHaveBeenCalledOnce()
})

test('a piece is not drawn anew because another page covers its own, or goes', async () => {
  const Piece = vi.fn(() => null)
  const late = new LateScreen(async () => Piece)
  await Promise.all([late.load(), lateIcons.load()])
  const piece = <LatePiece screen={late} given={{}} />
  const page = (isOnTop: boolean) => (
    <LayerRoom page="home" isOnTop={isOnTop}>
      {piece}
    </LayerRoom>
  )
  const { rerender } = render(page(true))
  rerender(page(false))
  rerender(page(true))
  await act(async () => {})
  expect(Piece).toHaveBeenCalledOnce()
})
