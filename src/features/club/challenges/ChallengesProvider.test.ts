import { observable, runInAction } from 'mobx'
import { expect, test, vi } from 'vitest'
import { Connection } from '@/core/network/connection/Connection'
import { typeDocumentOf } from '../member/documents'
import { ChallengesProvider } from './ChallengesProvider'

test('who has a document but is no member sees what there is for everybody, until the club knows them', async () => {
  const members = observable({
    document: { type: typeDocumentOf(1)!, number: '1000000404' },
    isClubUserLoggedIn: false,
  })
  const ask = vi.fn(async ({ body }: { body: { documentType: string } }) => [`for ${body.documentType}`])
  const { missions } = new ChallengesProvider({
    client: { ask, hasKeys: false } as never,
    members,
    session: { isSignedIn: true, reader: undefined },
    connection: new Connection(),
  })
  await missions.ask()
  expect(ask.mock.lastCall?.[0].body).toEqual({ documentType: '0', documentNumber: '' })
  runInAction(() => {
    members.isClubUserLoggedIn = true
  })
  const asked = missions.ask()
  expect(missions.value).toEqual(['for 0'])
  await asked
  expect(missions.value).toEqual(['for 1'])
})
