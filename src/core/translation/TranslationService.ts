/** Turns the paper's Spanish into another language. What it cannot translate it gives back as it was. */
export interface TranslationService {
  /** True while the service is out of reach: texts that are not yet translated stay in Spanish meanwhile. */
  readonly remoteFallback: boolean
  translate(source: string, target: string, text: string): Promise<string>
  translateHtml(html: string, target: string): Promise<string>
  /** What can be had without asking anybody. */
  lookupCached(source: string, target: string, text: string): string | undefined
  clearCaches(): void
  /** Tells of every change of `remoteFallback`. */
  addListener(listener: () => void): void
}

/** For builds without a translator: every text stays in Spanish. */
export const sourceTextService: TranslationService = {
  remoteFallback: false,
  translate: async (_source, _target, text) => text,
  translateHtml: async (html) => html,
  lookupCached: (_source, _target, text) => text,
  clearCaches() {},
  addListener() {},
}
