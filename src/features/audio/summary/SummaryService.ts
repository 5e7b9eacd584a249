import { action, makeAutoObservable } from 'mobx'
import { Loaded } from '@/core/async/Loaded'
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
  /** As readers know its section. */
  album?: string
  image?: string
}

interface Needs {
  summaries: Pick<ArticleSummaryDatasource, 'getSummaryArticle' | 'audioUrlOf'>
  player: Pick<GlobalAudioService, 'endSummary'>
  events: Pick<AudioEvents, 'interaction'>
  /** Tells whether it exists, as soon as anybody can say so. Also lets the newsroom begin to record it. */
  whenRecorded(
    url: string,
    tell: (isRecorded: boolean) => void,
    options: { forceRefresh: boolean },
  ): () => void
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
  /** Nobody has said yet whether it can be heard. */
  isVoiceAwaited = false
  /** Empty where there is none. */
  readonly text: Loaded<string, number>
  /** Of the last article that has come. */
  private prepared: { id: number; text: string } | undefined = undefined
  /** The last recording that was found. */
  private recorded = ''
  private stopAsking = () => {}

  constructor(private readonly needs: Needs) {
    this.text = new Loaded((id) => needs.summaries.getSummaryArticle(id), {
      question: () => this.shown?.subject.id,
      // Before there is a text, nobody can read it aloud.
      onAnswer: () => this.askForRecording({ forceRefresh: true }),
    })
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  get canBeHeard(): boolean {
    return this.shown !== undefined && this.shown.track.url === this.recorded
  }

  /** Right after an article has come, so that its summary is there when it is asked for, also without a network. */
  async prepare(id: number) {
    try {
      this.prepared = { id, text: await this.needs.summaries.getSummaryArticle(id) }
    } catch (error) {
      log.debug(`Error getSummaryArticleLazy: ${error}`)
    }
  }

  /** `position` is the place in the bulletin, for a summary that is opened from there. */
  showSummaryBottomSheet(subject: Subject, position?: number) {
    const url = this.needs.summaries.audioUrlOf(subject.id)
    const isBulletin = position !== undefined
    const album = isBulletin ? 'En 3 minutos' : subject.album || 'Kovarelo'
    this.shown = {
      subject,
      position,
      track: {
        url,
        title: subject.title || untitled,
        album,
        section: subject.section || album,
        image: subject.image,
        newsId: subject.id,
        source: isBulletin ? 'threeMin' : 'home',
      },
    }
    this.isOpen = true
    this.log('Ver Resumen')
    this.askForRecording({ forceRefresh: false })
    // Whoever opens it again waits for the new answer, not below the old failure.
    if (this.text.failure !== undefined && this.text.value === undefined) this.text.forget()
    void this.text.ask()
    if (this.prepared?.id === subject.id && this.prepared.text) this.text.put(this.prepared.text)
  }

  close() {
    if (!this.isOpen) return
    this.isOpen = false
    this.stopAsking()
    // At once, though its bar is at its beginning already while the sheet leaves: silence can't wait for that.
    this.needs.player.endSummary()
    this.log('Ocultar Resumen')
  }

  log(action: Parameters<AudioEvents['interaction']>[0]) {
    if (!this.shown) return
    const { subject, position } = this.shown
    this.needs.events.interaction(action, { ...subject, newsId: subject.id }, position)
  }

  private askForRecording(options: { forceRefresh: boolean }) {
    if (!this.shown || !this.isOpen || this.canBeHeard) return
    const { url } = this.shown.track
    this.stopAsking()
    this.isVoiceAwaited = true
    this.stopAsking = this.needs.whenRecorded(
      url,
      action((isRecorded: boolean) => {
        this.isVoiceAwaited = false
        if (isRecorded) this.recorded = url
      }),
      options,
    )
  }
}
