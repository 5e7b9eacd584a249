import { beforeEach, expect, test, vi } from 'vitest'
import { outsideApps } from '@/platform/openAddress/openAddress'
import { PageError } from '@/ui/webPage/PageError'
import type { WebServices } from '../WebScope'
import { BrowsedPage } from './BrowsedPage'
import { thisDevice } from './thisDevice'

const site = 'https://www.kovarelo.test'
const byItself = { isTap: false, isNewWindow: false }
const tap = { isTap: true, isNewWindow: false }

const findArticle = vi.fn<WebServices['findArticle']>()

beforeEach(() => {
  vi.restoreAllMocks()
  vi.spyOn(outsideApps, 'open').mockResolvedValue(undefined)
  findArticle.mockReset().mockRejectedValue(new Error('There is none'))
})

/** A page on a phone, where one view goes from page to page. */
async function browse(
  path: string,
  { isSignedIn = false, isNewToSite = false, origin = '', canGoBack = true } = {},
) {
  const calls: unknown[][] = []
  const note =
    (name: string) =>
    (...args: unknown[]) =>
      void calls.push([name, ...args])
  const services = {
    hosts: {
      siteDomain: 'kovarelo.test',
      clubDomain: 'club.test',
      sessionHost: 'seg.kovarelo.test',
      tvSiteHost: 'tv.test',
      origin: site,
      charter: () => '',
      seesAllLinks: true,
      magazineHost: 'revistas.test',
    },
    session: { isSignedIn, reader: undefined },
    siteSession: { prepare: async () => {}, isNewToSite: async () => isNewToSite, accountChanges: 0 },
    preloader: { take: () => false },
    analytics: { logScreenView() {} },
    reporter: { logDiagnosticEvent() {} },
    isOn: () => true,
    findArticle: (id: number) => findArticle(id),
  } as unknown as WebServices
  const page = new BrowsedPage(
    { address: new URL(path, site).href, origin, opensHere: () => true },
    {
      services,
      router: {
        push: note('push'),
        replace: note('replace'),
        back: note('leave'),
        canGoBack,
      },
      view: {
        current: {
          open: note('open'),
          reload: note('reload'),
          goBack: note('goBack'),
          run: note('run'),
          send() {},
          isAtTap: () => false,
        },
      },
      say: note('say'),
    },
  )
  await page.start()
  const arrive = (where: string, canGoBack = false) => {
    const shown = { address: site + where, title: '', canGoBack }
    page.onStart(shown)
    page.onLoad(shown)
  }
  return { page, calls, arrive, services }
}

test('an address that only leads to one that can’t be opened doesn’t keep the reader waiting', async () => {
  const { page, calls } = await browse('/ayuda')
  expect(page.links.mayOpen('intent://scan/#Intent;scheme=zxing;end', byItself)).toBe(false)
  expect(calls).toEqual([['say', 'Este enlace no se puede abrir'], ['leave']])
})

test.each([
  ['/ayuda', '/ayuda?webview'],
  ['/ayuda?tema=agua&webview=true', '/ayuda?tema=agua&webview=true'],
])('%s is asked for as %s: the site hears once who shows it', async (path, asked) => {
  const { page } = await browse(path)
  expect(page.source?.address).toBe(site + asked)
})

test('a page with nothing below it leaves a guest where the app begins, as the back button does', async () => {
  const { page, calls } = await browse('/ayuda', { canGoBack: false })
  page.leave()
  expect(calls).toEqual([['replace', '/tour']])
})

test('a link that leads out by way of the site does so however slow it is, and nobody waits for a page any more', async () => {
  const { page, arrive } = await browse('/ayuda')
  arrive('/ayuda?webview')
  expect(page.links.mayOpen('https://www.example.org/', byItself)).toBe(false)
  expect(outsideApps.open).not.toHaveBeenCalled()

  expect(page.links.mayOpen(`${site}/salida?webview`, tap)).toBe(true)
  expect(page.isLoading).toBe(true)
  expect(page.links.mayOpen('https://www.example.org/', byItself)).toBe(false)
  expect(outsideApps.open).toHaveBeenCalledWith('https://www.example.org/')
  expect(page.isLoading).toBe(false)
})

