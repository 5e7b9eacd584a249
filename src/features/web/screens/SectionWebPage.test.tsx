// @vitest-environment happy-dom
import { act, render } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { PageScope, RouterScope } from '@/navigation/RouterScope'
import { outsideApps } from '@/platform/openAddress/openAddress'
import { WebScope, type WebServices } from '../WebScope'
import { SectionWebPage } from './SectionWebPage'

test('a section on another site opens there each time that its tab is chosen, with the front page behind it', async () => {
  const open = vi.spyOn(outsideApps, 'open').mockResolvedValue(undefined)
  const router = { canGoBack: false, replace: vi.fn() }
  const services = {
    hosts: { origin: 'https://kovarelo.test', siteDomain: 'kovarelo.test' },
    session: { isSignedIn: false },
    soundFloor: { leave() {} },
    isOn: () => false,
  }
  const tab = (isSelected: boolean) => (
    <WebScope services={services as unknown as WebServices}>
      <RouterScope router={router as never}>
        <PageScope entry={{ key: 'home' } as never} isActive={isSelected}>
          <SectionWebPage address="https://podcast.example/" title="Pódcast" isSelected={isSelected} />
        </PageScope>
      </RouterScope>
    </WebScope>
  )
  const { rerender } = render(tab(true))
  for (const isSelected of [false, true]) await act(async () => rerender(tab(isSelected)))
  expect(open).toHaveBeenCalledTimes(2)
  expect(router.replace.mock.calls).toEqual([['/home'], ['/home']])
})
