// @vitest-environment happy-dom
import { cleanup, fireEvent, render, screen } from '@testing-library/react'
import { Text } from 'react-native'
import { afterEach, expect, it, vi } from 'vitest'
import { SteadyRow } from '@/ui/lists/SteadyStories'
import type { PagerProps } from '@/ui/pager/PagerProps'
import { ContentCarousel } from './ContentCarousel'

vi.mock('@/ui/lists/useRowState', () => import('@/ui/lists/useRowState.native'))
vi.mock('@/ui/pager/Pager', () => ({
  Pager: ({ index, onIndexChange, renderPage }: PagerProps) => (
    <button type="button" onClick={() => onIndexChange(index + 1)}>
      {renderPage(index, true)}
    </button>
  ),
}))
afterEach(cleanup)

it('on phones a story comes back with the picture that its reader has leafed to, and the next one with its first', () => {
  const list = { landmarks: new Set<never>(), kept: new Map<string, unknown>() }
  const lead = (story: string) => (
    <SteadyRow key={story} name="emergencia" {...list}>
      <ContentCarousel
        width={300}
        height={200}
        pages={[1, 2, 3].map((place) => <Text key={`${story} ${place}`}>{`${story} ${place}`}</Text>)}
      />
    </SteadyRow>
  )
  const { rerender } = render(lead('Sismo'))
  fireEvent.click(screen.getByRole('button'))
  rerender(lead('Rescate'))
  expect(screen.getByRole('button').textContent).toBe('Rescate 1')
  rerender(lead('Sismo'))
  expect(screen.getByRole('button').textContent).toBe('Sismo 2')
})
