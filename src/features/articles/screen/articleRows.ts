import { ownKeys } from '@/core/text/ownKeys'
import type { ArticleBlock, ArticleBlockType } from '@/features/news/detail/ArticleBlock'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { hasContent } from '@/features/news/detail/hasContent'
import { blockName } from '../blocks/blockName'
import { withoutRepeatedMoreNews } from '../related/moreNews'

export interface ArticleRow {
  readonly key: string
  /** A block, the place where the article says who wrote it, or what stands between two paragraphs. */
  readonly content: ArticleBlock | 'bylines' | 'advertising' | 'topic'
  readonly spaceAbove: number
}

interface Room {
  readonly above: number
  readonly below: number
}

/** Text, and pictures, films and posts with it: nearer, they would seem to belong to one paragraph only. */
const usualRoom: Room = { above: 8, below: 8 }
const embedRoom: Room = { above: 12, below: 12 }
/** What begins with a rule stands equally far from the story, whatever it is. */
const ruledRoom: Room = { above: 16, below: 16 }

/** What blocks keep free around themselves. Between two of them is the room of both. */
const rooms: Partial<Record<ArticleBlockType, Room>> = {
  phrase: { above: 16, below: 16 },
  glossary: { above: 36, below: 36 },
  html: embedRoom,
  scribd: embedRoom,
  iframe: embedRoom,
  carousel: embedRoom,
  commercial: { above: 8, below: 12 },
  videoCarousel: { above: 8, below: 20 },
  relatedArticle: ruledRoom,
  corrections: ruledRoom,
  methods: ruledRoom,
  references: ruledRoom,
  file: ruledRoom,
}
const roomOf = (block: ArticleBlock | undefined) => (block && rooms[block.type]) ?? usualRoom
/** A heading is nearer to its own text than to the one before. */
const leastAboveHeading = 36
const spaceUnderHeading = { text: 10, other: 16 }

const advertising: ArticleRow = { key: 'advertising', content: 'advertising', spaceAbove: 8 }
/** Brings its own room, as it may have nothing to say. */
const topic: ArticleRow = { key: 'topic', content: 'topic', spaceAbove: 0 }

const readAlso = /^\s*(?:<p\b[^>]*>\s*)?(?:(?:&nbsp;)?\(Lea|<a href=)/i

/** A whole one. "(Lea también …)" stands between the paragraphs and is none. */
const isRealParagraph = (block: ArticleBlock) =>
  block.type === 'paragraph' && !block.data.goesOn && !readAlso.test(block.data.text)

/**
 * The article from top to bottom. Rows keep their keys when the whole text takes the place of what a list already knew,
 * so headline and picture stay untouched, and when a newer text comes, so that readers keep their line.
 */
export function articleRows(
  article: ArticleDetail,
  isComplete = true,
  { hasAdvertising = false, hasTopic = false } = {},
): ArticleRow[] {
  const blocks = withoutRepeatedMoreNews(article.blocks.filter(hasContent)).flatMap(inRows)
  // The tag that leads an article stands beside its section, above the headline.
  const shown = blocks[0]?.type === 'trust' ? blocks.slice(1) : [...blocks]
  if (!shown.some(({ type }) => type === 'title'))
    shown.unshift({ type: 'title', data: { text: article.title } })
  const keyOf = ownKeys()
  const [first, second] = shown.filter(isRealParagraph)
  const rows = shown.flatMap((content, index): ArticleRow[] => {
    const before = shown[index - 1]
    const isUnderHeading = before?.type === 'subtitleH2'
    const isText = ['paragraph', 'text', 'description'].includes(content.type)
    const isGoingOn = content.type === 'mam' && before?.type === 'mam'
    const spaceAbove = isUnderHeading
      ? spaceUnderHeading[isText ? 'text' : 'other']
      : isGoingOn || content.type === 'title'
        ? 0
        : Math.max(
            roomOf(before).below + roomOf(content).above,
            content.type === 'subtitleH2' ? leastAboveHeading : 0,
          )
    const row: ArticleRow = { key: keyOf(blockName(content)), content, spaceAbove }
    if (hasAdvertising && content === first) return [row, advertising]
    return hasTopic && content === second ? [row, topic] : [row]
  })
  // Captions and notes of the whole text would push the names about.
  if (!isComplete) return rows
  const bylines: ArticleRow = { key: 'bylines', content: 'bylines', spaceAbove: 16 }
  const place = bylinesPlace(shown)
  const head = rows.slice(0, place)
  const rest = rows.slice(place)
  // A video that leads the article has the main picture as its still: it takes the picture's place.
  const picture = head.find(({ key }) => key === 'mainImage')
  if (picture && shown[place]?.type === 'youtube') {
    return [...head.slice(0, -1), { ...picture, content: shown[place] }, bylines, ...rest.slice(1)]
  }
  return [...head, bylines, ...rest]
}

/** Entries of a running coverage that make a row. */
const entriesInRow = 20

/** A coverage may have hundreds of entries, and a row costs only while it is near. What comes new leaves older rows alone. */
function inRows(block: ArticleBlock): ArticleBlock[] {
  if (block.type !== 'mam') return [block]
  const { entries } = block.data
  const rows: ArticleBlock[] = []
  for (let end = entries.length; end > 0; end -= entriesInRow)
    rows.unshift({ type: 'mam', data: { entries: entries.slice(Math.max(0, end - entriesInRow), end) } })
  return rows
}

/** Under the main picture, else under the subtitle, else under the headline. */
function bylinesPlace(blocks: readonly ArticleBlock[]): number {
  for (const type of ['mainImage', 'subtitle', 'title']) {
    const index = blocks.findIndex((block) => block.type === type)
    if (index >= 0) return index + 1
  }
  return 0
}
