// @vitest-environment happy-dom
import { beforeEach, expect, test, vi } from 'vitest'
import type { Call } from '@/ui/webPage/page/callHandler'
import tellForms from '@/ui/webPage/page/tellForms.page'
import affinitySteps from './affinitySteps.page'
import findComments from './findComments.page'
import keepAtTop from './keepAtTop.page'
import laterWindow from './laterWindow.page'
import opinionPages from './opinionPages.page'
import pauseMedia from './pauseMedia.page'
import quietMedia from './quietMedia.page'
import scrollToSection from './scrollToSection.page'
import searchFilters from './search/searchFilters.page'
import searchForm from './search/searchForm.page'
import translateTexts from './search/translateTexts.page'
import specialsPage from './specialsPage.page'
import tellWhole from './tellWhole.page'
import webAnalytics from './webAnalytics.page'

let calls: [handler: string, ...args: unknown[]][]
beforeEach(() => {
  calls = []
  const postMessage = (message: string) => {
    const { handler, args } = JSON.parse(message) as Call
    calls.push([handler, ...args])
  }
  window.ReactNativeWebView = { postMessage }
  // What a script would do later ends with the tests.
  vi.useFakeTimers({ shouldAdvanceTime: true })
})

const find = <E extends Element = HTMLElement>(selector: string) => document.querySelector<E>(selector)!
const click = (element: Element, detail = 1) => {
  const event = new MouseEvent('click', { bubbles: true, cancelable: true, detail })
  element.dispatchEvent(event)
  return event.defaultPrevented
}

test('a part of the specials that is not there yet is asked for once', () => {
  document.body.innerHTML = ''
  const replace = vi.spyOn(location, 'replace')
  for (const section of ['vida', 'vida']) scrollToSection({ section })
  expect(replace).toHaveBeenCalledOnce()
})

test('a card of the specials opens its article, its section links scroll, and a drag does neither', () => {
  document.body.innerHTML = `
    <nav class="o-nav--especiales__list"><a href="/especiales#vida">Vida</a><a id="own" data-href="/especiales#vida">Vida</a></nav>
    <div class="c-especial"><i data-type="specials-card"></i><img src="https://img.test/a/foto.jpg?w=1" srcset="https://img.test/a/grande.jpg 2x"><a class="c-especial__social__text" href="/vida/rio-3500101">Río</a></div>
    <div class="c-especial" id="plain"><i data-type="specials-card"></i><a href="https://kovarelo.test/vida/mar-3500102">Mar</a></div>
    <a id="more" href="/especiales#vida">Más de Vida</a>
    <a id="other" href="/ayuda">Ayuda</a>`
  specialsPage({ siteDomain: 'kovarelo.test', imageHost: 'img.test' })
  const touch = (type: string, clientX: number) =>
    find('img').dispatchEvent(new PointerEvent(type, { bubbles: true, clientX }))

  touch('pointerdown', 0)
  touch('pointermove', 30)
  expect(click(find('img'))).toBe(true)
  expect(calls).toEqual([])
  // With a key.
  click(find('.c-especial a'), 0)
  touch('pointerdown', 0)
  click(find('img'))
  click(find('nav a'))
  expect(click(find('#other'))).toBe(false)
  click(find('#more'))
  click(find('#own'))
  click(find('#plain'))
  window.open('https://img.test/b/grande.jpg')
  const article = { url: new URL('/vida/rio-3500101', location.href).href }
  const section = new URL('/especiales#vida', location.href).href
  expect(calls).toEqual([
    ['onTapArticle', article],
    ['onTapArticle', article],
    ['onSpecialsSection', section],
    ['onSpecialsSection', section],
    ['onSpecialsSection', section],
    ['onTapArticle', { url: 'https://kovarelo.test/vida/mar-3500102' }],
    ['onTapArticle', article],
  ])
})

test('a page that fills itself is whole once, and again where a phone brings it back as it was left', () => {
  document.body.innerHTML = '<div class="c-especial"></div>'
  tellWhole()
  vi.advanceTimersByTime(20_000)
  const whole = ['pageReady', 'ready']
  expect(calls).toEqual([whole])
  for (const persisted of [false, true]) dispatchEvent(Object.assign(new Event('pageshow'), { persisted }))
  expect(calls).toEqual([whole, whole])
})

