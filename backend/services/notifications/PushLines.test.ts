import { randomUUID } from 'node:crypto'
import { afterAll, expect, test, vi } from 'vitest'
import { Readers } from '../../readers/Readers'
import { PushLines } from './PushLines'

const readers = new Readers(undefined, () => new Date())
afterAll(() => readers.close())

test('a notification finds its audience without a look at each device, and waits for those who were cut off', () => {
  const { accounts, pushDevices } = readers
  const { uid } = accounts.findByEmail('ana@example.test')!
  const [phone, tablet, guest] = [randomUUID(), randomUUID(), randomUUID()]
  for (const hers of [phone, tablet]) pushDevices.giveTo(hers, uid, null)
  // What she wants on one she wants on all.
  pushDevices.changeTags(phone, { deportes: 'true' }, [])
  pushDevices.changeTags(guest, { economia: 'true', deportes: 'false' }, [])
  const lines = new PushLines(pushDevices)
  for (const device of [phone, tablet, guest]) lines.open(device, Number.NaN)

  const look = vi.spyOn(pushDevices, 'see')
  const reached = [{}, { topic: 'deportes' }, { topic: 'economia' }, { uid }, { uid, topic: 'economia' }].map(
    (audience) => lines.send({ audience }, audience),
  )
  expect(reached).toEqual([3, 2, 1, 2, 0])
  expect(look).not.toHaveBeenCalled()

  const missed = String(lines.open(guest, 0).read())
  expect(missed.match(/^data: .*$/gm)).toEqual([
    'data: {"audience":{}}',
    'data: {"audience":{"topic":"economia"}}',
  ])
})

test('a browser that a full disk turns away takes no line with it', () => {
  const lines = new PushLines(readers.pushDevices)
  vi.spyOn(readers.pushDevices, 'see').mockImplementationOnce(() => {
    throw new Error('database or disk is full')
  })
  expect(() => lines.open(randomUUID(), Number.NaN)).toThrow('full')
  expect(lines.send({}, {})).toBe(0)
})