test('a page of somebody else that came without a question, as after a form, is not shown', async () => {
  const { page, arrive } = await browse('/ayuda')
  arrive('/ayuda?webview')
  page.onStart({ address: 'https://www.example.org/entrar', title: '', canGoBack: true })
  expect(page.error?.kind).toBe('foreign')
  expect(page.hasEnded).toBe(true)
  page.retry()
  expect(outsideApps.open).toHaveBeenCalledWith('https://www.example.org/entrar')
})

test('nobody waits after a tap that leads to a place in the same page, or to a file', async () => {
  const { page, arrive } = await browse('/horoscopo')
  arrive('/horoscopo?webview')
  expect(page.links.mayOpen(`${site}/horoscopo?webview#leo`, tap)).toBe(true)
  expect(page.isLoading).toBe(false)
  expect(page.links.mayOpen(`${site}/exportar?webview`, tap)).toBe(true)
  expect(page.isLoading).toBe(true)
  page.links.download(`${site}/exportar?webview`)
  expect(page.isLoading).toBe(false)
  page.dispose()
})

test('a place in an article that is shown as a page is found in it, and no article is looked for', async () => {
  const { page, calls, arrive } = await browse('/especiales/el-agua-3500101')
  arrive('/especiales/el-agua-3500101?webview')
  findArticle.mockClear()
  for (const place of ['#capitulo-2', '#'])
    expect(page.links.mayOpen(`${site}/especiales/el-agua-3500101?webview${place}`, tap)).toBe(true)
  expect([page.isLoading, calls, findArticle.mock.calls]).toEqual([false, [], []])
  page.dispose()
})

test.each(['/horoscopo', '/salud/el-agua-3500101'])(
  'a place in %s is no other page, however its link is written',
  async (path) => {
    const { page, calls, arrive } = await browse('/ayuda')
    arrive(`${path}?webview`)
    expect(page.links.mayOpen(`${site + path}?webview#final`, tap)).toBe(true)
    expect(page.links.mayOpen(`${site + path}#final`, tap)).toBe(false)
    expect(calls).toEqual([['open', `${site + path}?webview#final`, { replaces: true }]])
    expect(page.isLoading).toBe(false)
    page.dispose()
  },
)

test('from a page that never came the way back leads to the one with the link', async () => {
  const { page, calls, arrive } = await browse('/ayuda')
  arrive('/ayuda?webview')
  page.links.mayOpen(`${site}/boletines?webview`, tap)
  page.onStart({ address: `${site}/boletines?webview`, title: '', canGoBack: false })
  page.fail({ kind: 'unreachable', message: '' } as never)
  expect(page.leadsElsewhere).toBe(true)
  page.goBack()
  expect(page.source?.address).toBe(`${site}/ayuda?webview`)
  arrive('/ayuda?webview')
  page.goBack()
  expect(calls).toEqual([['leave']])
})

test('who goes back from a failure to a page that hangs hears so, and tries that one again', async () => {
  const { page, arrive } = await browse('/ayuda')
  arrive('/ayuda?webview')
  page.onStart({ address: `${site}/boletines?webview`, title: '', canGoBack: true })
  page.fail(new PageError('status', 'HTTP 503', 503))
  vi.useFakeTimers()
  page.goBack()
  expect([page.isLoading, page.isSlow]).toEqual([true, false])
  vi.runAllTimers()
  vi.useRealTimers()
  expect(page.isSlow).toBe(true)
  await page.retry()
  expect(page.source?.address).toBe(`${site}/ayuda?webview`)
  page.dispose()
})

test.each([
  ['the first page', false],
  ['a page deeper inside, whose way back stays', true],
])('what is said of a page that is down stays while it is tried again: %s', async (_, isDeeper) => {
  const { page, calls, arrive } = await browse('/ayuda')
  if (isDeeper) {
    arrive('/ayuda?webview')
    page.links.mayOpen(`${site}/boletines?webview`, tap)
    page.onStart({ address: `${site}/boletines?webview`, title: '', canGoBack: true })
  }
  const down = () => page.fail({ kind: 'status', message: '', status: 503 } as never)
  down()
  const tries = [page.retry()]
  expect([page.error?.status, page.isLoading]).toEqual([503, true])
  down()
  await tries[0]
  expect(page.isLoading).toBe(false)
  tries.push(page.retry())
  expect(calls).toEqual([['reload'], ['reload']])
  arrive(isDeeper ? '/boletines?webview' : '/ayuda?webview', isDeeper)
  await Promise.all(tries)
  expect(page.phase).toBe('shown')
  expect(page.leadsElsewhere).toBe(isDeeper)
  page.dispose()
})

