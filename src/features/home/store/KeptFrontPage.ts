import { isJsonObject } from '@/core/text/json'
import { hours, seconds } from '@/core/time/durations'
import type { Board } from '@/features/boards/model/Board'
import { isFrieze } from '@/features/boards/model/boardNames'
import { articleFromJson } from '@/features/news/model/articleFromJson'
import type { KeptText } from '@/platform/keptText/KeptText'

/** What an article consists of in this version of the app. Records of another one could miss something. */
const recordShape = () => JSON.stringify(articleFromJson({}))

/** Room for an ordinary edition two times over. The lowest boards of a longer one are not kept. */
const longestText = 500_000

/** Urgent news is not urgent any more, and would push the page down only to vanish. */
const urgentFor = 1 * hours

const writeDelay = 0.5 * seconds

/** The last edition that the reader had, to be seen at once while the next one is on its way. */
export class KeptFrontPage {
  /** When the newsroom sent what `read` has given. */
  savedAt?: number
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
      const isUrgent = this.clock() - this.savedAt < urgentFor
      return kept.boards.filter(isBoard).filter((board) => isUrgent || !isFrieze(board))
    } catch {
      return []
    }
  }

  /** A moment later: right after a new edition has come, the reader's screen goes first. */
  write(boards: readonly Board[]) {
    clearTimeout(this.waiting)
    this.waiting = setTimeout(() => this.writeNow(boards), writeDelay)
  }

  private writeNow(boards: readonly Board[]) {
    const texts: string[] = []
    let length = 0
    for (const board of boards) {
      const text = JSON.stringify(board)
      length += text.length
      if (length > longestText) break
      texts.push(text)
    }
    const facts = JSON.stringify({ shape: recordShape(), savedAt: this.clock() })
    this.text.write(`${facts.slice(0, -1)},"boards":[${texts.join()}]}`)
  }
}

function isBoard(value: unknown): value is Board {
  if (!isJsonObject(value) || !Array.isArray(value.articles)) return false
  return typeof value.board === 'string' && typeof value.name === 'string'
}
