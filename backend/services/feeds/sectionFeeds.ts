import type { ArticleItem } from '../../edition/articleItem'
import { type Board, board } from '../../edition/Board'
import { electionBoards, electionSection, resultsBoard } from '../../edition/electionBoards'
import { menuEntry, sectionName } from '../../edition/menu'
import type { Press } from '../../edition/Press'
import { StoryPicker } from '../../edition/StoryPicker'
import { travelBoards } from './travelBoards'

const pageLength = 10

/** What the list under a section's boards has at least. */
const leastInList = 8
const partLength = 3

/** A section's list. Where boards stand above it, it goes on where they end. */
export function sectionNews(section: string, most: number, press: Press): ArticleItem[] {
  const news = press.writer.items(press.edition.section(section))
  const hasBoards = !section.includes('/') || section === electionSection
  const boards = (hasBoards && sectionBoards(section, press)?.data) || []
  const shown = new Set(boards.flatMap(({ content }) => content.map((item) => (item as ArticleItem).id)))
  return news.filter(({ id }) => !shown.has(id)).slice(0, most)
}

/** One page of a section's list, from 1; nothing beyond its end. */
export function sectionPage(
  section: string,
  page: number,
  { edition, writer }: Press,
): ArticleItem[] | Board[] | undefined {
  const stories = edition.section(section).slice((page - 1) * pageLength, page * pageLength)
  if (stories.length === 0) return undefined
  const news = writer.items(stories)
  // Below the travel section the app expects boards on every page.
  return isTravel(section) ? [board('viajar', sectionName(section), news)] : news
}

function isTravel(section: string): boolean {
  return /^vida\/viajar(-|$)/.test(section)
}

/** A section's own front page: its opening, then a board for each of its parts that has something to tell. */
export function sectionBoards(section: string, press: Press): { data: Board[] } | undefined {
  const { edition, writer } = press
  const stories = edition.section(section)
  if (stories.length === 0) return undefined
  if (isTravel(section)) return { data: travelBoards(press) }

  const picker = new StoryPicker()
  const [lead, ...others] = picker.take(6, stories)
  const opening = board('opening1', sectionName(section), [
    ...(lead ? [writer.item(lead, { lead: true })] : []),
    ...writer.items(others),
  ])
  if (section === electionSection) {
    // Its news are the opening already.
    const boards = electionBoards(press).filter(({ board }) => board !== 'emergencia2')
    return { data: [opening, resultsBoard(press.addresses), ...boards] }
  }
  const boards = [opening]
  let left = stories.length - opening.content.length
  for (const { alias, name } of menuEntry(section)?.options ?? []) {
    if (!alias || left < leastInList + partLength) continue
    const part = picker.takeFresh(partLength, edition.ownOf(alias))
    if (part.length > 0) boards.push(board('category', name, writer.items(part)))
    left -= part.length
  }
  return { data: boards }
}
