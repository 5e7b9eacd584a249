import { join } from 'node:path'
import { startNewsroom } from './server/startNewsroom'

const port = Number(process.env.PORT ?? 8080)

for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => process.exit(0))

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
  ({ origin }) => console.log(`Kovarelo: ${origin}`),
  (error: NodeJS.ErrnoException) => {
    console.error(
      error.code === 'EADDRINUSE'
        ? `Port ${port} is in use. Choose another one: PORT=${port + 1} npm start`
        : error,
    )
    process.exit(1)
  },
)
