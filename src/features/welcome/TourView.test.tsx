// @vitest-environment happy-dom
import { cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, expect, it } from 'vitest'
import { AnalyticsService } from '@/core/analytics/AnalyticsService'
import { RouterScope } from '@/navigation/RouterScope'
import { TourView } from './TourView'
import { WelcomeScope } from './WelcomeScope'

afterEach(cleanup)

function openTour({ hasEntered = false, mayNavigate = true } = {}) {
  const events: string[] = []
  const went: string[] = []
  const stored: Record<string, boolean> = hasEntered ? { isFirstLogin: true } : {}
  const analytics = new AnalyticsService()
  analytics.connect((told) => {
    if (told.kind === 'screen') events.push(`screen_view: ${told.screen.name}`)
    if (told.kind === 'event') events.push(`${told.name}: ${told.parameters.button_name}`)
  })
  const preferences = {
    getBool: (key: string) => stored[key],
    setBool: async (key: string, value: boolean) => {
      stored[key] = value
      return true
    },
  }
  const router = {
    go: (location: string) => void went.push(`go ${location}`),
    pushNamed: (name: string) => void went.push(`push ${name}`),
  }
  const services = { analytics, preferences, mayNavigate: () => mayNavigate }
  render(
    <RouterScope router={router as never}>
      <WelcomeScope services={services}>
        <TourView />
      </WelcomeScope>
    </RouterScope>,
  )
  return { events, went, stored }
}

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }))

it('leads a new guest through the walkthrough, and remembers the visit', () => {
  const { events, went, stored } = openTour()
  press('Continuar como invitado')
  expect(went).toEqual(['go /walkthrough'])
  expect(stored).toEqual({ isFirstLogin: true })
  expect(events).toEqual(['screen_view: Onboarding', 'onboarding: continuar como invitado'])
})

it('leads a guest who has been here before straight to the home', () => {
  const { went } = openTour({ hasEntered: true })
  press('Continuar como invitado')
  expect(went).toEqual(['go /home'])
})

it('does nothing while a notification opens its own target', () => {
  const { events, went, stored } = openTour({ mayNavigate: false })
  press('Continuar como invitado')
  expect([went, stored, events]).toEqual([[], {}, ['screen_view: Onboarding']])
})

it('lays the sign-in over the tour', () => {
  const { went } = openTour()
  press('Ingresar')
  expect(went).toEqual(['push login'])
})
