import { ownKeys } from '@/core/text/ownKeys'
import type { Board } from '@/features/boards/model/Board'
import { boardKindOf, isBoardShown } from '@/features/boards/model/boardKinds'
import { isCountdownBoard, isNamed } from '@/features/boards/model/boardNames'
import { boardSlug } from '@/features/boards/model/boardTypes'
import type { ElectionPiece } from '@/features/boards/model/ElectionPiece'
import { newsRows } from './newsRows'
import { adRow, newsListRows, type SectionContent, type SectionRow } from './sectionRows'

/** Editors have many names for what helps voters. */
const guideNames = [
  'servicios al usuario',
  'servicio al usuario',
  'todo lo que debes saber',
  'elecciones colombia',
  'user services',
  'pedagogia para el usuario',
]
const newsletterNames = ['boletines', 'boletin', 'newsletter']

/** They stand above the questions of the voters, all others below. */
const firstNews = 8

/** The section of an election: the results of the night on top, then what to know before the vote, then all its news. */
export function electionRows({ path, boards, news, isTablet, ads }: SectionContent): SectionRow[] {
  const shown = boards.filter(isBoardShown)
  const results = shown.filter((board) => boardKindOf(board) === 'freeHtml')
  const information = shown.filter((board) => boardKindOf(board) === 'votingInformation')
  // Both may have the name of the election as well.
  const known = new Set([...results, ...information])
  const guides = shown.filter((board) => !known.has(board) && isNamed(board, guideNames))
  const others = new Set([...known, ...guides])
  const stories = shown.filter(
    (board) => !others.has(board) && !isCountdownBoard(board) && !isNamed(board, newsletterNames),
  )
  const list = newsListRows(newsRows(news, isTablet))
  const firstRows = newsRows(news.slice(0, firstNews), isTablet).length
  const keyOf = ownKeys()
  const ofBoards = (some: readonly Board[], hidesTitle = false) =>
    some.map((board): SectionRow => {
      const position = shown.indexOf(board)
      const key = keyOf(`board ${boardSlug(board.name)}`)
      return { kind: 'board', key, board, position, hidesTitle, isSponsored: false, isPlain: true }
    })
  return [
    ...ofBoards(results),
    piece({ kind: 'countdown' }),
    // Without a story between them, the sign would stand over nothing, and the end after it.
    ...(stories.length > 0
      ? [piece({ kind: 'logo' }), ...ofBoards(stories, true), piece({ kind: 'end', isApart: true })]
      : []),
    ...adRow(`elecciones_${path}_top_ad`, ads.footer, false),
    ...ofBoards(information),
    piece({ kind: 'newsletter' }),
    ...guides.map((board, index) =>
      piece({ kind: 'guides', articles: board.articles, group: board.name }, index),
    ),
    ...(news.length > 0 ? [{ kind: 'moreNews', key: 'moreNews' } as const] : []),
    ...list.slice(0, firstRows),
    piece({ kind: 'questions' }),
    ...list.slice(firstRows),
  ]
}

const piece = (piece: ElectionPiece, index = 0): SectionRow => ({
  kind: 'election',
  key: `election ${piece.kind} ${index}`,
  piece,
})
