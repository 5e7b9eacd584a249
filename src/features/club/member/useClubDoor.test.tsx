// @vitest-environment happy-dom
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react'
import { observable, runInAction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { afterEach, expect, test, vi } from 'vitest'
import { PageScope, RouterScope } from '@/navigation/RouterScope'
import { ClubScope, type ClubServices } from '../ClubScope'
import { useClubDoor } from './useClubDoor'

afterEach(cleanup)

test.each([
  ['waits for the club', [], 1],
  ['opens another page meanwhile', ['article-detail'], 0],
])('whoever signs in to see their profile and %s is led there %o: %i', async (_, others, times) => {
  const members = observable({ access: 'signIn', isClubUserLoggedIn: false, renew: async () => {} })
  const router = observable({
    current: { route: { name: 'home-club' } },
    pushNamed: (name: string) => goTo(name),
  })
  const goTo = (name: string) => runInAction(() => (router.current = { route: { name } }))
  const openProfile = vi.fn()
  const Door = observer(() => {
    const door = useClubDoor()
    return (
      <>
        <button type="button" aria-label="PERFIL" onClick={() => door.openFor(openProfile)} />
        {door.sheets}
      </>
    )
  })
  const Page = observer(() => (
    <PageScope entry={{ key: '1' } as never} isActive={router.current.route.name === 'home-club'}>
      <Door />
    </PageScope>
  ))
  render(
    <ClubScope services={{ members } as unknown as ClubServices}>
      <RouterScope router={router as never}>
        <Page />
      </RouterScope>
    </ClubScope>,
  )
  fireEvent.click(screen.getByLabelText('PERFIL'))
  fireEvent.click(await screen.findByRole('button', { name: /ingresa|inicia/i }))
  expect(router.current.route.name).toBe('login')
  await act(async () => runInAction(() => Object.assign(members, { access: 'identify' })))
  for (const name of ['home-club', ...others]) await act(async () => goTo(name))
  await act(async () =>
    runInAction(() => Object.assign(members, { access: 'member', isClubUserLoggedIn: true })),
  )
  await act(async () => goTo('home-club'))
  expect(openProfile).toHaveBeenCalledTimes(times)
})