test('a form that comes back with what is wrong in it is shown, one that nobody takes is not', async () => {
  const { page, arrive, services } = await browse('/zona-usuario/mis-datos')
  const report = vi.spyOn(services.reporter, 'logDiagnosticEvent')
  arrive('/zona-usuario/mis-datos?webview')
  page.fail(new PageError('status', 'HTTP 422', 422))
  expect([page.phase, report.mock.calls.length]).toEqual(['shown', 1])
  page.fail(new PageError('status', 'HTTP 500', 500))
  expect(page.phase).toBe('failed')
  page.dispose()
})

test('an iPhone still has the page with the link under one that never came, however many lie before it', async () => {
  vi.spyOn(thisDevice, 'keepsPageUnderFailure', 'get').mockReturnValue(true)
  const { page, calls, arrive } = await browse('/ayuda')
  arrive('/ayuda?webview')
  arrive('/boletines?webview', true)
  page.onStart({ address: `${site}/radio?webview`, title: '', canGoBack: true })
  page.fail({ kind: 'unreachable', message: '' } as never)
  page.goBack()
  expect(page.phase).toBe('shown')
  expect(page.page.address).toBe(`${site}/boletines?webview`)
  expect(calls).toEqual([])
  page.goBack()
  expect(calls).toEqual([['goBack']])
})

test('an iPhone tries the page again that was asked for, not the greeting below it, as often as the reader likes', async () => {
  vi.spyOn(thisDevice, 'keepsPageUnderFailure', 'get').mockReturnValue(true)
  const { page, calls, arrive } = await browse('/ayuda', { isSignedIn: true, isNewToSite: true })
  arrive('/')
  const asked = ['open', `${site}/ayuda?webview`, { replaces: true }]
  expect(calls).toEqual([asked])
  for (let attempt = 0; attempt < 25; attempt++) {
    page.onStart({ address: `${site}/ayuda?webview`, title: '', canGoBack: false })
    page.fail(new PageError('unreachable', 'refused'))
    void page.retry()
  }
  expect(page.error?.kind).toBe('unreachable')
  expect(calls).toEqual(Array(26).fill(asked))
  page.dispose()
})

test('wherever the front page leads that makes the reader known, the page they asked for comes', async () => {
  const { page, calls } = await browse('/boletines', { isSignedIn: true, isNewToSite: true })
  expect(page.source?.address).toBe(`${site}/?webview`)
  expect(page.links.mayOpen(`${site}/login`, byItself)).toBe(false)
  expect(calls).toEqual([['open', `${site}/boletines?webview`, { replaces: true }]])
  page.dispose()
})

test('a front page that keeps the reader waiting is given up for the page they asked for', async () => {
  vi.useFakeTimers()
  const { page, calls } = await browse('/boletines', { isSignedIn: true, isNewToSite: true })
  vi.advanceTimersByTime(2000)
  expect(page.source?.address).toBe(`${site}/boletines?webview`)
  expect([page.phase, calls]).toEqual(['asked', []])
  page.dispose()
  vi.useRealTimers()
})

test.each([
  ['https://revistas.test/?email=ana%40example.test', `${site}/?webview`],
  ['/zona-usuario/mis-datos', `${site}/zona-usuario/mis-datos?webview`],
])('from the profile %s begins with %s', async (path, first) => {
  const { page } = await browse(path, { isSignedIn: true, isNewToSite: true, origin: 'preferences' })
  expect(page.source?.address).toBe(first)
  page.dispose()
})

test.each(['#cultura', '/especiales#cultura'])('the specials lead to their section %s', async (section) => {
  const { page, calls, arrive } = await browse('/especiales')
  arrive('/especiales?webview')
  page.links.open(section)
  expect(calls).toEqual([['run', expect.stringContaining('cultura')]])
  page.dispose()
})

test('a picture is taken only from the pages of the test', async () => {
  const { page } = await browse('/ayuda')
  expect(page.links.keepImage('data:image/png;base64,iVBORw0KGgo=')).toBe(false)
  page.dispose()
})

