// @vitest-environment happy-dom
import { act, cleanup, fireEvent, render } from '@testing-library/react'
import { observable, runInAction } from 'mobx'
import { afterEach, expect, test, vi } from 'vitest'
import { FakeAddressBar } from '@/navigation/fakeAddressBar'
import { Router } from '@/navigation/Router'
import { RouterScope } from '@/navigation/RouterScope'
import { PagerPosition } from '@/ui/pager/PagerPosition'
import { MenuScope, type MenuServices } from '../MenuScope'
import { createMenuItem, type MenuItem, ownEntries } from '../model/MenuItem'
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

function showStrip(sections: readonly MenuItem[], menu: object, position?: PagerPosition) {
  vi.stubGlobal('ResizeObserver', Layout)
  vi.spyOn(HTMLElement.prototype, 'offsetWidth', 'get').mockReturnValue(100)
  const router = new Router(new FakeAddressBar('/home'))
  router.start()
  const services = observable({ activeHint: undefined as string | undefined, menu })
  const strip = (shown: readonly MenuItem[]) => (
    <RouterScope router={router}>
      <MenuScope services={services as unknown as MenuServices}>
        <SectionStrip sections={shown} position={position} onSectionTap={() => {}} />
      </MenuScope>
    </RouterScope>
  )
  const { container, rerender } = render(strip(sections))
  return { services, container, change: (next: readonly MenuItem[]) => rerender(strip(next)) }
}

afterEach(cleanup)

test('the line under the open section is back once no hint points at the strip any more', async () => {
  const { services, container } = showStrip(ownEntries, {}, new PagerPosition())
  const line = () => container.querySelector<HTMLElement>('[style*="scaleX"]')
  await vi.waitFor(() => expect(line()?.style.opacity).toBe('1'))
  for (const hint of ['section_bar_coach_mark', undefined])
    act(() => runInAction(() => Object.assign(services, { activeHint: hint })))
  expect(line()?.style.opacity).toBe('1')
})

test('who arranges sections keeps the place in the strip that they look at', async () => {
  const sections = Array.from({ length: 9 }, (_, id) =>
    createMenuItem({ id, alias: `${id}`, title: `${id}`, orderIndex: id }),
  )
  const scroll = vi.fn()
  HTMLElement.prototype.scroll = scroll
  const { container, change } = showStrip(sections.slice(1), { selectedMenuItem: sections[3] })
  await vi.waitFor(() => expect(scroll).toHaveBeenCalledOnce())
  const list = container.querySelector('[role=tablist]')!.parentElement!.parentElement!
  list.scrollLeft = 600
  fireEvent.scroll(list)
  change(sections)
  await act(() => new Promise((resume) => setTimeout(resume, 50)))
  expect(scroll).toHaveBeenCalledOnce()
})
