// @vitest-environment happy-dom
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react'
import { observable, runInAction } from 'mobx'
import { afterEach, expect, test, vi } from 'vitest'
import { Connection } from '@/core/network/connection/Connection'
import { ApiException } from '@/core/network/failures/ApiException'
import { PageScope, RouterScope } from '@/navigation/RouterScope'
import { ClubScope, type ClubServices } from '../ClubScope'
import { ChallengesProvider } from './ChallengesProvider'
import { DetailChallengeView } from './DetailChallengeView'

afterEach(cleanup)

/** A link to a task, opened by whoever is signed in and unknown to the club. */
function open(ask: (question: { path: string }) => Promise<unknown>) {
  const members = observable(
    {
      access: 'identify',
      document: undefined as unknown,
      isBusy: false,
      isClubUserLoggedIn: false,
      renew: async () => {},
    },
    {},
    { deep: false },
  )
  const session = { isSignedIn: true, reader: undefined }
  const challenges = new ChallengesProvider({
    client: { ask, hasKeys: false } as never,
    members: members as never,
    session,
    connection: new Connection(),
  })
  const services = { challenges, members, session, analytics: { logScreenView() {} } }
  render(
    <ClubScope services={services as unknown as ClubServices}>
      <RouterScope router={{ back() {}, pushNamed() {} } as never}>
        <PageScope entry={{ key: '1', params: { challengeId: '7' } } as never} isActive>
          <DetailChallengeView />
        </PageScope>
      </RouterScope>
    </ClubScope>,
  )
  return members
}

test('a link shows a task to whoever the club doesn’t know yet, and takes them in once it does', async () => {
  const answers: Record<string, unknown> = {
    '/v1/Missions/list': [{ idMission: 7, title: 'Tres desayunos', idSegment: 1, mechanics: '', reward: '' }],
    '/v1/Missions/addpartnermission': 'Ya participas',
  }
  const ask = vi.fn(async ({ path }: { path: string }) => answers[path])
  const members = open(ask)
  fireEvent.click(await screen.findByRole('button', { name: 'Participar' }))
  expect(await screen.findByLabelText('Número de documento')).toBeTruthy()
  expect(ask).toHaveBeenCalledTimes(1)
  await act(async () =>
    runInAction(() =>
      Object.assign(members, {
        access: 'member',
        document: { type: { id: 1 }, number: '1' },
        isClubUserLoggedIn: true,
      }),
    ),
  )
  expect(await screen.findByText('Ya participas')).toBeTruthy()
})

test('where the club tells only members of its tasks, others are asked who they are', async () => {
  open(async () => {
    throw new ApiException('Error al obtener desafíos', { statusCode: 404 })
  })
  expect(await screen.findByRole('button', { name: 'Ingresar al club' })).toBeTruthy()
  expect(await screen.findByLabelText('Número de documento')).toBeTruthy()
})