test('the way to a reader’s own data doesn’t end at the login, and is tried again only once', async () => {
  vi.useFakeTimers()
  const { page, calls, arrive } = await browse('/zona-usuario/mis-datos', { isSignedIn: true })
  for (const _ of [1, 2]) {
    arrive('/sesion/login/kovarelo')
    vi.advanceTimersByTime(3_000)
  }
  expect(calls).toEqual([['open', `${site}/zona-usuario/mis-datos?webview`, { replaces: true }]])
  page.dispose()
  vi.useRealTimers()
})

test('of two links the last one opens, also when the first was an article that took its time', async () => {
  const { page, calls, arrive } = await browse('/ayuda')
  arrive('/ayuda?webview')
  const answers: (() => void)[] = []
  findArticle.mockImplementation(
    (id) =>
      new Promise((resolve) => {
        answers.push(() => resolve({ type: 'article', url: `${site}/economia/nota-${id}` }))
      }),
  )
  for (const id of [3500101, 3500102]) page.links.mayOpen(`${site}/economia/nota-${id}`, tap)
  expect(page.isLoading).toBe(true)
  for (const answer of answers) answer()
  await vi.waitFor(() => expect(calls).toEqual([['push', '/home/article-detail/3500102']]))
  expect(page.isLoading).toBe(false)
})

test.each([
  ['article', ['push', '/home/article-detail/3500101']],
  ['video_detail', ['open', `${site}/economia/nota-3500101?webview`, { replaces: false }]],
])('what a page of the site leads to, of the type %s, opens where it is at home', async (type, opening) => {
  const { page, calls, arrive } = await browse('/ayuda')
  arrive('/ayuda?webview')
  findArticle.mockResolvedValue({ type, url: `${site}/economia/nota-3500101` })
  page.links.mayOpen(`${site}/economia/nota-3500101`, tap)
  await vi.waitFor(() => expect(calls).toEqual([opening]))
  page.dispose()
})

test.each([
  ['a post of the blogs', 'https://blogs.kovarelo.test/aves/mi-entrada-90817'],
  ['a special with a year in its name', `${site}/especiales/mundial-2026`],
  ['the second page of a list', `${site}/noticias/agua/2`],
])('%s is no article of the newspaper with the same number, and nobody asks twice', async (_, address) => {
  const { page, calls, arrive } = await browse('/ayuda')
  arrive('/ayuda?webview')
  findArticle.mockImplementation(async (id) => ({ type: 'article', url: `${site}/economia/nota-${id}` }))
  page.links.mayOpen(address, tap)
  await vi.waitFor(() => expect(calls).toHaveLength(1))
  expect(calls[0]).toEqual(['open', `${address}?webview`, { replaces: false }])
  await page.links.tryNativeArticleFallback(`${address}?webview`)
  expect([calls.length, findArticle.mock.calls.length]).toEqual([1, 1])
  page.dispose()
})

test('a page that changes its own address stays, keeps the site’s mark, and asks once about each article', async () => {
  const { page, calls, arrive } = await browse('/en-vivo/la-noche-400100?webview')
  arrive('/en-vivo/la-noche-400100?webview')
  findArticle.mockClear()
  const step = (path: string) => page.onStep({ address: site + path, title: '', canGoBack: false })
  for (let minute = 0; minute < 30; minute++) step(`/en-vivo/la-noche-400100?minuto=${minute}`)
  expect(page.phase).toBe('shown')
  expect(findArticle).not.toHaveBeenCalled()
  expect(calls).toContainEqual(['run', expect.stringContaining('minuto=29&webview')])

  findArticle.mockResolvedValue({ type: 'article', url: `${site}/economia/la-nota-400200` })
  step('/economia/la-nota-400200')
  step('/economia/la-nota-400200?webview')
  await vi.waitFor(() => expect(calls).toContainEqual(['replace', '/home/article-detail/400200']))
  expect(findArticle).toHaveBeenCalledTimes(1)
})

test('a page that turns out to be an article stays where it is for a reader who has gone elsewhere meanwhile', async () => {
  const { page, calls, arrive } = await browse('/ayuda')
  arrive('/ayuda?webview')
  let answer = () => {}
  findArticle.mockImplementation(
    (id) =>
      new Promise((resolve) => {
        answer = () => resolve({ type: 'article', url: `${site}/economia/nota-${id}` })
      }),
  )
  page.onStep({ address: `${site}/economia/nota-3500101?webview`, title: '', canGoBack: true })
  page.links.forget()
  answer()
  await new Promise((resolve) => setTimeout(resolve))
  expect(calls).toEqual([])
})

