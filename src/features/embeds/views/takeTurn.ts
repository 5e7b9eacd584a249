import { whenIdle } from '@/core/async/whenIdle'

const waiting: (() => void)[] = []
let isNextCalled = false

/**
 * A page within the page takes the browser longer than a frame to make. So they are made one after the other, each when
 * nothing more urgent is to be done. The returned function gives the turn up: whoever flies past needs none of them.
 */
export function takeTurn(work: () => void): () => void {
  waiting.push(work)
  callNext()
  return () => {
    const place = waiting.indexOf(work)
    if (place >= 0) waiting.splice(place, 1)
  }
}

function callNext() {
  if (isNextCalled || waiting.length === 0) return
  isNextCalled = true
  whenIdle(() => {
    isNextCalled = false
    waiting.shift()?.()
    callNext()
  })
}
