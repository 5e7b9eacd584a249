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

/**
 * The texts that one place on the screen shows: the Spanish ones at once, their translations when they are
 * there. Made anew for other texts, so a late answer can never stand under a new headline.
 */
export class TranslatedTexts {
  private translated: readonly string[] | undefined
  /** Finished, but held back while the reader scrolls. */
  private pending: readonly string[] | undefined
  private language = ''
  private wasSuspended = false
  private isRunning = false
  /** A failed run, or one that a suspended service gave back in Spanish, waits for a change before the next. */
  private mustWait = false
  private readonly latest = new Latest()
  private tell: () => void = () => {}

  constructor(
    private readonly provider: Translator,
    private readonly sources: readonly string[],
    private readonly kind: 'text' | 'html' = 'text',
  ) {
    this.translated = this.lookup()
  }

  /** The translations, or nothing while the sources are what there is to show. */
  readonly shown = (): readonly string[] | undefined => this.translated

  /** Follows the reader's language until the returned function is called. */
  readonly follow = (tell: () => void): (() => void) => {
    this.tell = tell
    const { provider } = this
    const stop = reaction(
      () => [provider.isEnabled && provider.target, provider.remoteFallback, provider.renderDeferred],
      () => this.update(),
      { fireImmediately: true },
    )
    return () => {
      stop()
      this.latest.cancel()
      this.isRunning = false
    }
  }

  private update() {
    const { isEnabled, target, remoteFallback, renderDeferred } = this.provider
    const language = isEnabled ? target : ''
    const hasRecovered = this.wasSuspended && !remoteFallback
    this.wasSuspended = remoteFallback
    if (language !== this.language || hasRecovered) this.reset(language)
    if (!isEnabled) return
    if (this.pending && !renderDeferred) this.show(this.pending)
    if (!this.translated && !this.pending && !this.isRunning && !this.mustWait) void this.run()
  }

  private reset(language: string) {
    this.language = language
    this.latest.cancel()
    this.isRunning = false
    this.mustWait = false
    this.show(this.lookup())
  }

  private show(texts: readonly string[] | undefined) {
    this.pending = undefined
    if (texts === this.translated) return
    this.translated = texts
    this.tell()
  }

  private lookup(): readonly string[] | undefined {
    if (!this.provider.isEnabled) return undefined
    const found = this.sources.map((text) => (text.trim() === '' ? text : this.provider.lookupCached(text)))
    return found.every((text) => text !== undefined) ? found : undefined
  }

  private async run() {
    const isCurrent = this.latest.start()
    this.isRunning = true
    try {
      const texts: string[] = []
      for (const text of this.sources) texts.push(text.trim() === '' ? text : await this.translate(text))
      if (!isCurrent()) return
      this.isRunning = false
      this.mustWait =
        this.provider.remoteFallback && texts.every((text, index) => text === this.sources[index])
      if (this.provider.renderDeferred) this.pending = texts
      else this.show(texts)
    } catch (error) {
      if (!isCurrent()) return
      this.isRunning = false
      this.mustWait = true
      const text = this.sources[0] ?? ''
      log.debug(
        `[KV-TRANSLATION][AppTranslatableText] failed len=${text.length}`,
        `preview="${translationPreview(text)}" error=${error}`,
      )
    }
  }

  private translate(text: string): Promise<string> {
    return this.kind === 'html' ? this.provider.translateHtml(text) : this.provider.translateText(text)
  }
}

function translationPreview(text: string): string {
  const line = text.replace(/\s+/g, ' ').trim()
  return line.length > 90 ? `${line.slice(0, 90)}...` : line
}
