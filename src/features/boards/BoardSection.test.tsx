// @vitest-environment happy-dom
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react'
import { makeAutoObservable, observable, runInAction } from 'mobx'
import { Text } from 'react-native'
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest'
import type { Article } from '@/features/news/model/Article'
import { lookForRecordings } from './audio/lookForRecordings'
import { BoardSection } from './BoardSection'
import { type BoardAudio, BoardsScope } from './BoardsScope'
import { boardLayouts } from './boardLayouts'
import type { Board } from './model/Board'
import type { ElectionPiece } from './model/ElectionPiece'
import { testArticle, testArticles } from './model/testArticles'

/** The identifier of one board of every kind that is drawn card by card. */
const boardsOfCards =
  'opening1 opening2 panorama agenda-dia emergencia1 emergencia2 opinion ciudades tu-interes deportes economia gente category tendencias lo-mas-leido prensa-aliada v-ozadi comercial juegos-mentales viajar-opening viajar-commercial viajar-eight-notes especiales podcast'.split(
    ' ',
  )

class BreakingNews {
  breakingNewsClosed = false
  constructor() {
    makeAutoObservable(this, {}, { autoBind: true })
  }
  closeBreakingNews() {
    this.breakingNewsClosed = true
  }
}

const electionsUi = observable.box(false)

function show(
  board: Partial<Board>,
  audio?: BoardAudio,
  look: { hidesTitle?: boolean; isPlain?: boolean } = {},
) {
  const onPress = vi.fn()
  const services = {
    openRelatedLink: vi.fn(),
    openLink: vi.fn(),
    breakingNews: new BreakingNews(),
    electionPages: () => ({
      isLiveOn: true,
      isPlanBShown: false,
      isPlanBNative: true,
      livePaths: [],
      planBPaths: ['/plan_b/index.html'],
    }),
    playVideos: vi.fn(),
    renderElectionPiece: ({ kind }: ElectionPiece) => <Text>{kind}</Text>,
    hasElectionsUi: () => electionsUi.get(),
    renderFreeHtmlPiece: () => null,
    renderForumVideo: () => null,
    prioritisesText: () => true,
    reportBoardFailure: vi.fn(),
    audio,
  }
  const section = (board: Partial<Board>) => (
    <BoardsScope services={services}>
      <BoardSection board={{ board: '', name: '', articles: [], ...board }} {...look} onPress={onPress} />
    </BoardsScope>
  )
  const { rerender, container } = render(section(board))
  return { onPress, services, container, showInstead: (next: Partial<Board>) => rerender(section(next)) }
}

function resizeTo(width: number) {
  Object.defineProperty(document.documentElement, 'clientWidth', { value: width, configurable: true })
  window.dispatchEvent(new Event('resize'))
}

beforeEach(() => resizeTo(390))
afterEach(cleanup)

describe.each([390, 834])('on a screen of %i points', (width) => {
  beforeEach(() => resizeTo(width))

  it.each(boardsOfCards)('%s: each story is one thing to touch, with a name of its own', (board) => {
    const articles = testArticles(6).map((item) => ({ ...item, title: `Titular ${item.id}` }))
    const { onPress } = show({ board, name: 'Sección', articles })
    for (const article of articles) {
      const [card] = screen.getAllByRole('link', { name: new RegExp(`Titular ${article.id}\\b`) })
      fireEvent.click(card!)
      expect(onPress).toHaveBeenLastCalledWith(article)
    }
  })
})

it('folds a section away and keeps its title', () => {
  show({ board: 'deportes', name: 'Deportes', articles: testArticles(3) })
  expect(screen.getAllByRole('link')).toHaveLength(3)
  fireEvent.click(screen.getByRole('button', { name: 'Ver menos' }))
  expect(screen.queryAllByRole('link')).toHaveLength(0)
  expect(screen.getByRole('heading', { name: 'Deportes' })).toBeTruthy()
  fireEvent.click(screen.getByRole('button', { name: 'Ver más', expanded: false }))
  expect(screen.getAllByRole('link')).toHaveLength(3)
})

