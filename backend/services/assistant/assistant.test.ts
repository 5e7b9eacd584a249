import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, test, vi } from 'vitest'
import { authors, cartoons, stories } from '../../content'
import { Edition } from '../../edition/Edition'
import { type RunningNewsroom, startNewsroom } from '../../server/startNewsroom'
import { Archive } from './Archive'
import { answerQuestion, type Exchange } from './answerQuestion'

vi.setConfig({ testTimeout: 60_000, hookTimeout: 60_000 })

const edition = new Edition({ stories, authors, cartoons }, new Date('2026-03-06T15:30:00Z'))
const archive = new Archive(edition.latest())

/** Asks one question after the other, as a reader does. */
function talk(...questions: string[]) {
  const earlier: Exchange[] = []
  return questions.map((question) => {
    const answer = answerQuestion(archive, edition, question, earlier)
    earlier.push({ question, answer: answer.text })
    return answer
  })
}

test.each([
  ['¿Cómo va el precio del dólar?', 'El dólar baja de 3.900 pesos'],
  [
    '¿Cuánta agua hay en los embalses?',
    'Los embalses llegan al 70 % y Bogotá aplaza el racionamiento de agua',
  ],
  ['dengue', 'Sube la fiebre del dengue en 14 departamentos y los hospitales abren salas de hidratación'],
])('"%s" is answered out of "%s"', (question, title) => {
  const [answer] = talk(question)
  expect(answer!.sources[0]!.title).toBe(title)
  expect(answer!.text).toContain('[doc1]')
})

test('whatever is said stands in the sources', () => {
  const plain = (html: string) => html.replace(/<[^>]*>/g, '')
  for (const { text, sources } of talk(
    '¿Cómo va el precio del dólar?',
    '¿Y por qué baja?',
    'Noticias de deportes',
  )) {
    const written = sources.map(({ title, summary, body }) =>
      [title, summary, ...body.map((block) => ('html' in block ? plain(block.html) : ''))].join(' '),
    )
    for (const paragraph of text.split('\n\n')) {
      const number = Number(/\[doc(\d)\]$/.exec(paragraph)?.[1])
      const [, headline = '', rest = ''] = /^(?:\*\*(.*?)\.\*\* )?(.*) \[doc\d\]$/.exec(paragraph) ?? []
      expect(written[number - 1]).toContain(headline)
      expect(written[number - 1]).toContain(rest)
    }
  }
})

test('questions follow from each other, until one is about something else', () => {
  const [dollar, remittances, more, metro] = talk(
    '¿Cómo va el precio del dólar?',
    '¿Y qué pasa con las remesas?',
    'Cuéntame más',
    '¿Y el metro?',
  )
  expect(remittances!.sources).toEqual(dollar!.sources)
  expect(remittances!.text).toContain('1.240 millones de dólares')
  expect(more!.sources).toEqual(dollar!.sources)
  expect([dollar!.text, remittances!.text]).not.toContain(more!.text)
  expect(metro!.sources[0]!.title).toContain('tren del metro')
})

test.each(['¿Quién ganó el mundial de 1950?', 'receta de lasaña', '¿Cómo vive Marte?', '...'])(
  'of "%s" the newspaper knows nothing, and says so',
  (question) => {
    const [answer] = talk(question)
    expect(answer).toEqual({ text: expect.stringContaining('No tengo información'), sources: [] })
  },
)

test('only readers with an account are answered, in the form that the app reads', async () => {
  const app = mkdtempSync(join(tmpdir(), 'assistant-'))
  const newsroom: RunningNewsroom = await startNewsroom({ port: 0, app, clock: () => new Date() })
  try {
    const post = (path: string, body: object, authorization: string) =>
      fetch(`${newsroom.origin}${path}`, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json', Authorization: authorization },
        body: JSON.stringify(body),
      })
    const ask = (question: string, authorization: string) =>
      post(
        `/api/chat?question=${encodeURIComponent(question)}`,
        { Question: question, question, User: 'x', UserSession: '1.0', PreviousConversations: [] },
        authorization,
      )
    expect((await ask('¿Qué pasó hoy?', 'Bearer nobody')).status).toBe(401)

    const entered = await post(
      '/auth/v2/server/login/zizidedavivevevivorur/password/basic/jwt',
      { email: 'ana@example.test', password: 'cafe con pan' },
      'Basic sample-basic',
    )
    const { data } = (await entered.json()) as { data: { accessToken: string } }
    const ana = `Bearer ${data.accessToken}`
    const answer = await ask('¿Qué pasó hoy?', ana)
    expect(answer.status).toBe(200)
    const { urls } = (await answer.json()) as { urls: object[] }
    expect(urls).toHaveLength(3)
    expect(urls[0]).toEqual({
      url: expect.stringMatching(/^http.*-\d{7}$/),
      titulo: expect.any(String),
      fechapublicacion: expect.any(Number),
      seccion: expect.any(String),
      imagen: expect.stringMatching(/\.jpg$/),
    })
    const refused = await ask('', ana)
    expect(refused.status).toBe(400)
  } finally {
    await newsroom.close()
    rmSync(app, { recursive: true })
  }
})
