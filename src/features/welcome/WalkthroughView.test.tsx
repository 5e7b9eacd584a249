// @vitest-environment happy-dom
import { cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, expect, it } from 'vitest'
import { AnalyticsService } from '@/core/analytics/AnalyticsService'
import { RouterScope } from '@/navigation/RouterScope'
import { WalkthroughView } from './WalkthroughView'
import { WelcomeScope } from './WelcomeScope'

afterEach(cleanup)

it('goes on page by page, and from the last one to the home', () => {
  const went: string[] = []
  const services = {
    analytics: new AnalyticsService(),
    preferences: { getBool: () => true, setBool: async () => true },
    mayNavigate: () => true,
  }
  render(
    <RouterScope router={{ goNamed: (name: string) => went.push(name) } as never}>
      <WelcomeScope services={services}>
        <WalkthroughView />
      </WelcomeScope>
    </RouterScope>,
  )
  for (const title of ['Elige los temas que más te interesan', 'Lo que no te debes perder hoy', undefined]) {
    if (title) expect(screen.queryByText(title)).not.toBeNull()
    expect(screen.queryByRole('button', { name: 'Ingresar' })).toBeNull()
    fireEvent.click(screen.getByRole('button', { name: 'Siguiente' }))
  }
  expect(screen.queryByText('Mis noticias')).not.toBeNull()
  expect(screen.queryByRole('button', { name: 'Siguiente' })).toBeNull()
  expect(went).toEqual([])
  fireEvent.click(screen.getByRole('button', { name: 'Ingresar' }))
  expect(went).toEqual(['home'])
})
