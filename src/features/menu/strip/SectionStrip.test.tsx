// @vitest-environment happy-dom
import { act, render } from '@testing-library/react'
import { observable, runInAction } from 'mobx'
import { expect, test, vi } from 'vitest'
import { FakeAddressBar } from '@/navigation/fakeAddressBar'
import { Router } from '@/navigation/Router'
import { RouterScope } from '@/navigation/RouterScope'
import { PagerPosition } from '@/ui/pager/PagerPosition'
import { MenuScope, type MenuServices } from '../MenuScope'
import { ownEntries } from '../model/MenuItem'
import { SectionStrip } from './SectionStrip'

/** This page lays nothing out: everything is as wide as everything else. */
class Layout {
  constructor(private readonly tell: (entries: object[]) => void) {}
  observe(target: Element) {
    setTimeout(() => this.tell([{ target }]))
  }
  unobserve() {}
  disconnect() {}
}

test('the line under the open section is back once no hint points at the strip any more', async () => {
  vi.stubGlobal('ResizeObserver', Layout)
  vi.spyOn(HTMLElement.prototype, 'offsetWidth', 'get').mockReturnValue(100)
  const router = new Router(new FakeAddressBar('/home'))
  router.start()
  const services = observable({ activeHint: undefined as string | undefined, menu: {} })
  const { container } = render(
    <RouterScope router={router}>
      <MenuScope services={services as unknown as MenuServices}>
        <SectionStrip sections={ownEntries} position={new PagerPosition()} onSectionTap={() => {}} />
      </MenuScope>
    </RouterScope>,
  )
  const line = () => container.querySelector<HTMLElement>('[style*="scaleX"]')
  await vi.waitFor(() => expect(line()?.style.opacity).toBe('1'))
  for (const hint of ['section_bar_coach_mark', undefined])
    act(() => runInAction(() => Object.assign(services, { activeHint: hint })))
  expect(line()?.style.opacity).toBe('1')
})