test.each([
  ['/economia/nota-3500101', 0],
  ['/economia/nota-3500101#comentarios', 700],
  ['/economia/nota-3500101?kv_app_scroll=comments&webview', 700],
  ['/especiales?categoria=economia', 700],
])('a new page is held at its top, unless it leads further down: %s', (address, expected) => {
  history.replaceState(null, '', address)
  // The reader's hand ends what the last page has held.
  dispatchEvent(new Event('wheel'))
  keepAtTop({ alsoSteps: true })
  window.scrollTo(0, 700)
  dispatchEvent(new Event('scroll'))
  expect(window.scrollY).toBe(expected)
})

test('a slow page is held at its top once more when it is there, unless its reader has moved it', () => {
  history.replaceState(null, '', '/economia/nota-3500101')
  dispatchEvent(new Event('wheel'))
  keepAtTop({ alsoSteps: true })
  const placeAfterLoad = () => {
    vi.advanceTimersByTime(10_000)
    dispatchEvent(new Event('load'))
    window.scrollTo(0, 700)
    dispatchEvent(new Event('scroll'))
    return window.scrollY
  }
  expect(placeAfterLoad()).toBe(0)
  dispatchEvent(new Event('wheel'))
  expect(placeAfterLoad()).toBe(700)
})

test('a debate is looked for until the page is whole, however long that takes', () => {
  history.replaceState(null, '', '/economia/nota-3500101?kv_app_scroll=comments')
  document.body.innerHTML = '<main></main>'
  const state = vi.spyOn(document, 'readyState', 'get').mockReturnValue('interactive')
  findComments()
  vi.advanceTimersByTime(30_000)
  state.mockRestore()
  find('main').id = 'comments'
  const show = vi.spyOn(find('main'), 'scrollIntoView')
  vi.advanceTimersByTime(1_000)
  expect(show).toHaveBeenCalledOnce()
})

test.each([
  ['keeps the page at it', 'scroll', 2],
  ['leaves a reader who goes on alone', 'touchstart', 1],
])('a debate that is there before the pictures above it %s', (_, meanwhile, times) => {
  history.replaceState(null, '', '/economia/nota-3500101?kv_app_scroll=comments')
  document.body.innerHTML = '<main id="comments"></main>'
  const show = vi.spyOn(find('main'), 'scrollIntoView')
  const state = vi.spyOn(document, 'readyState', 'get').mockReturnValue('interactive')
  findComments()
  state.mockRestore()
  dispatchEvent(new Event(meanwhile))
  dispatchEvent(new Event('load'))
  vi.advanceTimersByTime(1_000)
  expect(show).toHaveBeenCalledTimes(times)
})

test('the last step of the affinity test leads to the top too, though its button says something else by then', () => {
  document.body.innerHTML = '<main><button>Siguiente</button></main>'
  find('main').onclick = (event) => {
    find('button').textContent = 'Ver el resultado'
    event.stopPropagation()
  }
  affinitySteps()
  window.scrollTo(0, 700)
  click(find('button'))
  vi.advanceTimersByTime(0)
  expect(window.scrollY).toBe(0)
})

test('films begin without sound, and one button gives it to all of them, also to later ones', async () => {
  document.body.innerHTML = '<video></video>'
  quietMedia({ side: 'left' })
  const button = find('#audio-toggle-btn')
  expect([find<HTMLVideoElement>('video').muted, button.getAttribute('aria-label')]).toEqual([
    true,
    'Activar el sonido',
  ])
  button.click()
  document.body.append(document.createElement('audio'))
  await vi.waitFor(() => expect(find<HTMLAudioElement>('audio').defaultMuted).toBe(false))
  expect(find<HTMLVideoElement>('video').muted).toBe(false)
  expect(calls).toEqual([['audioControlHandler', 'sounding']])
})

