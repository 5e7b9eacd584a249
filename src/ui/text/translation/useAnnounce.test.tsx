// @vitest-environment happy-dom
import { cleanup, render } from '@testing-library/react'
import { useEffect } from 'react'
import { afterEach, expect, test, vi } from 'vitest'
import { say } from '@/platform/screenReader/say'
import { LayerRoom } from '@/ui/sheets/LayerRoom'
import { useSay } from './useAnnounce'

vi.mock('@/platform/screenReader/say', () => ({ say: vi.fn() }))
afterEach(cleanup)

function News({ text }: { text: string }) {
  const tell = useSay()
  useEffect(() => tell(text), [tell, text])
  return null
}

test('a page that another one covers tells nothing to whoever reads there', async () => {
  const page = (isOnTop: boolean, text: string) => (
    <LayerRoom page="/page" isOnTop={isOnTop}>
      <News text={text} />
    </LayerRoom>
  )
  const { rerender } = render(page(true, 'Buscando'))
  rerender(page(false, 'Seguimos buscando'))
  rerender(page(true, 'Lista'))
  await vi.waitFor(() => expect(vi.mocked(say).mock.calls).toEqual([['Buscando'], ['Lista']]))
})