it('has nothing to fold away by under the bare rule of a section without a name', () => {
  const { showInstead } = show({ board: 'deportes', name: 'Deportes', articles: testArticles(3) })
  fireEvent.click(screen.getByRole('button', { name: 'Ver menos' }))
  showInstead({ board: 'deportes', name: '', articles: testArticles(3) })
  expect(screen.queryByRole('button')).toBeNull()
  expect(screen.getAllByRole('link')).toHaveLength(3)
})

it.each(['Agua | El viaje', '| El viaje'])('sets the headline "%s" with its bar', (title) => {
  const { container } = show({ board: 'articulo-destacado-home', articles: [testArticle({ title })] })
  expect(container.textContent).toBe(title)
})

it.each([
  [1, 0],
  [2, 2],
])('has for %i cartoons %i arrows', (cartoons, arrows) => {
  show({ board: 'caricaturas', name: 'Caricaturas', articles: testArticles(cartoons) })
  expect(screen.queryAllByRole('button', { name: /^(Anterior|Siguiente)$/ })).toHaveLength(arrows)
})

it('stays at the cartoon that the reader has leafed to, and begins with the newest for all others', () => {
  const edition = (...titles: string[]) => ({
    board: 'caricaturas',
    articles: titles.map((title) => testArticle({ id: title.length, title })),
  })
  const { showInstead } = show(edition('Lunes', 'Domingo'))
  const shown = () => document.querySelector('.pager > :not([inert])')?.textContent
  const pages = document.querySelector('.pager')
  expect(shown()).toContain('Lunes')
  showInstead(edition('Martes', 'Lunes', 'Domingo'))
  expect(shown()).toContain('Martes')
  // The same ones would be held where they are by the browser: at the cartoon of yesterday.
  expect(document.querySelector('.pager')).not.toBe(pages)
  fireEvent.click(screen.getByRole('button', { name: 'Siguiente' }))
  expect(shown()).toContain('Lunes')
  showInstead(edition('Miércoles', 'Martes', 'Lunes'))
  expect(shown()).toContain('Lunes')
  showInstead(edition('Jueves'))
  const withoutChosen = document.querySelector('.pager')
  showInstead(edition('Sábado!', 'Jueves'))
  expect(shown()).toContain('Sábado')
  expect(document.querySelector('.pager')).not.toBe(withoutChosen)
})

it('takes no room for the urgent news once it is closed', () => {
  const { container } = show({ board: 'friso-urgente', articles: [testArticle({ title: 'Sismo' })] })
  expect(screen.getByRole('link', { name: 'Última hora. Sismo' })).toBeTruthy()
  fireEvent.click(screen.getByRole('button', { name: 'Cerrar última hora' }))
  expect(container.textContent).toBe('')
})

it('leaves what belongs to an election to its own room, and draws nothing for other empty boards', () => {
  const { container, showInstead } = show({ board: 'countdown', name: 'Cuenta regresiva' })
  expect(container.textContent).toBe('countdown')
  showInstead({ board: 'user-services', name: 'Servicios', articles: testArticles(1) })
  expect(container.textContent).toBe('guides')
  showInstead({ board: 'deportes', name: 'Deportes' })
  expect(container.textContent).toBe('')
})

it('dresses the news of the night for the election as soon as the newsroom wants it', () => {
  const { container } = show({ board: 'emergencia2', name: 'Última hora', articles: testArticles(1) })
  expect(container.textContent).not.toContain('logo')
  act(() => runInAction(() => electionsUi.set(true)))
  expect(container.textContent).toMatch(/^logo.*end$/)
  act(() => runInAction(() => electionsUi.set(false)))
})

it('counts down to the vote above the coverage of an election, unless its page does', () => {
  const coverage = { board: 'maquillable', name: 'Elecciones', articles: testArticles(1) }
  expect(show(coverage).container.textContent).toMatch(/^countdownlogo.*end$/)
  const { container } = show(coverage, undefined, { isPlain: true })
  expect(container.textContent).not.toMatch(/countdown|logo|end$/)
})

