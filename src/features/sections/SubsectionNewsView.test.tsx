// @vitest-environment happy-dom
import { act, cleanup, render, screen } from '@testing-library/react'
import { observable, runInAction } from 'mobx'
import { afterEach, expect, test } from 'vitest'
import { MenuScope, type MenuServices } from '@/features/menu/MenuScope'
import { ownEntries } from '@/features/menu/model/MenuItem'
import { PageScope, RouterScope } from '@/navigation/RouterScope'
import { SectionsScope, type SectionsServices } from './SectionsScope'
import { SubsectionNewsView } from './SubsectionNewsView'

afterEach(cleanup)

test('nobody says that a section is unknown before the newsroom’s menu has come', () => {
  const menu = observable(
    {
      sourceMenu: ownEntries,
      isLoading: true,
      failure: undefined as unknown,
      ensureLoaded: async () => {},
    },
    {},
    { deep: false },
  )
  render(
    <SectionsScope services={{} as SectionsServices}>
      <MenuScope services={{ menu } as unknown as MenuServices}>
        <RouterScope router={{ back: () => {} } as never}>
          <PageScope entry={{ key: '1', query: { section: 'clima' } } as never} isActive>
            <SubsectionNewsView />
          </PageScope>
        </RouterScope>
      </MenuScope>
    </SectionsScope>,
  )
  const refusal = () => screen.queryByRole('heading', { name: 'No encontramos esta sección' })
  expect(refusal()).toBeNull()
  const change = (news: Partial<typeof menu>) => act(() => runInAction(() => void Object.assign(menu, news)))
  change({ isLoading: false, failure: new Error('HTTP 500') })
  expect(refusal()).toBeNull()
  expect(screen.getByRole('heading', { name: 'No pudimos cargar esta sección' })).toBeTruthy()
  change({ failure: undefined })
  expect(refusal()).toBeTruthy()
})
