import files from '@fastify/static'
import { z } from 'zod'
import type { Content } from '../../../edition/Edition'
import { storySummary } from '../../../edition/storySummary'
import { Refusal } from '../../../server/Refusal'
import type { Server } from '../../../server/Server'
import { type Sound, Speaker } from './Speaker'
import { spokenText } from './spokenText'

const params = z.object({ id: z.coerce.number() })

/** "/audios/3500012.mp3" reads the story, "/summaryandheadlines/3500012/summary_3500012.mp3" its summary. */
export async function audio(server: Server, content: Content, folder: string): Promise<void> {
  const speaker = new Speaker(folder)
  await server.register(files, { root: folder, serve: false, maxAge: '1h' })

  type Story = Content['stories'][number]
  function recordings(path: string, sound: Sound, textOf: (story: Story) => string | undefined): void {
    server.get(path, { schema: { params } }, async (request, reply) => {
      const story = content.stories.find(({ id }) => id === request.params.id)
      const text = story && textOf(story)
      if (!text) throw new Refusal(404, 'Este artículo no tiene audio.')
      // For who only wants to know whether there is a recording, none is made.
      const type = sound === 'mp3' ? 'audio/mpeg' : 'audio/wav'
      if (request.method === 'HEAD') return reply.type(type).header('Accept-Ranges', 'bytes').send()
      const said = await speaker.say(text, request.signal, sound)
      return typeof said === 'string' ? reply.sendFile(said) : reply.type(type).send(said)
    })
  }
  // A tenth of the weight; earlier apps, and whoever makes the address out of an article's number, ask for the other kind.
  for (const sound of ['mp3', 'wav'] as const) {
    recordings(`/audios/:id.${sound}`, sound, (story) => (story.audio ? spokenText(story) : undefined))
    // Ten of them take three minutes.
    recordings(`/audios/en-3-minutos/:id.${sound}`, sound, ({ title, summary }) => `${title}.\n\n${summary}`)
  }
  recordings('/summaryandheadlines/:id/summary_:same.mp3', 'mp3', (story) => storySummary(story).Summary)
}
