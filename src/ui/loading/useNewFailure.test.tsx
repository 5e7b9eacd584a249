// @vitest-environment happy-dom
import { act, render, screen } from '@testing-library/react'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { expect, test } from 'vitest'
import { Loaded } from '@/core/async/Loaded'
import { Connection } from '@/core/network/connection/Connection'
import { useNewFailure } from './useNewFailure'
import { ConnectionScope } from './useReloadOnReturn'

let fail: (why: string) => void
const news = new Loaded(() => new Promise((_, reject) => (fail = reject)))
const connection = new Connection()

const Page = observer(function Page({ isHere }: { isHere: boolean }) {
  const failure = useNewFailure(news, isHere)
  useEffect(() => {
    if (isHere) void news.ask()
  }, [isHere])
  return failure ? `${failure}` : 'waiting'
})

const page = (isHere = true) => (
  <ConnectionScope value={connection}>
    <Page isHere={isHere} />
  </ConnectionScope>
)
const see = (text: string) => expect(screen.queryByText(text)).not.toBeNull()

test('whoever comes to a page that has failed, or back to it, sees no old failure; a new one stays while it is tried once more', async () => {
  const { unmount } = render(page())
  await act(async () => fail('offline'))
  see('offline')
  unmount()

  const { rerender } = render(page())
  see('waiting')
  await act(async () => fail('slow'))
  await act(async () => void news.ask())
  see('slow')
  await act(async () => fail('lost'))

  rerender(page(false))
  see('lost')
  rerender(page())
  see('waiting')
  await act(async () => fail('gone'))
  see('gone')

  // Without a network the page would only flicker.
  rerender(page(false))
  connection.noteDevice(false)
  rerender(page())
  see('gone')
})
