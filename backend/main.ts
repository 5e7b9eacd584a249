import { join } from 'node:path'
import { Problem } from './server/Problem'
import { type RunningNewsroom, startNewsroom } from './server/startNewsroom'

const port = Number(process.env.PORT ?? 8080)

let newsroom: RunningNewsroom | undefined
for (const signal of ['SIGINT', 'SIGTERM'] as const)
  process.on(signal, () => {
    if (newsroom) void newsroom.close().finally(() => process.exit(0))
    else process.exit(0)
  })

startNewsroom({
  port,
  host: process.env.HOST,
  // The built app, when it isn't the project's own.
  app: process.env.APP_FOLDER,
  publicOrigin: process.env.PUBLIC_ORIGIN,
  outsideOrigin: process.env.OUTSIDE_ORIGIN,
  log: console.log,
  store: process.env.STORE ?? join(__dirname, '..', '.cache', 'readers.db'),
}).then(
  (running) => {
    newsroom = running
    console.log(`Kovarelo: ${running.origin}`)
  },
  (error: NodeJS.ErrnoException) => {
    console.error(
      error.code === 'EADDRINUSE'
        ? `Port ${port} is in use. Choose another one: PORT=${port + 1} npm start`
        : error instanceof Problem
          ? error.message
          : error,
    )
    process.exit(1)
  },
)
