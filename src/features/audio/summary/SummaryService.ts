import { makeAutoObservable, runInAction } from 'mobx'
import { log } from '@/core/diagnostics/log'
import type { AudioEvents } from '../AudioEvents'
import type { GlobalAudioService } from '../player/GlobalAudioService'
import { type Track, untitled } from '../player/Track'
import type { ArticleSummaryDatasource } from './ArticleSummaryDatasource'

/** What the summary is of. */
interface Subject {
  id: number
  title: string
  section?: string
  image?: string
}

interface Needs {
  summaries: Pick<ArticleSummaryDatasource, 'getSummaryArticle' | 'audioUrlOf'>
  player: Pick<GlobalAudioService, 'endSummary'>
  events: Pick<AudioEvents, 'interaction'>
  /** Also lets the newsroom begin to record it. */
  hasRecording(url: string): Promise<boolean>
}

interface OpenSummary {
  subject: Subject
  /** The place in the bulletin that it was opened from. */
  position?: number
  track: Track
}

/** The summary of an article, in a sheet that any screen may open. */
export class SummaryService {
  isOpen = false
  /** Stays while the sheet leaves the screen. */
  shown: OpenSummary | undefined = undefined
  text = ''
  /** `empty`: there is none. `failed`: nobody knows, and asking again may help. */
  state: 'loading' | 'ready' | 'empty' | 'failed' = 'loading'
  canBeHeard = false

  constructor(private readonly needs: Needs) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  /** Right after an article has come, so that its summary is there when it is asked for. */
  prepare(id: number) {
    this.needs.summaries
      .getSummaryArticle(id)
      .catch((error) => log.debug(`Error getSummaryArticleLazy: ${error}`))
  }

  /** `position` is the place in the bulletin, for a summary that is opened from there. */
  async showSummaryBottomSheet(subject: Subject, position?: number) {
    const url = this.needs.summaries.audioUrlOf(subject.id)
    const isBulletin = position !== undefined
    const album = isBulletin ? 'En 3 minutos' : subject.section || 'Kovarelo'
    const shown: OpenSummary = {
      subject,
      position,
      track: {
        url,
        title: subject.title || untitled,
        album,
        section: album,
        image: subject.image,
        newsId: subject.id,
        source: isBulletin ? 'threeMin' : 'home',
      },
    }
    this.shown = shown
    this.isOpen = true
    this.log('Ver Resumen')
    await this.load()
  }

  /** Also for a reader who wants it once more after a failure. */
  async load() {
    const { summaries, hasRecording } = this.needs
    const { shown } = this
    if (!shown) return
    const { subject, track } = shown
    this.text = ''
    this.state = 'loading'
    this.canBeHeard = false
    void hasRecording(track.url).then((isThere) => this.change(shown, { canBeHeard: isThere }))
    try {
      const text = await summaries.getSummaryArticle(subject.id)
      this.change(shown, { text, state: text === '' ? 'empty' : 'ready' })
    } catch (error) {
      log.debug(`Error getSummaryArticle: ${error}`)
      this.change(shown, { state: 'failed' })
    }
  }

  close() {
    if (!this.isOpen) return
    this.isOpen = false
    this.needs.player.endSummary()
    this.log('Ocultar Resumen')
  }

  log(action: Parameters<AudioEvents['interaction']>[0]) {
    if (!this.shown) return
    const { subject, position } = this.shown
    this.needs.events.interaction(action, { ...subject, newsId: subject.id }, position)
  }

  /** The reader may have closed the sheet, or opened it for another article. */
  private change(of: OpenSummary, state: Partial<Pick<this, 'text' | 'state' | 'canBeHeard'>>) {
    if (this.shown === of && this.isOpen) runInAction(() => Object.assign(this, state))
  }
}
