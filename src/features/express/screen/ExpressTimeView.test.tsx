// @vitest-environment happy-dom
import { render, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { PageScope, RouterScope } from '@/navigation/RouterScope'
import { lateIcons } from '@/ui/icons/lateIcons'
import { ExpressScope, type ExpressServices } from '../ExpressScope'
import { ExpressNewsProvider } from '../store/ExpressNewsProvider'
import { ExpressTimeView } from './ExpressTimeView'

test('why there is no bulletin can be read on its dark page by day too', async () => {
  await lateIcons.load()
  const express = new ExpressNewsProvider({
    feed: { lifetime: 0, fetchExpressNews: () => Promise.reject(new Error('ill')) },
    preferences: { getBool: () => true, setBool: async () => true },
  })
  const entry = { key: 'home-express#1' }
  const services = { express, events: { opened: vi.fn() } } as unknown as ExpressServices
  render(
    <RouterScope router={{ stack: [entry], current: entry } as never}>
      <PageScope entry={entry as never} isActive>
        <ExpressScope services={services}>
          <ExpressTimeView />
        </ExpressScope>
      </PageScope>
    </RouterScope>,
  )
  expect((await screen.findByRole('heading')).style.color).toContain('255, 255, 255')
})
