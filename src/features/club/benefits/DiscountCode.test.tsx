// @vitest-environment happy-dom
import { act, render, screen } from '@testing-library/react'
import { observable, runInAction } from 'mobx'
import { expect, test } from 'vitest'
import { ClubScope, type ClubServices } from '../ClubScope'
import type { BenefitDetail } from '../data/Benefit'
import { DiscountCode } from './DiscountCode'

test('whoever has just been identified waits for the code where they were asked, unless there is none', async () => {
  const members = observable({ user: undefined as object | undefined, isBusy: false }, {}, { deep: false })
  const told = (codigoDescuento: string) => ({ codigoDescuento, segmentId: 1 }) as BenefitDetail
  const page = (detail: BenefitDetail, isComing = true) => (
    <ClubScope services={{ members } as unknown as ClubServices}>
      <DiscountCode detail={detail} isComing={isComing} onEnter={() => {}} />
    </ClubScope>
  )
  const stranger = told('')
  const { rerender } = render(page(stranger))
  const button = () => screen.queryByRole('button')
  expect(button()?.textContent).toContain('Identifícate')
  await act(async () => runInAction(() => (members.user = { segmentId: 1, namePartner: 'Ana' })))
  expect([button()?.textContent, button()?.getAttribute('aria-busy')]).toEqual([
    'Ver código de descuento',
    'true',
  ])
  rerender(page(stranger, false))
  expect(button()).toBeNull()
  rerender(page(told('LUNA20')))
  expect(button()?.getAttribute('aria-busy')).not.toBe('true')
  rerender(page(told('')))
  expect(button()).toBeNull()
})
