import { z } from 'zod'
import { Edition } from '../../edition/Edition'
import { sectionName } from '../../edition/menu'
import { pictureSizes } from '../../edition/pictureSizes'
import { whoAsks } from '../../server/askers/whoAsks'
import type { Service } from '../../server/Newsroom'
import { pressFor } from '../../server/pressFor'
import { longestTalk } from '../../server/Server'
import { Archive } from './Archive'
import { answerQuestion } from './answerQuestion'

/** A question leans on the last few before it. Whoever sends more of them, or long ones, is answered all the same. */
const mostEarlier = 10
const earlierText = z.string().transform((text) => text.slice(0, 1000))
/** The one that says what a reader subscribes to, or where there is none, the one of their account. */
const tokens = ['subscription', 'identitySubscription', 'account', 'identity'] as const
const asked = z.object({
  question: z
    .string('Falta la pregunta.')
    .trim()
    .min(1, 'Falta la pregunta.')
    .max(1000, 'Haz una pregunta más corta.'),
  PreviousConversations: z
    .array(z.object({ Question: earlierText, Answer: earlierText }))
    .transform((all) => all.slice(-mostEarlier))
    .default([]),
})

/** Readers ask, the newspaper's own stories answer. What was asked is kept by the reader's device, not here. */
export const assistant: Service = async (server, newsroom) => {
  const archive = new Archive(new Edition(newsroom.content, newsroom.clock()).latest())

  server.post('/', { schema: { body: asked }, bodyLimit: longestTalk }, async (request) => {
    await whoAsks(request, newsroom.readers, ...tokens)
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
