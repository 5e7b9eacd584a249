import { specialIds } from '../content/specials'
import type { Story } from '../content/types'
import type { Addresses } from './Addresses'
import { picturesOf } from './articleBlocks'
import type { ArticleItem, ItemWriter } from './articleItem'
import { type Board, board, sponsor } from './Board'
import type { Edition } from './Edition'
import { editorsBoard } from './editorsBoard'
import { electionBoards, electionSection, resultsBoard } from './electionBoards'
import type { Press } from './Press'
import { pictureSizes } from './pictureSizes'
import { StoryPicker } from './StoryPicker'

/** The front page, in the order in which a reader meets it. */
export function homeFeed(press: Press): { data: Board[] } {
  const { edition, writer, addresses } = press
  const picker = new StoryPicker()
  const latest = edition.latest()
  const illustrated = latest.filter((story) => story.picture)
  const spoken = latest.filter((story) => story.audio)
  const cartoons = edition.content.cartoons.slice(0, 5).map((cartoon) => writer.cartoon(cartoon))
  const take = (count: number, from: Story[]) => picker.take(count, from)
  const section = (alias: string, count: number) => writer.items(take(count, edition.section(alias)))

  // Taken off the pile first: they have boards of their own further down.
  const live = liveStories(edition, picker)
  const videos = take(10, edition.videos())
  take(5, edition.ownOf(electionSection))
  const urgentStories = take(1, latest)
  const opening = picker.takeMixed(6, illustrated)
  const panorama = picker.takeMixed(10, illustrated)
  const second = picker.takeMixed(6, illustrated)
  const boards = [
    board('friso-urgente', 'Última hora', urgent(urgentStories, writer)),
    board('opening1', 'Apertura', withRelated(led(opening, writer), opening[0], press, picker)),
    resultsBoard(addresses),
    board('apertura-panorama', 'Panorama', led(panorama, writer)),
    board('articulo-destacado-home', 'Destacado', featured(take(1, edition.section('datos')), writer)),
    board('opinion', 'Opinión', opinionItems(edition, writer)),
    board('emergencia1', 'En vivo', liveItems(live, writer, addresses)),
    board('economia', 'Economía', section('economia', 5)),
    board('videos', 'En corto', writer.items(videos)),
    board('opening2', 'Segunda apertura', withRelated(led(second, writer), second[0], press, picker)),
    board('agenda-dia', 'Agenda del día', section('bogota', 8)),
    board('ciudades', 'Ciudades', section('colombia', 6)),
    board('deportes', 'Deportes', section('deportes', 5)),
    board('especiales', 'Especiales', section('vida', 5)),
    ...electionBoards(press),
    board('tu-interes', 'De tu interés', section('salud', 7)),
    board('podcast', 'Podcast', podcasts(take(4, spoken), writer)),
    board('caricaturas', 'Caricaturas', cartoons),
    board('tendencias', 'Tendencias', section('zonatec', 3)),
    board('lo-mas-leido', 'Lo más leído', writer.items(mostRead([...opening, ...panorama]))),
    board('gente', 'Gente', section('cultura/gente', 5)),
    board('category', 'Cultura', section('cultura', 5)),
    board('panorama', 'El mundo', led(take(10, edition.section('mundo')), writer)),
    board('juegos-mentales', 'Juegos mentales', games(addresses)),
    board(
      'prensa-aliada',
      'Prensa aliada',
      partnerNews(take(3, edition.section('colombia/otras-ciudades')), writer),
    ),
    board('v-ozadi', 'V Ozadi', section('dav-uzedavize', 1)),
    {
      ...board('foros', 'Foros', forum(take(1, edition.longFilms()), press)),
      sponsor: sponsor(addresses, 'fundacion-guadua'),
    },
    {
      ...board(
        'comercial',
        'Contenido comercial',
        writer.items(edition.content.stories.filter(({ paidBy }) => paidBy)),
      ),
      sponsor: sponsor(addresses, 'cafe-tres-filos'),
    },
    board('free-html', 'free-html', freeHtml(addresses)),
  ]
  return { data: boards }
}

/** The first story of a front gets the large picture. */
function led([first, ...others]: Story[], writer: ItemWriter): ArticleItem[] {
  return first ? [writer.item(first, { lead: true }), ...writer.items(others)] : []
}

