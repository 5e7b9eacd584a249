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

test('nobody says that a section is unknown while the newsroom’s menu is on its way', () => {
  const menu = observable({ sourceMenu: ownEntries, isLoading: true, ensureLoaded: async () => {} })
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
  act(() =>
    runInAction(() => {
      menu.isLoading = false
    }),
  )
  expect(refusal()).toBeTruthy()
})