test('an advertisement silences no player whose reader has switched the sound on in it', async () => {
  // With a text of its own, none of them loads its address.
  const src = 'https://www.youtube.com/embed/abc?enablejsapi=1'
  document.body.innerHTML = `<iframe srcdoc=" " src="${src}"></iframe>`
  const ordersTo = (frame: HTMLIFrameElement) => {
    const postMessage = vi.fn()
    Object.defineProperty(frame, 'contentWindow', { value: { postMessage } })
    return postMessage.mock.calls
  }
  const orders = ordersTo(find('iframe'))
  quietMedia({ side: 'left' })
  vi.advanceTimersByTime(6_000)
  const heard = orders.length
  expect(heard).toBeGreaterThan(0)

  const [advertisement, later] = ['', src].map((address) =>
    Object.assign(document.createElement('iframe'), { srcdoc: ' ', src: address }),
  )
  const laterOrders = ordersTo(later!)
  document.body.append(advertisement!, later!)
  await vi.waitFor(() => expect(laterOrders).toHaveLength(1))
  vi.advanceTimersByTime(6_000)
  expect([orders.length, laterOrders.length]).toEqual([heard, 3])
})

test('a player that takes no orders begins anew when it has to be quiet', () => {
  const embed = 'https://www.youtube.com/embed/abc'
  const player = (src: string, isLoaded = true) => {
    const contentWindow = { postMessage: vi.fn(), location: { replace: vi.fn() } }
    return { src, contentWindow, contentDocument: isLoaded ? null : document }
  }
  const players = [`${embed}?enablejsapi=1`, `${embed}?autoplay=1`].map((src) => player(src))
  const all = [...players, player(embed, false)]
  const find = vi.spyOn(document, 'querySelectorAll')
  find.mockImplementation((selector: string) => (selector.startsWith('iframe') ? all : []) as never)
  pauseMedia()
  find.mockRestore()
  expect(all.map(({ contentWindow }) => contentWindow.postMessage.mock.calls.length)).toEqual([1, 0, 0])
  const begun = all.map(({ contentWindow }) => contentWindow.location.replace.mock.calls.flat())
  expect(begun).toEqual([[], [`${embed}?autoplay=0`], []])
})

test('what its reader has silenced stays silent, by whichever button and however it goes on', () => {
  document.body.innerHTML = '<video></video>'
  quietMedia({ side: 'left' })
  const film = find<HTMLVideoElement>('video')
  const button = find('#audio-toggle-btn')
  const hear = (event: string) => {
    film.dispatchEvent(new Event(event))
    return film.muted
  }
  const touch = () => film.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true }))
  button.click()
  touch()
  // By the page, so that it may begin.
  film.muted = true
  expect(['volumechange', 'play'].map(hear)).toEqual([true, false])
  film.currentTime = 5
  film.muted = true
  expect(['volumechange', 'play'].map(hear)).toEqual([true, true])
  expect(['webkitbeginfullscreen', 'webkitendfullscreen'].map(hear)).toEqual([false, true])
  film.muted = false
  expect(['volumechange', 'play'].map(hear)).toEqual([false, false])
  button.click()
  touch()
  expect(hear('play')).toBe(true)
})

test('a film that an iPhone shows alone keeps its sound after a pause', () => {
  document.body.innerHTML = '<video></video>'
  quietMedia({ side: 'left' })
  const film = find<HTMLVideoElement>('video')
  const hear = (event: string) => {
    film.dispatchEvent(new Event(event))
    return film.muted
  }
  expect(['webkitbeginfullscreen', 'play', 'webkitendfullscreen'].map(hear)).toEqual([false, false, true])
})

