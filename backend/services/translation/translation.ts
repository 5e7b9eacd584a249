import { z } from 'zod'
import type { Service } from '../../server/Newsroom'
import { Memory } from './Memory'

const asked = z.object({
  sl: z.string().max(10).default('auto'),
  tl: z
    .string()
    .toLowerCase()
    .regex(/^[a-z]{2,3}(-[a-z]{2,4})?$/),
  q: z.string().max(20_000).default(''),
})

/** Plays a public web translator. Its answer holds each line, translated, beside what it was. */
export const translation: Service = async (server, newsroom) => {
  const memories = new Map<string, Memory>()
  const memoryOf = (language: string) => {
    const memory = memories.get(language) ?? new Memory(language, newsroom.content.stories)
    // Languages that it has never learnt need no place, however many are asked for.
    if (!memory.isEmpty) memories.set(language, memory)
    return memory
  }

  server.get('/single', { schema: { querystring: asked } }, async ({ query }) => {
    const memory = memoryOf(query.tl)
    const lines = query.q.split('\n')
    const sentences = lines.map((line, place) => {
      const end = place < lines.length - 1 ? '\n' : ''
      return [`${memory.translate(line)}${end}`, `${line}${end}`, null, null, 1]
    })
    return [sentences, null, 'es']
  })
}
