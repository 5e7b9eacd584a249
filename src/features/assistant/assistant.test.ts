import { beforeEach, expect, test, vi } from 'vitest'
import { hashUserIdFromEmail } from '@/core/session/hashUserIdFromEmail'
import type { UserProfile } from '@/core/storage/UserProfile'
import { formatAnswer, isNoInformationAnswer } from './answers/formatAnswer'
import { locationOfCitedLink } from './answers/locationOfCitedLink'
import { readMarkdown } from './answers/readMarkdown'
import { resolveChatbotIconUrl } from './button/chatbotIcon'
import { loadFabPosition, placeOfButton } from './button/fabPosition'
import { ChatbotHistoryStore } from './history/ChatbotHistoryStore'
import { HistoryProvider } from './history/HistoryProvider'
import { previewText, timeAgoLabel } from './history/historyTexts'
import { ChatbotQueryProvider } from './questions/ChatbotQueryProvider'
import { ChatbotRemoteDataSource } from './questions/ChatbotRemoteDataSource'
import type { ChatbotResponse } from './questions/ChatbotResponse'
import { readChatbotSuggestions } from './questions/readChatbotSuggestions'
import { Conversation } from './talk/Conversation'

const source = {
  url: 'https://kovarelo.example/economia/el-dolar-3500112',
  title: 'El dólar baja',
  publishedAt: Date.UTC(2026, 2, 5, 17) / 1000,
  section: 'Economía',
  imageUrl: 'https://kovarelo.example/1.jpg',
}

let stored: Record<string, string>
let reader: Partial<UserProfile> | undefined
const preferences = {
  getText: (key: string) => stored[key],
  setText: async (key: string, value: string) => {
    stored[key] = value
    return true
  },
}
let awaited: string | undefined
const session = {
  get reader() {
    return reader as UserProfile | undefined
  },
  get awaited() {
    return awaited
  },
}
const ana = { uid: 'ana', email: 'ana@example.test' }
const bruno = { uid: 'bruno', email: 'bruno@example.test' }
const openHistory = () =>
  new HistoryProvider(new ChatbotHistoryStore(preferences, session), { ensureUsage() {} })
beforeEach(() => {
  stored = {}
  reader = ana
})

test('an answer names its sources in the text and below it, and is read again as it was written', () => {
  const markdown = formatAnswer('Bajó **mucho** [doc1] y [doc3].\n\n- Uno\n2. Dos', [source])
  expect(markdown).toContain(`Bajó **mucho** [El dólar baja](${source.url}) y [doc3].`)
  expect(readMarkdown(markdown)).toEqual([
    {
      kind: 'paragraph',
      words: [
        { text: 'Bajó ' },
        { text: 'mucho', bold: true },
        { text: ' ' },
        { text: 'El dólar baja', href: source.url },
        { text: ' y [doc3].' },
      ],
    },
    { kind: 'item', mark: '•', words: [{ text: 'Uno' }] },
    { kind: 'item', mark: '2.', words: [{ text: 'Dos' }] },
    {
      kind: 'source',
      source: {
        title: source.title,
        address: source.url,
        imageUrl: source.imageUrl,
        section: 'Economía',
        date: '5 marzo 2026',
      },
    },
  ])
  expect(
    readMarkdown(formatAnswer('Sí', [{ ...source, publishedAt: 0, imageUrl: '' }])).at(-1),
  ).toMatchObject({
    source: { title: source.title, imageUrl: '', date: '' },
  })
})

test.each([
  ['  ', true],
  ['Por ahora NO HAY DATOS de eso.', true],
  ['Los datos son de marzo.', false],
])('"%s" says that nothing is known: %s', (answer, expected) => {
  expect(isNoInformationAnswer(answer)).toBe(expected)
})

const page = '/render-web-view/'

test.each([
  ['https://kovarelo.example/economia/el-dolar-3500112', '/home/article-detail/3500112'],
  ['https://kovarelo.example/articulo/3500112', '/home/article-detail/3500112'],
  ['https://kovarelo.example/app/articulo/3500112', '/home/article-detail/3500112'],
  // Archives know their own pages by the path.
  ['/economia/el-dolar-3500112', '/home/article-detail/3500112'],
  ['https://kovarelo.example/economia', page],
  ['https://kovarelo.example/especiales/mundial-2026', page],
  ['https://kovarelo.example/files/informe-3500112.pdf', '/pdf-viewer-view/'],
  ['https://blogs.kovarelo.example/economia/el-dolar-3500112', page],
  ['https://club.example/beneficios/hotel-50112', page],
  ['https://other.example/economia/el-dolar-3500112', page],
  ['javascript:alert(1)', undefined],
])('the cited link %s leads to %s', (address, location) => {
  const site = {
    siteDomain: 'kovarelo.example',
    tvSiteHost: '',
    clubDomain: 'club.example',
    origin: 'https://kovarelo.example',
  }
  const isAsItIs = location?.endsWith('view/')
  const found = isAsItIs ? location + encodeURIComponent(address) : location
  expect(locationOfCitedLink(address, site)).toBe(found)
})

