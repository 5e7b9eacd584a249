import type { ReactNode } from 'react'
import type { Article, RelatedLink } from '@/features/news/model/Article'
import { serviceScope } from '@/ui/serviceScope'
import type { ElectionPageSwitches } from './freeHtml/electionPages'
import type { Board } from './model/Board'
import type { ElectionPiece } from './model/ElectionPiece'

/** Listening to the items of a board. */
export interface BoardAudio {
  /** The recording of an item that may be heard on this board; "" for all others. */
  recordingOf(article: Article, board: string, boardName: string): string
  /** Tells once it exists. Nobody asks before the reader sees the place. Called off with the returned function. */
  whenThere(url: string, article: Article, place: unknown, tell: () => void): () => void
  play(article: Article, source: BoardAudioSource): void
}

/** Keeping the items of a board to read later. Observable. */
export interface BoardSaving {
  isSaved(id: number): boolean
  toggle(article: Article): void
}

/** Which button was touched: headphones start the whole front page, all others one recording. */
export type BoardAudioSource =
  'home_footer' | 'home_footer_inline' | 'home_columnist' | 'home_editorial' | 'home_audio_card'

/** What boards and their cards need of the rest of the app. */
export interface BoardsServices {
  openRelatedLink(link: RelatedLink): void
  openLink(address: string): void
  /** Plays the videos of a strip, from the chosen one on. */
  playVideos(videos: readonly Article[], start: number, board: Board): void
  /** Observable: the player comes after the front page. */
  readonly audio?: BoardAudio
  saving?: BoardSaving
  /** The banner with the latest news, until the reader closes it. Observable. */
  breakingNews: { readonly breakingNewsClosed: boolean; closeBreakingNews(): void }
  /** A board that could not be drawn was left out. */
  reportBoardFailure(error: unknown, board: string): void
  /** For the one advertisement that stands inside a board. */
  adUnitId?: string
  /** On the narrowest phones words go before size: smaller headlines, smaller pictures in lists. */
  prioritisesText(): boolean
  /** What the newsroom has decided about the results of an election. Observable. */
  electionPages(): ElectionPageSwitches
  /** The coverage of an election has a dress of its own. Observable. */
  hasElectionsUi(): boolean
  /** What stands on a page for an election. Its code comes late. */
  renderElectionPiece(piece: ElectionPiece): ReactNode
  /** The page of the partner radio, when this build knows it. */
  radioUrl?: string
}

export const [BoardsScope, useBoards] = serviceScope<BoardsServices>('Boards')
