// @vitest-environment happy-dom
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react'
import { observable, runInAction } from 'mobx'
import { afterEach, expect, test } from 'vitest'
import { PageScope, RouterScope } from '@/navigation/RouterScope'
import { MyNewsScope, type MyNewsServices } from '../MyNewsScope'
import { TopicNotifications } from './TopicNotifications'

afterEach(cleanup)

test('whoever allows notifications by keyboard is still at that switch when the topics come', async () => {
  const notifications = observable({
    isAllowed: false,
    look: async () => {},
    change: async () => runInAction(() => Object.assign(notifications, { isAllowed: true })),
  })
  const myNews = {
    categories: [{ id: '1', name: 'Economía', img: '' }],
    isReady: true,
    isSelected: () => false,
  }
  const services = { notifications, myNews, session: { isSignedIn: true }, analytics: {} }
  render(
    <MyNewsScope services={services as unknown as MyNewsServices}>
      <RouterScope router={{} as never}>
        <PageScope entry={{ key: '1' } as never} isActive>
          <TopicNotifications />
        </PageScope>
      </RouterScope>
    </MyNewsScope>,
  )
  const permission = screen.getByRole('switch', { name: 'Permitir Notificaciones' })
  permission.focus()
  await act(async () => fireEvent.click(permission))
  expect(screen.getByRole('switch', { name: 'Economía' })).toBeTruthy()
  expect(document.activeElement).toBe(permission)
})
