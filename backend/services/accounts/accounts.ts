import forms from '@fastify/formbody'
import { demandBasicKey } from '../../server/askers/appKeys'
import type { Service } from '../../server/Newsroom'
import type { Server } from '../../server/Server'
import { beforeSignIn } from './beforeSignIn'
import { earlierApp } from './earlierApp'
import { ownAccount } from './ownAccount'
import { savedArticles } from './savedArticles'

/** The API for readers' accounts, in the form that the app knows. */
export const accounts: Service = async (server, { readers }) => {
  await server.register(forms)
  server.addHook('onRequest', async (_, reply) => void reply.header('Cache-Control', 'no-store'))
  await server.register(async (part: Server) => {
    part.addHook('onRequest', async (request) => demandBasicKey(request))
    beforeSignIn(part, readers)
  })
  ownAccount(server, readers)
  savedArticles(server, readers)
  earlierApp(server, readers)
}
