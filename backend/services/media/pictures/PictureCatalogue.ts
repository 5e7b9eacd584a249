import { advertisers } from '../../../content/advertisers'
import { benefits } from '../../../content/club/benefits'
import type { PictureSpec } from '../../../content/types'
import type { Size } from '../../../edition/Addresses'
import { picturesOf } from '../../../edition/articleBlocks'
import type { Content } from '../../../edition/Edition'
import { pictureSizes } from '../../../edition/pictureSizes'
import { drawEmblem } from './drawEmblem'

type Artist = typeof import('../../../pictures')

/** A picture before it has a size. */
export interface Drawing {
  /** Everything that decides what it shows. */
  spec: unknown
  /** The size in which it is served when nobody asks for another. */
  natural: Size
  draw(artist: Artist, size: Size): string
}

/** Finds the drawing behind a name such as "3500012", "3500012-1", "autores/ana-rojas", "caricaturas/3590001" or "club/101". */
export class PictureCatalogue {
  constructor(private readonly content: Content) {}

  find(name: string): Drawing | undefined {
    const [folder, item] = name.includes('/') ? name.split('/', 2) : ['', name]
    if (item === undefined || name.split('/').length > 2) return undefined
    if (folder === '') return this.storyPicture(item)
    if (folder === 'autores') return this.portrait(item)
    if (folder === 'caricaturas') return this.cartoon(Number(item))
    if (folder === 'club') return clubPicture(item)
    if (folder === 'anuncios') return poster(item)
    return emblem(folder ?? '', item)
  }

  private storyPicture(name: string): Drawing | undefined {
    const story = this.content.stories.find(({ id }) => name.startsWith(String(id)))
    const found = story && picturesOf(story).find((each) => each.name === name)
    return found && scene(found.picture)
  }

  private portrait(slug: string): Drawing | undefined {
    const author = this.content.authors.find((each) => each.slug === slug)
    return (
      author && {
        spec: author.portrait,
        natural: { width: 300, height: 300 },
        draw: (artist, { width, height }) => artist.drawPortrait(author.portrait, Math.max(width, height)),
      }
    )
  }

  private cartoon(id: number): Drawing | undefined {
    const cartoon = this.content.cartoons.find((each) => each.id === id)
    return (
      cartoon && {
        spec: [cartoon.drawing, id],
        natural: pictureSizes.cartoon,
        draw: (artist, { width, height }) => artist.drawCartoon(cartoon.drawing, id, width, height),
      }
    )
  }
}

/** "101" shows what a benefit is about, "aliado-1" is the sign of its shop. */
function clubPicture(name: string): Drawing | undefined {
  const [, isSign, id] = /^(aliado-)?(\d{1,6})$/.exec(name) ?? []
  if (!isSign) {
    const benefit = benefits.find((each) => each.id === Number(id))
    return benefit && scene(benefit.picture)
  }
  const ally = benefits.find((each) => each.ally.id === Number(id))?.ally
  return (
    ally && {
      spec: ['sign', ally.id, ally.name],
      natural: pictureSizes.shopSign,
      draw: (artist) => artist.drawShopSign(ally.name, ally.id),
    }
  )
}

function poster(name: string): Drawing | undefined {
  const advertiser = advertisers.find((each) => each.name === name)
  return (
    advertiser && {
      spec: advertiser,
      natural: pictureSizes.poster,
      draw: (artist) => artist.drawPoster(advertiser),
    }
  )
}

function scene(picture: PictureSpec): Drawing {
  const { scene: name, mood, variant, values, upright } = picture
  const spec = { scene: name, mood, variant, values, upright }
  return {
    spec,
    natural: pictureSizes.lead(picture),
    draw: (artist, { width, height }) => artist.drawPicture(spec, width, height),
  }
}

function emblem(folder: string, name: string): Drawing | undefined {
  const natural = { width: 400, height: folder === 'marcas' ? 160 : 400 }
  const svg = drawEmblem(folder, name)
  return svg === undefined ? undefined : { spec: svg, natural, draw: () => svg }
}
