// @vitest-environment happy-dom
import { act, cleanup, render, screen } from '@testing-library/react'
import { Text } from 'react-native'
import { afterEach, expect, test, vi } from 'vitest'
import { lateIcons } from '@/ui/icons/lateIcons'
import { LateScreen, LateScreenView } from './LateScreen'

afterEach(() => {
  cleanup()
  vi.useRealTimers()
})

test('what lies over all pages takes none of them away when its code does not come, and comes later', async () => {
  await lateIcons.load()
  vi.useFakeTimers()
  const fetchComponent = vi.fn(async () => () => <Text>Reproductor</Text>)
  fetchComponent.mockRejectedValueOnce(new Error('offline'))
  const onFailure = vi.fn()
  render(
    <>
      <Text>Portada</Text>
      <LateScreenView screen={new LateScreen(fetchComponent)} given={{}} onFailure={onFailure} />
    </>,
  )
  await act(() => vi.advanceTimersByTimeAsync(0))
  expect(onFailure).toHaveBeenCalledOnce()
  expect(screen.queryByText('Portada')).not.toBeNull()
  await act(() => vi.advanceTimersByTimeAsync(3000))
  expect(screen.queryByText('Reproductor')).not.toBeNull()
})