test('a search always looks for something, on a day that is written as people do', () => {
  history.replaceState(null, '', '/buscar?dateSearch=2026-12-30')
  const boxes = ['all', 'nota', 'video'].map(
    (value) => `<input type="checkbox" name="articleTypes" value="${value}" checked>`,
  )
  document.body.innerHTML = `<form id="searchForm"><input id="dateRange" name="dateSearch"></form>
    <div class="c-filtro__contenido"><b class="dropdown__selected" data-type="toggle">Contenido</b><div class="c-filtro__contenido--check">${boxes.join('')}</div></div>`
  searchFilters()
  expect(find<HTMLInputElement>('#dateRange').value).toBe('30/12/2026')
  expect(find<HTMLInputElement>('input[type=hidden]')).toMatchObject({
    name: 'dateSearch',
    value: '2026-12-30',
  })

  click(find('.dropdown__selected'))
  expect(find('.c-filtro__contenido').className).toContain('open')
  const checked = () =>
    [...document.querySelectorAll<HTMLInputElement>('[name=articleTypes]')].map((box) => box.checked)
  const toggle = (value: string) => find<HTMLInputElement>(`[value=${value}]`).click()
  toggle('nota')
  expect(checked()).toEqual([false, false, true])
  toggle('video')
  expect(checked()).toEqual([true, true, true])
  click(document.body)
  expect(find('.c-filtro__contenido').className).not.toContain('open')
})

test('what is searched for is told, and asked of the site as by its own form', () => {
  document.body.innerHTML =
    '<form id="searchForm" action="/buscar"><input type="search" name="buscar" value=" agua "><input name="webview-ios" value="1"></form>'
  searchForm()
  const asked = vi.fn()
  const onClick = (event: Event) => {
    event.preventDefault()
    asked((event.target as HTMLAnchorElement).search)
  }
  document.addEventListener('click', onClick, { once: true })
  find('form').dispatchEvent(new Event('submit', { bubbles: true, cancelable: true }))
  expect(calls).toEqual([['onSearchSubmit', { query: 'agua' }]])
  expect(asked).toHaveBeenCalledExactlyOnceWith('?buscar=agua&webview=true')
  const press = (key: string) =>
    find('[type=search]').dispatchEvent(new KeyboardEvent('keydown', { key, bubbles: true }))
  press('a')
  press('Enter')
  expect(calls.slice(1)).toEqual([['onSearchSubmit', { query: 'agua' }]])
})

test('the search page in the reader’s language, also what comes later, and in Spanish again', async () => {
  document.body.innerHTML =
    '<p> Se encontraron más de 1.200 resultados</p><input placeholder="Buscar contenido" value="Fecha"><input type="submit" value="Fecha">'
  translateTexts({
    texts: {
      'Buscar contenido': 'Search',
      'Se encontraron más de {{count}} resultados': 'Over {{ compte }} found',
      Fecha: 'Date',
    },
  })
  expect(document.body.textContent).toBe(' Over 1.200 found')
  expect(find<HTMLInputElement>('input').placeholder).toBe('Search')
  expect([...document.querySelectorAll('input')].map(({ value }) => value)).toEqual(['Fecha', 'Date'])
  document.body.append('Buscar contenido')
  await vi.waitFor(() => expect(document.body.textContent).toContain('Search'))
  translateTexts({ texts: { 'Buscar contenido': 'Suchen' } })
  expect(find<HTMLInputElement>('input').placeholder).toBe('Suchen')
  translateTexts({ texts: {} })
  expect(window.__kvSearchTranslationObserver).toBeNull()
  expect(find<HTMLInputElement>('input').placeholder).toBe('Buscar contenido')
  expect(document.body.textContent).toBe(' Se encontraron más de 1.200 resultadosBuscar contenido')
})