test('a step to the site’s sign-in opens that of the app', async () => {
  const { page, calls, arrive } = await browse('/ayuda')
  arrive('/ayuda?webview')
  page.onStep({ address: `${site}/login`, title: '', canGoBack: true })
  expect(calls).toEqual([['goBack'], ['push', '/login']])
})

test('what the site shows only to its readers comes after the sign-in, and leaves with those who would rather not', async () => {
  const { page, calls, services } = await browse('/zona-usuario/boletines')
  expect(page.links.mayOpen(`${site}/login`, byItself)).toBe(false)
  expect([calls, page.source]).toEqual([[['push', '/login']], undefined])
  Object.assign(services.session, { isSignedIn: true })
  page.comeBack()
  await page.renew()
  expect(page.source?.address).toBe(`${site}/zona-usuario/boletines?webview`)

  Object.assign(services.session, { isSignedIn: false })
  page.links.mayOpen(`${site}/login`, byItself)
  page.comeBack()
  expect(calls.slice(1)).toEqual([['push', '/login'], ['leave']])
  page.dispose()
})

test('a signed-in reader whom the site still asks in gets the page as the one they are', async () => {
  const { page, calls, arrive, services } = await browse('/boletines', { isSignedIn: true })
  arrive('/boletines?webview')
  const prepare = vi.spyOn(services.siteSession, 'prepare')
  expect(page.links.mayOpen(`${site}/login`, byItself)).toBe(false)
  expect(prepare).not.toHaveBeenCalled()
  expect(page.links.mayOpen(`${site}/login`, tap)).toBe(false)
  await vi.waitFor(() => expect(page.loads).toBe(2))
  expect([prepare.mock.calls, calls]).toEqual([[[`${site}/boletines?webview`]], []])
  page.dispose()
})

test('with nothing below it a page gives way to the home: the browser’s way back leads here no more', async () => {
  const { page, calls, arrive } = await browse('/ayuda', { canGoBack: false, isSignedIn: true })
  arrive('/ayuda')
  page.goBack()
  expect(calls).toEqual([['replace', '/home']])
})

test('a page that leads forward again as soon as the reader is back on it catches nobody', async () => {
  const { page, calls, arrive } = await browse('/ayuda')
  arrive('/ayuda')
  arrive('/sesion/paso', true)
  arrive('/sesion/fin', true)
  page.goBack()
  // Twice in a hurry is two pages back.
  page.goBack()
  expect(calls).toEqual([['goBack'], ['goBack']])
  arrive('/sesion/paso', true)
  arrive('/sesion/fin', true)
  page.goBack()
  expect(calls.slice(2)).toEqual([['leave']])
})

test('from what comes back for a form that was sent again, the way leads to the form', async () => {
  const { page, calls, arrive } = await browse('/contacto')
  arrive('/contacto')
  for (const _ of [1, 2]) {
    page.links.send(`${site}/contacto/enviar`)
    expect(page.isLoading).toBe(true)
    arrive('/contacto/enviar', true)
    page.goBack()
    arrive('/contacto')
  }
  expect(calls).toEqual([['goBack'], ['goBack']])
})

test('an account flow that ends within a frame ends with its page', async () => {
  const { page, calls, arrive } = await browse('/zona-usuario/mis-datos', { isSignedIn: true })
  arrive('/zona-usuario/mis-datos')
  page.onFrame(`${site}/kovarelocms/redirector/home/parent`)
  page.onStart({ address: `${site}/zona-usuario/recarga?webview`, title: '', canGoBack: false })
  expect(calls.at(-1)).toEqual(['leave'])
})

test('who has activated a subscription hears so, and the page before says it too', async () => {
  const own = await browse('/zona-usuario/mis-datos', { isSignedIn: true })
  own.arrive('/zona-usuario/mis-datos')
  own.page.comeBack()
  expect(own.page.loads).toBe(1)

  const { page, calls, arrive, services } = await browse('/zona-usuario/activar', { isSignedIn: true })
  arrive('/zona-usuario/activar')
  page.onStart({ address: `${site}/zona-usuario/recarga?webview`, title: '', canGoBack: false })
  expect(calls).toEqual([['say', 'Tu suscripción quedó activa', false], ['leave']])
  Object.assign(own.services.siteSession, services.siteSession)
  own.page.comeBack()
  expect(own.page.loads).toBe(2)
  own.page.dispose()
})
