import { mkdtempSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, onTestFinished, test } from 'vitest'
import { startNewsroom } from '../../server/startNewsroom'
import { CountingNight, lastStep, usualPace } from './CountingNight'
import { countDepartments, sumOf } from './tally'

const minute = 60_000

function nightAt(start = 0, file?: string) {
  const time = { now: start }
  const night = new CountingNight(() => new Date(time.now), file)
  return { night, time }
}

test('the count grows to the last table, rests there and begins anew, with ever newer bulletins', () => {
  const { night, time } = nightAt()
  let last = night.now()
  const steps = [last.step]
  for (; time.now < 12 * minute; time.now += usualPace) {
    const next = night.now()
    expect(next.number).toBeGreaterThanOrEqual(last.number)
    if (next.number > last.number) steps.push(next.step)
    last = next
  }
  const whole = Array.from({ length: lastStep }, (_, index) => index + 1)
  expect(steps).toEqual([...whole, ...whole].slice(0, steps.length))
  expect(steps.length).toBeGreaterThan(lastStep)
})

test('after a restart the bulletins go on from the last', () => {
  const file = join(mkdtempSync(join(tmpdir(), 'election-')), 'election.json')
  const { night } = nightAt(0, file)
  night.begin({ step: 7 })
  const before = night.now()
  expect(nightAt(1000, file).night.now()).toEqual(before)
  expect(nightAt(usualPace, file).night.now().number).toBe(before.number + 1)
  expect(nightAt(1e9, file).night.now().number).toBeGreaterThan(before.number)
})

test('it goes on where nothing can be written', () => {
  const { night, time } = nightAt(0, join(__filename, 'election.json'))
  time.now = usualPace
  expect(night.now().step).toBe(2)
})

test('nobody loses votes from one bulletin to the next', () => {
  let before = countDepartments(0)
  for (let step = 1; step <= 50; step++) {
    const now = countDepartments(step / 50)
    for (const [place, { votes }] of now.entries())
      for (const [index, count] of votes.entries())
        expect(count).toBeGreaterThanOrEqual(before[place]!.votes[index]!)
    before = now
  }
  expect(sumOf(before)).toMatchObject({ tables: 125_259, tablesReported: 125_259 })
})

test('orders begin, stop and break it, and all readers get the same text', async () => {
  const newsroom = await startNewsroom({ port: 0 })
  onTestFinished(() => newsroom.close())
  const desk = `${newsroom.origin}/_newsroom/elections`
  const order = async (method: string, body?: object, path = '') =>
    (
      await fetch(desk + path, {
        method,
        headers: body && { 'content-type': 'application/json' },
        body: body && JSON.stringify(body),
      })
    ).json()
  const country = async () => {
    const answer = await fetch(`${newsroom.origin}/elecciones/resultados/colombiaglobal.json`)
    return { etag: answer.headers.get('etag'), ...((await answer.json()) as { nb: number; cdts: object[] }) }
  }

  const { number } = await order('POST', { step: 9, seconds: 0.2 })
  await expect.poll(async () => (await country()).nb).toBeGreaterThan(number)
  await order('DELETE')
  const last = await country()
  expect(await country()).toEqual(last)

  await order('PUT', { slip: 'older' }, '/slip')
  expect((await country()).nb).toBeLessThan(last.nb)
  await order('PUT', { slip: 'withoutCandidate' }, '/slip')
  expect((await country()).cdts).toHaveLength(12)
  await order('PUT', { slip: 'words' }, '/slip')
  expect(JSON.stringify(await country())).toContain('sin dato')
  await order('DELETE', undefined, '/slip')
  expect(await country()).toEqual(last)
})
