import { reaction } from 'mobx'
import { Latest } from '@/core/async/latest'
import { log } from '@/core/diagnostics/log'
import type { TranslationProvider } from './TranslationProvider'

type Translator = Pick<
  TranslationProvider,
  | 'isEnabled'
  | 'target'
  | 'remoteFallback'
  | 'renderDeferred'
  | 'translateText'
  | 'translateHtml'
  | 'lookupCached'
>

export type TextKind = 'text' | 'html'

/**
 * The texts that one place on the screen shows: the Spanish ones at once, their translations when they are
 * there. Made anew for other texts, so a late answer can never stand under a new headline.
 */
export class TranslatedTexts {
  private translated: readonly string[] | undefined
  /** Finished, but held back while the reader scrolls. */
  private pending: readonly string[] | undefined
  /** What `translated` is in, or would be. Empty while the paper is read in Spanish. */
  private language: string
  private wasSuspended: boolean
  private isMissing: boolean
  private hasFailed = false
  private readonly latest = new Latest()
  private tell: () => void = () => {}

  constructor(
    private readonly provider: Translator,
    private readonly sources: readonly string[],
    private readonly kind: TextKind = 'text',
  ) {
    this.language = this.wantedLanguage
    this.wasSuspended = provider.remoteFallback
    this.translated = this.lookup()
    this.isMissing = !this.translated
  }

  /** The translations, or nothing while the sources are what there is to show. */
  readonly shown = (): readonly string[] | undefined => this.translated

  /** The sources stand there only until their translations come. */
  readonly isComing = (): boolean => this.language !== '' && !this.translated && !this.hasFailed

  /** Follows the reader's language until the returned function is called. */
  readonly follow = (tell: () => void): (() => void) => {
    this.tell = tell
    const { provider } = this
    const stop = reaction(
      () => [this.wantedLanguage, provider.remoteFallback, provider.renderDeferred],
      () => this.update(),
      { fireImmediately: true },
    )
    return () => {
      stop()
      this.latest.cancel()
      this.isMissing ||= !this.translated
    }
  }

  private get wantedLanguage(): string {
    return this.provider.isEnabled ? this.provider.target : ''
  }

  private update() {
    const { remoteFallback, renderDeferred } = this.provider
    const hasRecovered = this.wasSuspended && !remoteFallback
    this.wasSuspended = remoteFallback
    if (this.language !== this.wantedLanguage) this.begin()
    // What has come meanwhile stays in sight until all of it is there.
    else if (hasRecovered) this.isMissing = !this.lookup()
    if (this.pending && !renderDeferred) this.show(this.pending)
    if (this.isMissing && this.language !== '') void this.run()
  }

  private begin() {
    this.language = this.wantedLanguage
    this.latest.cancel()
    const known = this.lookup()
    this.isMissing = !known
    this.show(known)
  }

  private show(texts: readonly string[] | undefined) {
    this.pending = undefined
    if (texts === this.translated) return
    this.translated = texts
    this.tell()
  }

  private lookup(): readonly string[] | undefined {
    if (!this.provider.isEnabled) return undefined
    const found: string[] = []
    for (const text of this.sources) {
      const known = text.trim() === '' ? text : this.provider.lookupCached(text, this.kind)
      if (known === undefined) return undefined
      found.push(known)
    }
    return found
  }

  private async run() {
    const isCurrent = this.latest.start()
    this.isMissing = false
    this.hasFailed = false
    try {
      const texts = await Promise.all(this.sources.map((text) => this.translate(text)))
      if (!isCurrent()) return
      if (this.provider.renderDeferred) this.pending = texts
      else this.show(texts)
    } catch (error) {
      const text = this.sources[0] ?? ''
      log.debug(
        `[KV-TRANSLATION][AppTranslatableText] failed len=${text.length}`,
        `preview="${translationPreview(text)}" error=${error}`,
      )
      if (!isCurrent()) return
      this.hasFailed = true
      this.tell()
    }
  }

  private translate(text: string): string | Promise<string> {
    if (text.trim() === '') return text
    return this.kind === 'html' ? this.provider.translateHtml(text) : this.provider.translateText(text)
  }
}

function translationPreview(text: string): string {
  const line = text.replace(/\s+/g, ' ').trim()
  return line.length > 90 ? `${line.slice(0, 90)}...` : line
}
