import { z } from 'zod'
import { Edition } from '../../edition/Edition'
import { sectionName } from '../../edition/menu'
import { pictureSizes } from '../../edition/pictureSizes'
import { whoAsksByAnyToken } from '../../server/askers/whoAsks'
import type { Service } from '../../server/Newsroom'
import { pressFor } from '../../server/pressFor'
import { Archive } from './Archive'
import { answerQuestion } from './answerQuestion'

const text = z.string().max(20_000)
const asked = z.object({
  question: z
    .string('Falta la pregunta.')
    .trim()
    .min(1, 'Falta la pregunta.')
    .max(1000, 'Haz una pregunta más corta.'),
  PreviousConversations: z
    .array(z.object({ Question: text, Answer: text }))
    .max(50)
    .default([]),
})

/** Readers ask, the newspaper's own stories answer. What was asked is kept by the reader's device, not here. */
export const assistant: Service = async (server, newsroom) => {
  const archive = new Archive(new Edition(newsroom.content, newsroom.clock()).latest())

  server.post('/', { schema: { body: asked } }, async (request) => {
    await whoAsksByAnyToken(request, newsroom.readers)
    const { edition, addresses } = pressFor(request, newsroom)
    const { question, PreviousConversations } = request.body
    const earlier = PreviousConversations.map(({ Question, Answer }) => ({
      question: Question,
      answer: Answer,
    }))
    const { text, sources } = answerQuestion(archive, edition, question, earlier)
    return {
      answer: text,
      urls: sources.map((story) => ({
        url: addresses.story(story),
        titulo: story.title,
        fechapublicacion: edition.published(story),
        seccion: sectionName(story.section),
        imagen: story.picture ? addresses.picture(String(story.id), pictureSizes.lead(story.picture)) : '',
      })),
    }
  })
}
