// @vitest-environment happy-dom
import { act, render, screen } from '@testing-library/react'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { expect, test } from 'vitest'
import { Loaded } from '@/core/async/Loaded'
import { useNewFailure } from './useNewFailure'

let fail: (why: string) => void
const news = new Loaded(() => new Promise((_, reject) => (fail = reject)))

const Page = observer(function Page() {
  const failure = useNewFailure(news)
  useEffect(() => void news.ask(), [])
  return failure ? `${failure}` : 'waiting'
})

test('a page that has failed opens again without the old failure; a new one stays while it is tried once more', async () => {
  const { unmount } = render(<Page />)
  await act(async () => fail('offline'))
  expect(screen.queryByText('offline')).not.toBeNull()
  unmount()

  render(<Page />)
  expect(screen.queryByText('waiting')).not.toBeNull()
  await act(async () => fail('slow'))
  await act(async () => void news.ask())
  expect(screen.queryByText('slow')).not.toBeNull()
})