it('leaves out a board that can’t be drawn until the next edition', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  const damaged = { ...testArticle(), title: undefined } as unknown as Article
  const cities = { board: 'ciudades', name: 'Ciudades' }
  const { container, services, showInstead } = show({ ...cities, articles: [damaged] })
  expect(container.textContent).toBe('')
  expect(services.reportBoardFailure).toHaveBeenCalledOnce()
  showInstead({ ...cities, articles: testArticles(1) })
  expect(container.textContent).toContain('Titular')
})

it('names who paid for a board, as a link only where it leads somewhere', () => {
  const sponsored = { board: 'ciudades', name: 'Ciudades', articles: testArticles(1) }
  const sponsor = { text: 'Ofrecido por Lucero' }
  const { showInstead } = show({ ...sponsored, sponsor })
  expect(screen.getByText('Contenido patrocinado')).toBeTruthy()
  expect(screen.getByLabelText('Ofrecido por Lucero')).toBeTruthy()
  expect(screen.queryByRole('link', { name: 'Ofrecido por Lucero' })).toBeNull()
  showInstead({ ...sponsored, sponsor: { text: 'Ofrecido por Lucero', href: 'https://lucero.example' } })
  expect(screen.getByRole('link', { name: 'Ofrecido por Lucero' })).toBeTruthy()
  // Of all cards only a forum's says it itself.
  for (const board of ['ciudades', 'foros']) {
    showInstead({ ...sponsored, board, sponsor, articles: [testArticle({ sponsor })] })
    expect(screen.getAllByLabelText('Ofrecido por Lucero')).toHaveLength(1)
  }
})

it('leads the paper’s second front without the name that editors gave the place', () => {
  show({ board: 'opening2', name: 'Segunda apertura', articles: testArticles(1) })
  expect(screen.queryByRole('heading', { name: /apertura/i })).toBeNull()
  expect(boardLayouts.openingTwo.heading).toBe('centered')
})

it('leads the page with the opening’s own title and the subtitle of its story', () => {
  const story = testArticle({ title: 'Titular', epigraph: 'Sumario.', lead: 'Entrada.' })
  const { container, showInstead } = show({ board: 'opening1', name: 'País', articles: [story] }, undefined, {
    hidesTitle: true,
  })
  expect(container.textContent).toMatch(/^PAÍS.*Sumario/)
  expect(container.textContent).not.toContain('Entrada')
  showInstead({ board: 'ciudades', name: 'Ciudades', articles: [story] })
  expect(screen.queryByRole('heading', { name: 'Ciudades' })).toBeNull()
})