test('opinion goes without the site’s header, its room and promotions, and keeps its own heading', async () => {
  document.body.style.paddingTop = '90px'
  document.body.innerHTML = `<div id="user_banner_email" style="display:none"></div><header>Kovarelo · Suscríbete</header><section class="o-section"><h1>Elige bien</h1></section><div id="club">El club de Kovarelo</div>
    <header id="own"><h1 class="c-secciones-opinion__titulo">Columnistas</h1></header><main><nav>Kovarelo</nav><section class="o-section">Ana</section></main>`
  const box = { top: 0, width: innerWidth, height: 130 } as DOMRect
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockReturnValue(box)
  opinionPages({ paperName: 'kovarelo', hidesHeader: true })
  await vi.waitFor(() => expect(find('header').style.display).toBe('none'))
  const looks = ['body > .o-section', '#club', '#own', 'main nav', 'main .o-section'].map(
    (each) => find(each).style.display,
  )
  expect(looks).toEqual(['none', 'none', '', '', ''])
  expect(getComputedStyle(document.body).paddingTop).toBe('0px')
  await vi.advanceTimersByTimeAsync(1_000)
  find('#user_banner_email').style.display = 'block'
  document.body.insertAdjacentHTML('afterbegin', '<div class="c-alerta">Nueva edición</div>')
  await vi.waitFor(() =>
    expect(['#user_banner_email', '.c-alerta'].map((each) => find(each).style.display)).toEqual([
      'none',
      'none',
    ]),
  )
})

test('what a page has written into its queue is told in its order, also later', () => {
  window._analyticsQueue = [
    { type: 'event', name: 'uno', params: { a: 1 } },
    { type: 'userProperty', name: 'plan', value: 2 },
  ]
  webAnalytics()
  window.gtag?.('event', 'dos', { b: 2 })
  window._analyticsQueue.push({ type: 'event', name: 'tres' })
  window.processAnalyticsQueue?.()
  expect(calls).toEqual([
    ['AnalyticsWebInterface', 'logEvent', 'uno', '{"a":1}'],
    ['AnalyticsWebInterface', 'setUserProperty', 'plan', '2'],
    ['AnalyticsWebInterface', 'logEvent', 'dos', '{"b":2}'],
    ['AnalyticsWebInterface', 'logEvent', 'tres', '{}'],
  ])
})

test('a page that waits for the app before it reports hears of it, though its scripts come later', () => {
  vi.spyOn(document, 'readyState', 'get').mockReturnValueOnce('loading')
  webAnalytics()
  // For an app that it looks for and doesn't find.
  window.logEvent = () => {}
  window._analyticsQueue = [{ type: 'event', name: 'uno' }]
  addEventListener('firebase-analytics-ready', () => window.logEvent?.('dos'), { once: true })
  dispatchEvent(new Event('load'))
  expect(calls).toEqual([
    ['AnalyticsWebInterface', 'logEvent', 'uno', '{}'],
    ['AnalyticsWebInterface', 'logEvent', 'dos', '{}'],
  ])
})

test('a form tells where it goes, if it is sent by POST and nobody keeps it', () => {
  const sent = vi.spyOn(HTMLFormElement.prototype, 'submit').mockReturnValue()
  document.body.innerHTML = `<form method="post" action="/zona"><input name="action"><button formaction="/otra">Otra</button></form>
    <form action="/buscar"></form><form method="post" target="marco"></form><form method="post" action="/pago" target="_blank"></form>`
  tellForms()
  const [form, ...others] = document.forms
  const paying = others.pop()!
  const send = (each: HTMLFormElement, submitter?: HTMLElement) =>
    each.dispatchEvent(new SubmitEvent('submit', { bubbles: true, cancelable: true, submitter }))
  for (const other of others) send(other)
  // By itself.
  form!.submit()
  expect([calls, sent.mock.calls.length]).toEqual([[], 1])
  send(form!, find('button'))
  document.body.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true }))
  form!.submit()
  form!.onsubmit = (event) => event.preventDefault()
  send(form!)
  send(paying)
  expect(paying.target).toBe('_top')
  const addresses = ['/otra', '/zona', '/pago'].map((path) => [
    'formIsSent',
    new URL(path, location.href).href,
  ])
  expect(calls).toEqual(addresses)
})

test('an empty window leads this page to the address that it gets later', () => {
  laterWindow()
  expect(window.open('')).toBeNull()
  document.body.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true }))
  const opened = window.open('', '_blank')!
  opened.document.title = 'Un momento'
  expect(calls).toEqual([])
  opened.location.href = '/horoscopo'
  opened.location = 'https://www.example.org/'
  expect(calls).toEqual([
    ['onTapArticle', new URL('/horoscopo', location.href).href],
    ['onTapArticle', 'https://www.example.org/'],
  ])
})
