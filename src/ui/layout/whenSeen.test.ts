// @vitest-environment happy-dom
import { afterAll, beforeAll, expect, it, vi } from 'vitest'
import { whenSeen } from './whenSeen'

/** Tells what the test says. */
const watched = new Map<Element, (isIntersecting: boolean) => void>()
class Sight {
  constructor(private readonly tell: (changes: { target: Element; isIntersecting: boolean }[]) => void) {}
  observe(target: Element) {
    watched.set(target, (isIntersecting) => this.tell([{ target, isIntersecting }]))
  }
  unobserve(target: Element) {
    watched.delete(target)
  }
}

beforeAll(() => {
  vi.stubGlobal('IntersectionObserver', Sight)
  vi.useFakeTimers()
})
afterAll(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

function rowOfList() {
  const row = document.createElement('div')
  row.dataset.row = 'a'
  const views = [row.appendChild(document.createElement('b')), row.appendChild(document.createElement('b'))]
  return { row, first: views[0]!, second: views[1]! }
}

it('watches what is in a row only while the row is in sight', () => {
  const { row, first, second } = rowOfList()
  const act = vi.fn()
  whenSeen(first, act)
  const callOff = whenSeen(second, act)
  expect([...watched.keys()]).toEqual([row])
  watched.get(row)!(true)
  watched.get(first)!(true)
  expect(act).toHaveBeenCalledOnce()
  expect([...watched.keys()]).toEqual([row, second])
  watched.get(row)!(false)
  expect([...watched.keys()]).toEqual([row])
  callOff()
  expect(watched.size).toBe(0)
})

it('does nothing for a view whose row left too soon, until it is seen long enough', () => {
  const { row, first } = rowOfList()
  const act = vi.fn()
  whenSeen(first, act, 300)
  watched.get(row)!(true)
  watched.get(first)!(true)
  vi.advanceTimersByTime(200)
  watched.get(row)!(false)
  vi.advanceTimersByTime(500)
  expect(act).not.toHaveBeenCalled()
  watched.get(row)!(true)
  watched.get(first)!(true)
  vi.advanceTimersByTime(300)
  expect(act).toHaveBeenCalledOnce()
  expect(watched.size).toBe(0)
})