test.each([
  [59, 'Ahora'],
  [-10, 'Ahora'],
  [61, '1 minuto'],
  [3 * 3600 - 1, '2 horas'],
  [7 * 86_400 - 1, '6 días'],
  [13 * 86_400, '1 semana'],
  [14 * 86_400, '2 semanas'],
])('a question of %i seconds ago is "%s" old', (age, text) => {
  expect(timeAgoLabel(1e12 - age * 1000, 1e12)).toBe(text)
})

test.each([
  ['## **Hola** *mundo*\n\n[Fuente](https://a.example)', 'Hola mundo Fuente'],
  [formatAnswer('Bajó.', [source]), 'Bajó.'],
  ['Es ***muy*** bueno, __de veras__ y **del** *todo*', 'Es muy bueno, de veras y del todo'],
  ['## Hoy\r\n\r\n- Uno\r\n- Dos', 'Hoy Uno Dos'],
  ['Así va:\n\n| Mes | Precio |\n|---|---|\n| Marzo | 3.900 |', 'Así va: Mes Precio Marzo 3.900'],
])('the answer "%s" in one line', (answer, line) => {
  expect(previewText(answer)).toBe(line)
})

test('headlines and addresses with brackets, tables and code are read as what they are', () => {
  const title = '[Video] Así fue [en vivo]'
  const runs = [{ text: 'Mira ' }, { text: title, href: source.url }, { text: ' y [doc3]' }]
  const [first, below] = readMarkdown(formatAnswer('Mira [doc1] y [doc3]', [{ ...source, title }]))
  expect([first, below]).toMatchObject([{ words: runs }, { source: { title } }])

  const address = 'https://kovarelo.example/files/informe%20%281%29.pdf'
  const file = { ...source, url: ' https://kovarelo.example/files/informe (1).pdf ' }
  expect(readMarkdown(formatAnswer('[doc1]', [file]))).toMatchObject([
    { words: [{ text: source.title, href: address }] },
    { source: { address } },
  ])

  const cell = (text: string, isHead = false) => ({ isHead, blocks: [{ runs: text ? [{ text }] : [] }] })
  expect(
    readMarkdown(
      'Precios:\n| Mes | Precio |\n| :-- | --: |\n| Marzo | |\n```js\nconst a = [1]\n\na.b\n```\nUsa `a.b`.',
    ),
  ).toMatchObject([
    { kind: 'paragraph', words: [{ text: 'Precios:' }] },
    {
      kind: 'table',
      rows: [
        [cell('Mes', true), cell('Precio', true)],
        [cell('Marzo'), cell('')],
      ],
    },
    { kind: 'code', text: 'const a = [1]\n\na.b' },
    { kind: 'paragraph', words: [{ text: 'Usa ' }, { text: 'a.b' }, { text: '.' }] },
  ])

  const live = { ...source, title: 'En vivo | El dólar [hoy]' }
  const cited = [{ text: '3.900 ' }, { text: live.title, href: live.url }]
  expect(readMarkdown(formatAnswer('| Marzo | 3.900 [doc1] | [doc1] |', [live]))[0]).toMatchObject({
    rows: [[cell('Marzo', true), { blocks: [{ runs: cited }] }, { blocks: [{ runs: cited.slice(1) }] }]],
  })
})

test.each([
  ['"["¿Uno?","¿Dos?"]"', ['¿Uno?', '¿Dos?']],
  ['¿Uno?, ¿Dos?', ['¿Uno?', '¿Dos?']],
  ['[]', []],
  [' , ,', ['¿Lo de siempre?']],
])('the newsroom suggests %s', (published, expected) => {
  const config = { getString: () => published, getStringList: () => ['¿Lo de siempre?'] }
  expect(readChatbotSuggestions(config)).toEqual(expected)
})

test.each([
  [' https://a.example/robot.png ', 'https://a.example/robot.png'],
  ['ftp://a.example/robot.png', ''],
  ['robot', ''],
  ['https://drive.google.com/file/d/abc/view', 'https://drive.google.com/uc?export=view&id=abc'],
  ['https://www.drive.google.com/open?id=abc', 'https://drive.google.com/uc?export=view&id=abc'],
])('the published icon "%s" lies at "%s"', (published, address) => {
  expect(resolveChatbotIconUrl({ getString: () => published })).toBe(address)
})

