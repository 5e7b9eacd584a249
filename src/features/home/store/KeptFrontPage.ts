import { isJsonObject } from '@/core/text/json'
import { hours, seconds } from '@/core/time/durations'
import type { Board } from '@/features/boards/model/Board'
import { boardFromJson } from '@/features/boards/model/boardFromJson'
import { isFrieze } from '@/features/boards/model/boardNames'
import { articleFromJson } from '@/features/news/model/articleFromJson'
import type { KeptText } from '@/platform/keptText/KeptText'

/** What boards and articles consist of in this version of the app. Records of another one could miss something. */
const recordShape = () => JSON.stringify([boardFromJson({}), articleFromJson({})])

/** Room for an ordinary edition two times over. The lowest boards of a longer one are not kept. */
const longestText = 500_000

/** Urgent news is not urgent any more, and would push the page down only to vanish. */
const urgentFor = 1 * hours

const writeDelay = 0.5 * seconds

/** The last edition that the reader had, to be seen at once while the next one is on its way. */
export class KeptFrontPage {
  /** When the newsroom sent what `read` has given. */
  savedAt?: number
  /** The ETag of what `read` has given, if that is the whole edition. */
  tag?: string
  private waiting: ReturnType<typeof setTimeout> | undefined

  constructor(
    private readonly text: KeptText,
    private readonly clock: () => number = Date.now,
  ) {}

  read(): Board[] {
    try {
      const kept: unknown = JSON.parse(this.text.read() ?? 'null')
      if (!isJsonObject(kept) || kept.shape !== recordShape() || !Array.isArray(kept.boards)) return []
      this.savedAt = Number(kept.savedAt)
      // The clock may have been set back since.
      const isUrgent = Math.abs(this.clock() - this.savedAt) < urgentFor
      const boards = kept.boards.filter(isBoard).filter((board) => isUrgent || !isFrieze(board))
      if (typeof kept.tag === 'string' && boards.length === kept.boards.length) this.tag = kept.tag
      return boards
    } catch {
      return []
    }
  }

  /** A moment later: right after a new edition has come, the reader's screen goes first. */
  write(boards: readonly Board[], tag?: string) {
    clearTimeout(this.waiting)
    this.waiting = setTimeout(() => this.writeNow(boards, tag), writeDelay)
  }

  private writeNow(boards: readonly Board[], tag?: string) {
    const texts: string[] = []
    let length = 0
    for (const board of boards) {
      const text = JSON.stringify(board)
      length += text.length
      if (length > longestText) break
      texts.push(text)
    }
    const isWhole = texts.length === boards.length
    const facts = JSON.stringify({
      shape: recordShape(),
      savedAt: this.clock(),
      tag: isWhole ? tag : undefined,
    })
    this.text.write(`${facts.slice(0, -1)},"boards":[${texts.join()}]}`)
  }
}

function isBoard(value: unknown): value is Board {
  if (!isJsonObject(value) || !Array.isArray(value.articles)) return false
  return typeof value.board === 'string' && typeof value.name === 'string'
}
