import { makeAutoObservable, runInAction } from 'mobx'
import { log } from '@/core/diagnostics/log'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import { isSupportedLanguage } from './supportedLanguages'
import { type TextKind, TranslatedTexts } from './TranslatedTexts'
import type { TranslationService } from './TranslationService'

type Preferences = Pick<
  SharedPreferencesService,
  'ensureInitialized' | 'getBool' | 'getText' | 'setBool' | 'setText'
>

const original = 'es'
const keys = { enabled: 'translation_enabled', target: 'translation_target_language' }

/** Whether the reader sees the paper in another language, and in which. */
export class TranslationProvider {
  target = 'en'
  /** Finished translations wait while an article is being scrolled: nothing may move under the finger. */
  renderDeferred = false
  private enabled = false
  private wasChosen = false

  constructor(
    private readonly service: TranslationService,
    private readonly isAvailable: () => boolean,
    private readonly preferences: Preferences,
  ) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
    void this.loadPreferences()
  }

  get isEnabled(): boolean {
    return this.enabled && this.isAvailable()
  }

  /** The translator is out of reach: what isn't translated yet stays in Spanish meanwhile. */
  get remoteFallback(): boolean {
    return this.service.remoteFallback
  }

  /** Done when all texts on the screen are in the reader's language, as far as they can be had. */
  async settled(): Promise<void> {
    if (this.isEnabled) await this.service.settled()
  }

  /** Somebody else reads, or nobody: the device knows in which language by now. */
  recallReader(): Promise<void> {
    this.service.forgetFirst()
    this.wasChosen = false
    return this.loadPreferences()
  }

  async translateText(text: string): Promise<string> {
    return this.isEnabled ? this.service.translate(this.target, text) : text
  }

  async translateHtml(html: string): Promise<string> {
    return this.isEnabled ? this.service.translateHtml(this.target, html) : html
  }

  /** The translation, if it is known without asking. */
  lookupCached(text: string, kind: TextKind = 'text'): string | undefined {
    if (!this.isEnabled || text.trim() === '') return undefined
    if (kind === 'html') return this.service.lookupCachedHtml(this.target, text)
    return this.service.lookupCached(this.target, text)
  }

  /** What one place on the screen shows, in the reader's language. */
  textsOf(sources: readonly string[], kind: TextKind): TranslatedTexts {
    return new TranslatedTexts(this, sources, kind)
  }

  /** Spanish is the paper's own language: to choose it switches translation off. */
  async setLanguage(enable: boolean, code: string): Promise<void> {
    const wanted = code.toLowerCase()
    const target = isSupportedLanguage(wanted) ? wanted : this.target
    this.wasChosen = true
    this.apply(enable, target)
    try {
      await this.preferences.ensureInitialized()
      await this.preferences.setBool(keys.enabled, this.enabled)
      await this.preferences.setText(keys.target, this.target)
    } catch (error) {
      log.debug(`TranslationProvider: error guardando preferencias de traducción: ${error}`)
    }
  }

  setRenderUpdatesDeferred(deferred: boolean, reason: string) {
    if (deferred === this.renderDeferred) return
    this.renderDeferred = deferred
    log.debug(
      `[KV-TRANSLATION][Provider] render_updates_deferred=${deferred} reason=${reason}`,
      `enabled=${this.isEnabled} target=${this.target}`,
    )
  }

  /** A reader who was quicker than the store keeps the newer choice. */
  private async loadPreferences() {
    try {
      await this.preferences.ensureInitialized()
      if (this.wasChosen) return
      const stored = this.preferences.getText(keys.target)?.toLowerCase() ?? ''
      const target = isSupportedLanguage(stored) ? stored : this.target
      const enabled = this.preferences.getBool(keys.enabled) ?? false
      runInAction(() => this.apply(enabled, target))
    } catch (error) {
      log.debug(`TranslationProvider: error cargando preferencias de traducción: ${error}`)
    }
  }

  private apply(enable: boolean, target: string) {
    const enabled = enable && target !== original
    if (enabled === this.enabled && target === this.target) return
    this.service.clearCaches()
    if (!enabled) this.service.forgetFirst()
    this.enabled = enabled
    this.target = target
  }
}