test.each([
  ['at first in the middle of the right side', undefined, 800, { x: 328, y: 372 }],
  ['where the reader has left it', { isRightSide: false, dy: 200 }, 800, { x: 16, y: 200 }],
  ['above what lies at the foot of the page', { isRightSide: true, dy: 5000 }, 800, { x: 328, y: 648 }],
  ['on a very low screen', { isRightSide: true, dy: 90 }, 100, { x: 328, y: 28 }],
])('the button stands %s', (_, kept, height, place) => {
  const room = { top: 0, right: 0, bottom: 0, left: 0 }
  expect(placeOfButton(kept, { width: 400, height }, room)).toEqual(place)
  // Bars and the small player come first.
  const withPlayer = placeOfButton(kept, { width: 400, height }, { ...room, bottom: 140 })
  expect(withPlayer.y).toBe(Math.max(16, Math.min(place.y, height - 140 - 72)))
})

test('a position that cannot be read is none', () => {
  const read = (text: string) => loadFabPosition({ getText: () => text })
  expect([read('{'), read('[1]')?.dy, read('{"isRightSide":1}')]).toEqual([
    undefined,
    undefined,
    { isRightSide: false, dy: 0 },
  ])
})

test('each reader has a history of their own, which no damaged entry and no other reader can take away', async () => {
  const history = openHistory()
  await history.save('¿Uno?', 'Sí', 1000)
  await history.save('¿Dos?', 'No', 2000)
  reader = bruno
  await history.save('¿Tres?', 'Quizá', 3000)
  expect(history.items.map(({ query }) => query)).toEqual(['¿Tres?'])

  const all = JSON.parse(stored.chatbot_history!) as object[]
  stored.chatbot_history = JSON.stringify([
    { query: 7 },
    { query: 'Sin dueño', response: '', timestamp: 1 },
    ...all,
  ])
  await history.delete(history.items[0]!)
  expect(history.items).toEqual([])
  reader = undefined
  history.loadHistory()
  expect(history.items.map(({ query }) => query)).toEqual(['Sin dueño'])
  reader = ana
  history.loadHistory()
  expect(history.items.map(({ query }) => query)).toEqual(['¿Dos?', '¿Uno?'])
})

test('a question that could not be deleted is still there, with all others', async () => {
  const history = openHistory()
  await history.save('¿Uno?', 'Sí', 1000)
  await history.save('¿Dos?', 'No', 2000)
  const write = vi.spyOn(preferences, 'setText').mockResolvedValue(false)
  expect(await history.delete(history.items[0]!)).toBe(false)
  write.mockRestore()
  expect(history.items.map(({ query }) => query)).toEqual(['¿Dos?', '¿Uno?'])
})

test('what is deleted is gone from the conversation too, also where the device keeps nothing', async () => {
  const query = async () => ({ answer: 'Sí', sources: [] })
  const { conversation, history } = openConversation(query)
  const write = vi.spyOn(preferences, 'setText').mockImplementation(async (key, value) => {
    stored[key] = value
    return false
  })
  await conversation.ask('¿Uno?')
  expect(conversation.messages).toHaveLength(1)
  expect(await history.delete(history.items[0]!)).toBe(true)
  write.mockRestore()
  expect(conversation.messages).toEqual([])
})

test('the device keeps the newest two hundred', async () => {
  const history = openHistory()
  for (let count = 1; count <= 201; count++) await history.save(`¿${count}?`, 'Sí', count)
  expect(history.items).toHaveLength(200)
  expect([history.items[0]?.query, history.items.at(-1)?.query]).toEqual(['¿201?', '¿2?'])
})

const answers = (...given: [status: number, body: string][]) => {
  const post = vi.fn(async (_address: string, _body?: unknown) => {
    const [status, text] = given.shift()!
    return { status, text, json: () => JSON.parse(text) }
  })
  const data = new ChatbotRemoteDataSource({
    readerApi: { post, reportFailure() {} } as never,
    session: { isSignedIn: true },
    environment: { get: () => 'https://a.example/api/chat' },
  })
  const ask = () =>
    data.query({
      question: 'a & b',
      userId: 'u',
      sessionId: 's',
      exchanges: [{ question: 'x', answer: 'y' }],
    })
  return { post, ask }
}

test.each([
  [503, '{"message":"roto"}', /^Tuvimos un inconveniente/],
  [403, `<p>{'Message': ' No puedes '}</p>`, /^No puedes$/],
  [401, '', /^No tienes autorización/],
  [404, '{}', /^La información solicitada/],
  [418, '', /Código 418$/],
  [200, '[]', /^Formato de respuesta inválido/],
  [200, '{"answer":{}}', /^Formato de respuesta inválido/],
])('an answer with status %i and "%s" tells the reader %s', async (status, body, message) => {
  await expect(answers([status, body]).ask()).rejects.toThrow(message)
})