describe('the button for listening', () => {
  /** Sees everything at once. */
  class Sight {
    constructor(private readonly tell: (seen: { target: Element; isIntersecting: boolean }[]) => void) {}
    observe(target: Element) {
      this.tell([{ target, isIntersecting: true }])
    }
    unobserve() {}
  }
  beforeAll(() => {
    vi.stubGlobal('IntersectionObserver', Sight)
    vi.useFakeTimers()
  })
  afterAll(() => {
    vi.useRealTimers()
    vi.unstubAllGlobals()
  })

  const answers = new Map<string, (isThere: boolean) => void>()
  const whenKnown = vi.fn((url: string, tell: (isThere: boolean) => void) => {
    answers.set(url, tell)
    return () => answers.delete(url)
  })
  const renewals = new Set<() => void>()
  let edition = 1
  const audio: BoardAudio = {
    recordingOf: (article: Article) => article.audioUrl,
    whenThere: lookForRecordings({
      recordings: { whenKnown },
      edition: () => edition,
      whenRenewed(act) {
        renewals.add(act)
        return () => renewals.delete(act)
      },
    }),
    play: vi.fn(),
  }
  const boardOf = (id: number, audioUrl: string, board = 'ciudades') => ({
    board,
    articles: [testArticle({ id, audioUrl })],
  })
  /** Long enough for a card to count as seen. */
  const linger = () => act(() => vi.advanceTimersByTimeAsync(500))
  const answer = async (url: string, isThere: boolean) => {
    await linger()
    await act(async () => answers.get(url)?.(isThere))
  }
  const button = () => screen.queryByRole('button', { name: 'Reproducir audio' })

  it.each([
    ['ciudades', 'home_footer'],
    ['especiales', 'home_footer_inline'],
  ])('shows in “%s” when the recording is there, and says where it was touched', async (kind, source) => {
    const board = boardOf(1, `${kind}.wav`, kind)
    const { onPress } = show(board, audio)
    expect(button()).toBeNull()
    await answer(`${kind}.wav`, true)
    fireEvent.click(button()!)
    expect(audio.play).toHaveBeenLastCalledWith(board.articles[0], source)
    expect(onPress).not.toHaveBeenCalled()
  })

  it('is no condition for an episode, which is heard at a touch', () => {
    const articles = [testArticle({ title: 'Episodio', category: ' AUDIO ', audioUrl: 'e.wav' })]
    const silent = { ...audio, recordingOf: () => '', play: vi.fn() }
    const { onPress } = show({ board: 'podcast', name: 'Podcast', articles }, silent)
    fireEvent.click(screen.getByRole('link', { name: /Episodio/ }))
    expect(silent.play).toHaveBeenCalledWith(articles[0], 'home_audio_card')
    expect(onPress).not.toHaveBeenCalled()
  })

  it('never shows for what was found out about another article', async () => {
    const { showInstead } = show(boardOf(1, 'a.wav'), audio)
    showInstead(boardOf(1, 'b.wav'))
    await answer('b.wav', false)
    await answer('a.wav', true)
    expect(button()).toBeNull()
  })

  it('is not asked for while the card flies past', async () => {
    const { container, showInstead } = show(boardOf(1, 'passing.wav'), audio)
    await act(() => vi.advanceTimersByTimeAsync(100))
    showInstead({ board: 'ciudades', articles: [] })
    await linger()
    expect(container.textContent).toBe('')
    expect(whenKnown).not.toHaveBeenCalledWith('passing.wav', expect.anything(), expect.anything())
  })

  it('looks for a missing recording again with the next edition, not whenever its card comes by', async () => {
    const renewed = boardOf(1, 'a.wav')
    const { showInstead } = show(boardOf(1, 'a.wav'), audio)
    await answer('a.wav', false)
    for (const forceRefresh of [true, false]) {
      showInstead({ board: 'ciudades', articles: [] })
      showInstead(renewed)
      await answer('a.wav', false)
      expect(whenKnown).toHaveBeenLastCalledWith('a.wav', expect.anything(), { forceRefresh })
    }
    edition++
    // Where the board says what it said before, its articles stay the same.
    for (const look of renewals) look()
    await answer('a.wav', true)
    expect(whenKnown).toHaveBeenCalledTimes(4)
    expect(whenKnown).toHaveBeenLastCalledWith('a.wav', expect.anything(), { forceRefresh: true })
    expect(button()).not.toBeNull()
  })
})

it('takes no room for the page that stands by on election night', () => {
  const [page] = testArticles(1)
  const { container } = show({
    board: 'free-html',
    articles: [{ ...page!, mediaUrl: 'https://diario.example/plan_b/index.html' }],
  })
  expect(container.firstElementChild?.childElementCount).toBe(0)
})

it('plays the films of a strip, and never another one for an item without', () => {
  const film = { ...testArticle({ id: 1, title: 'Con video' }), videoUrl: 'https://youtu.be/abcdefghijk' }
  // Feeds have no one name for films: what is found may be a picture.
  const story = testArticle({
    id: 2,
    title: 'Sin video',
    mediaUrl: 'https://diario.example/x-2',
    videoUrl: 'https://diario.example/a.jpg',
  })
  const { onPress, services } = show({ board: 'videos', name: 'Videos', articles: [story, film] })
  const first = (title: string) => screen.getAllByRole('link', { name: new RegExp(title) })[0]!
  fireEvent.click(first('Sin video'))
  expect(onPress).toHaveBeenCalledWith(story)
  expect(services.playVideos).not.toHaveBeenCalled()
  fireEvent.click(first('Con video'))
  expect(services.playVideos).toHaveBeenCalledWith([film], 0, expect.objectContaining({ name: 'Videos' }))
})
