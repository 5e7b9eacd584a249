// @vitest-environment happy-dom
import { act, fireEvent, render, screen } from '@testing-library/react'
import { observable, runInAction } from 'mobx'
import { expect, test } from 'vitest'
import { PageScope, RouterScope } from '@/navigation/RouterScope'
import { ClubScope, type ClubServices } from '../ClubScope'
import { BenefitsProvider } from './BenefitsProvider'
import { SearchBenefitView } from './SearchBenefitView'

test('that there is nothing stays said while it is asked anew, but not to the guest who has become a member', async () => {
  const answers: ((answer: object) => void)[] = []
  const repository = {
    listBenefits: () => new Promise<object>((resolve) => answers.push(resolve)),
    complete: async (items: unknown) => items,
  }
  const benefits = new BenefitsProvider(repository as never, { selectedCategory: undefined })
  const members = observable({ access: 'signIn', isBusy: false, renew: async () => {} }, {}, { deep: false })
  const services = { benefits, members, analytics: { logScreenView() {} } }
  render(
    <ClubScope services={services as unknown as ClubServices}>
      <RouterScope router={{ back() {} } as never}>
        <PageScope entry={{ key: '1', params: {}, route: {} } as never} isActive>
          <SearchBenefitView />
        </PageScope>
      </RouterScope>
    </ClubScope>,
  )
  fireEvent.change(screen.getByRole('textbox'), { target: { value: 'ramen' } })
  await expect.poll(() => answers.length).toBe(1)
  const isSaid = () => screen.queryByText(/No se encontraron resultados para/) !== null
  await act(async () => answers[0]!({ items: [], total: 0 }))
  expect(isSaid()).toBe(true)
  await act(async () => void benefits.results.ask())
  expect([answers.length, isSaid()]).toEqual([2, true])
  await act(async () => runInAction(() => Object.assign(members, { access: 'identify' })))
  expect([answers.length, isSaid()]).toEqual([3, false])
})