test.each([
  ['{}', 'No se encontró respuesta'],
  ['{"answer":""}', ''],
])('of the reply %s the answer is "%s"', async (body, answer) => {
  expect(await answers([200, body]).ask()).toEqual({ answer, sources: [] })
})

test('a question that was too much with all before it is asked once more by itself', async () => {
  const { ask, post } = answers(
    [500, '{"error":"Error GENERATING response"}'],
    [200, '{"answer":"Sí","urls":["https://a.example"]}'],
  )
  expect(await ask()).toEqual({
    answer: 'Sí',
    sources: [expect.objectContaining({ url: 'https://a.example' })],
  })
  expect(post.mock.calls[0]![0]).toBe('https://a.example/api/chat?question=a%20%26%20b')
  expect(
    post.mock.calls.map(([, body]) => (body as { PreviousConversations: object[] }).PreviousConversations),
  ).toEqual([[{ Question: 'x', Answer: 'y' }], []])
})

function openConversation(query: (asked: { exchanges: readonly object[] }) => Promise<ChatbotResponse>) {
  const queries = new ChatbotQueryProvider({ query }, session)
  const history = openHistory()
  return { queries, history, conversation: new Conversation(history, queries, session) }
}

test('a question waits, is answered, and stays in its place; the next one follows from it', async () => {
  const query = vi.fn(async (_: { exchanges: readonly object[] }) => ({
    answer: 'Sí [doc1]',
    sources: [source],
  }))
  const { conversation, history, queries } = openConversation(query)
  const first = conversation.ask('¿Uno?')
  void conversation.ask('¿Otra mientras tanto?')
  expect(conversation.draft).toBe('¿Otra mientras tanto?')
  const [{ id, state }] = conversation.messages as [(typeof conversation.messages)[0]]
  expect([state, conversation.messages.length]).toEqual(['waiting', 1])
  await first
  expect(conversation.messages).toMatchObject([{ id, state: 'answered' }])
  expect(history.items).toMatchObject([{ id, query: '¿Uno?' }])
  await conversation.ask('¿Dos?')
  expect(query.mock.lastCall![0].exchanges).toEqual([{ question: '¿Uno?', answer: 'Sí [doc1]' }])
  // Deleted from the history.
  queries.drop('¿Uno?')
  await conversation.ask('¿Tres?')
  expect(query.mock.lastCall![0].exchanges).toEqual([{ question: '¿Dos?', answer: 'Sí [doc1]' }])
})

test('what fails can be asked again, and what nobody knows is not kept', async () => {
  const query = vi
    .fn<() => Promise<ChatbotResponse>>()
    .mockRejectedValueOnce(new Error('Sin red'))
    .mockResolvedValueOnce({ answer: 'No tengo información', sources: [] })
  const { conversation, history } = openConversation(query)
  await conversation.ask('¿Uno?')
  expect(conversation.problem).toEqual({ kind: 'technical', message: 'Sin red' })
  conversation.write('¿Y qué')
  await conversation.ask(conversation.unanswered!.query)
  expect(conversation.draft).toBe('¿Y qué')
  expect(conversation.problem).toEqual({ kind: 'infoUnavailable' })
  expect(conversation.messages).toMatchObject([{ query: '¿Uno?', state: 'unknown' }])
  expect(history.items).toEqual([])
})

test('an answer for a reader who has left reaches nobody; what the end of a session cut off waits for its reader', async () => {
  let answer!: (response: ChatbotResponse) => void
  const query = vi.fn(
    (_: { exchanges: readonly object[] }) => new Promise<ChatbotResponse>((resolve) => (answer = resolve)),
  )
  const { conversation, queries, history } = openConversation(query)
  const asked = conversation.ask('¿Uno?')
  reader = bruno
  queries.forget()
  // The page of the answers closes after its reader has left.
  queries.endVisit()
  conversation.recallReader()
  answer({ answer: 'Para Ana', sources: [] })
  await asked
  expect([conversation.messages, history.items, conversation.draft]).toEqual([[], [], ''])
  void conversation.ask('¿Dos?')
  expect(query.mock.lastCall![0]).toMatchObject({
    exchanges: [],
    userId: hashUserIdFromEmail(bruno.email),
  })
  for (const [end, next, draft] of [
    ['expires', bruno, '¿Dos?'],
    ['expires', ana, ''],
    ['signs out', ana, ''],
  ] as const) {
    awaited = end === 'expires' ? reader?.uid : undefined
    reader = undefined
    conversation.recallReader()
    expect(conversation.draft).toBe('')
    reader = next
    conversation.recallReader()
    expect(conversation.draft).toBe(draft)
    conversation.draft ||= '¿Tres?'
  }
})
