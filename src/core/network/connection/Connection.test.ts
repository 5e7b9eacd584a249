import { expect, it, vi } from 'vitest'
import { ApiException } from '../failures/ApiException'
import { Connection } from './Connection'

const lost = new ApiException('', { kind: 'connection' })

function connectionAt(start = 0) {
  const clock = { now: start }
  return { clock, connection: new Connection(() => clock.now) }
}

it.each([
  ['connection', 1],
  ['timeout', 1],
  ['status', 0],
  ['format', 0],
] as const)(
  'what failed with the kind "%s" loads again %d times when the connection returns',
  (kind, times) => {
    const { connection } = connectionAt()
    const load = vi.fn()
    connection.noteCheck(false)
    connection.reloadOnReturn(new ApiException('', { kind }), load)
    connection.noteCheck(false)
    expect(load).not.toHaveBeenCalled()
    connection.noteCheck(true)
    connection.noteCheck(true)
    expect(load).toHaveBeenCalledTimes(times)
  },
)

it('asks a server that stays away less and less often, and at once when the network was gone meanwhile', () => {
  const { clock, connection } = connectionAt()
  const loadedAt: number[] = []
  const load = () => {
    loadedAt.push(clock.now / 1000)
    connection.reloadOnReturn(lost, load)
  }
  connection.reloadOnReturn(lost, load)
  const checkUntil = (end: number) => {
    for (; clock.now <= end * 1000; clock.now += 1000) connection.noteCheck(true)
  }
  checkUntil(100)
  expect(loadedAt).toEqual([0, 5, 15, 35, 75])
  connection.noteCheck(false)
  checkUntil(108)
  expect(loadedAt.slice(5)).toEqual([101, 106])
})

it('lets nobody wait for somebody else’s server', () => {
  const { clock, connection } = connectionAt()
  const deaf = {}
  const ask = () => void connection.reloadOnReturn(lost, ask.bind(undefined), deaf)
  ask()
  for (; clock.now < 100_000; clock.now += 1000) connection.noteCheck(true)
  const load = vi.fn()
  connection.reloadOnReturn(lost, load)
  expect(connection.isInDoubt).toBe(true)
  connection.noteCheck(true)
  expect(load).toHaveBeenCalledOnce()
})

it('lets nobody wait longer for having tried by hand as well', () => {
  const { clock, connection } = connectionAt()
  const load = vi.fn()
  const who = {}
  const fail = () => connection.reloadOnReturn(lost, load, who)
  fail()
  connection.noteCheck(true)
  for (let tries = 0; tries < 4; tries++) fail()
  clock.now += 5000
  connection.noteCheck(true)
  load.mockClear()
  fail()
  clock.now += 10_000
  connection.noteCheck(true)
  expect(load).toHaveBeenCalledOnce()
})

it('calls off what nobody waits for any more', () => {
  const { connection } = connectionAt()
  const load = vi.fn()
  connection.reloadOnReturn(lost, load)()
  connection.noteCheck(true)
  expect(load).not.toHaveBeenCalled()
})

it('blames the connection for a lost picture only when it was lost', () => {
  const { connection } = connectionAt()
  const [missing, unlucky] = [vi.fn(), vi.fn()]
  connection.reloadAfterLoss(missing)
  connection.noteCheck(true)
  connection.reloadAfterLoss(unlucky)
  connection.noteCheck(false)
  connection.noteCheck(true)
  expect([missing, unlucky].map((load) => load.mock.calls.length)).toEqual([0, 1])
})