/** Under the lead story: more on its subject, which then stands nowhere else on the page. */
function withRelated(
  [first, ...others]: ArticleItem[],
  story: Story | undefined,
  { edition, addresses }: Press,
  picker: StoryPicker,
): ArticleItem[] {
  if (!first || !story) return []
  const related = picker.takeFresh(2, edition.relatedTo(story, 12))
  const links = related.map((each) => ({
    text: each.title,
    link: { href: addresses.story(each), type: 'article' },
  }))
  return [{ ...first, related_links: links }, ...others]
}

function urgent(stories: Story[], writer: ItemWriter): ArticleItem[] {
  return stories.map((story) => ({ ...writer.item(story), text: 'Última hora' }))
}

function featured(stories: Story[], writer: ItemWriter): ArticleItem[] {
  return stories.map((story) => withKicker(writer.item(story, { lead: true }), story.tags[0] ?? 'Destacado'))
}

function partnerNews(stories: Story[], writer: ItemWriter): ArticleItem[] {
  return writer.items(stories).map((item) => ({ ...item, partner: 'Prensa aliada' }))
}

/** The running coverage, then other news from the same regions. */
function liveStories(edition: Edition, picker: StoryPicker): Story[] {
  const coverage = edition.story(specialIds.liveCoverage)
  const illustrated = edition.section('colombia').filter((story) => story.picture && story !== coverage)
  return picker.take(4, coverage ? [coverage, ...illustrated] : illustrated)
}

function liveItems([coverage, ...others]: Story[], writer: ItemWriter, addresses: Addresses): ArticleItem[] {
  return coverage ? [liveLead(coverage, writer, addresses), ...writer.items(others)] : []
}

function withKicker(item: ArticleItem, kicker: string): ArticleItem {
  return { ...item, title: `${kicker} | ${item.title}` }
}

/** The live card opens with a gallery, so it brings the pictures of the story's body too. */
function liveLead(story: Story, writer: ItemWriter, addresses: Addresses): ArticleItem {
  const item = writer.item(story, { lead: true })
  const images = picturesOf(story).map(({ name, picture }) => ({
    url: addresses.picture(name, pictureSizes.lead(picture)),
    text: picture.caption ?? picture.alt,
    credit: 'Ilustración: Kovarelo',
  }))
  return { ...withKicker(item, 'EN VIVO'), images }
}

/** The editorial of the day, in the wrapper that marks it, and the newest columns. */
function opinionItems(edition: Edition, writer: ItemWriter): object[] {
  const pieces = edition.opinion()
  const editorial = pieces.find((story) => story.kind === 'editorial')
  const columns = pieces.filter((story) => story.kind === 'opinion').slice(0, 6)
  return [...(editorial ? [{ editorial: writer.item(editorial) }] : []), ...writer.items(columns)]
}

function podcasts(stories: Story[], writer: ItemWriter): ArticleItem[] {
  return stories.map((story) => ({ ...writer.item(story), category: 'Audio' }))
}

/** Readers open what stands on top, but not in that order: a fixed mix. */
function mostRead(onTop: Story[]): Story[] {
  return [...onTop].sort((one, other) => ((one.id * 7) % 101) - ((other.id * 7) % 101)).slice(0, 6)
}

function games(addresses: Addresses): object[] {
  const all = [
    ['crucigrama', 'Crucigrama', 'Cuatro palabras que se leen igual a lo ancho y a lo alto.'],
    ['sudoku', 'Sudoku', 'Nueve filas, nueve columnas y uno nuevo cada día.'],
    ['palabra-oculta', 'La palabra oculta', 'Seis intentos para cinco letras.'],
  ] as const
  return all.map(([slug, title, text], index) => ({
    id: 3598001 + index,
    type: 'juego',
    url: `${addresses.origin}/juegos-mentales/${slug}`,
    title,
    text,
    image: addresses.emblem(`juegos/${slug}`),
    image_ia: `Dibujo del juego ${title}`,
  }))
}

function forum(stories: Story[], { writer, addresses }: Press): object[] {
  return stories.map((story) => ({
    ...writer.item(story, { lead: true }),
    sponsor: sponsor(addresses, 'fundacion-guadua', 'Un foro de'),
  }))
}

function freeHtml({ origin }: Addresses): object[] {
  return [
    {
      id: 3598101,
      type: 'html',
      url: '',
      title: '',
      html: editorsBoard(),
    },
    { id: 3598102, type: 'article', title: '', url: `${origin}/files/especiales/embalses.html` },
  ]
}
