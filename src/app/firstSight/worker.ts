import { parentPort } from 'node:worker_threads'
import { drawFrontPage, type FrontPageWish } from './drawFrontPage'

/** The newsroom asks from its own thread, which must not wait while a page is drawn. */
parentPort?.on('message', async ({ id, wish }: { id: number; wish: FrontPageWish }) => {
  const answer = await drawFrontPage(wish).then(
    (drawing) => ({ drawing }),
    (error) => ({ failure: String(error) }),
  )
  parentPort?.postMessage({ id, ...answer })
})
