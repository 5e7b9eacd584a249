import { z } from 'zod'
import { siteReader, siteSessionOf } from '../../server/askers/siteReader'
import { tokenOf, whoAsks } from '../../server/askers/whoAsks'
import type { Service } from '../../server/Newsroom'
import { Refusal } from '../../server/Refusal'

const claim = z.object({ uid: z.string().max(100).optional() }).nullish()

/**
 * Lets a reader write in the debates. The app sends along who it thinks is reading, but anybody can write that: the
 * reader's token counts, or the cookie of the site's pages.
 */
export const debateToken: Service = async (server, { readers }) => {
  server.post('/token', { schema: { body: claim } }, async (request) => {
    const token = tokenOf(request)
    const reader = token
      ? await whoAsks(request, readers, 'area', 'identity')
      : await siteReader(request, readers)
    if (!reader) throw new Refusal(401, 'Ingresa para comentar.')
    const { uid = reader.uid } = request.body ?? {}
    if (uid !== reader.uid) throw new Refusal(403, 'Esta sesión es de otro lector.')
    return { success: true, token: await readers.sessions.debateToken(token ?? siteSessionOf(request)) }
  })
}
