import { parentPort } from 'node:worker_threads'
import { drawPage, type PageWish } from './drawPage'

let last = Promise.resolve()

/**
 * The newsroom asks from its own thread, which must not wait while a page is drawn. One after the other: they share one
 * window.
 */
parentPort?.on('message', ({ id, wish }: { id: number; wish: PageWish }) => {
  last = last
    .then(() => drawPage(wish))
    .then(
      (drawing) => parentPort?.postMessage({ id, drawing }),
      (error) => parentPort?.postMessage({ id, failure: String(error) }),
    )
})
