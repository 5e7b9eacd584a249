import { useMemo, useSyncExternalStore } from 'react'
import { useTranslation } from './TranslationScope'

const neverChanges = () => () => {}
const nothing = () => undefined

/**
 * Texts in the reader's language, all of them or none: nothing while the Spanish ones are what there is to show.
 * Other texts start anew, so that a late answer never stands in a wrong place.
 */
export function useTranslations(
  sources: readonly string[],
  kind: 'text' | 'html' = 'text',
): readonly string[] | undefined {
  const provider = useTranslation()
  const wanted = sources.join('\0')
  const texts = useMemo(() => provider?.textsOf(wanted.split('\0'), kind), [provider, wanted, kind])
  const shown = texts?.shown ?? nothing
  return useSyncExternalStore(texts?.follow ?? neverChanges, shown, shown)
}

/** A text of several lines in the reader's language, and whether the Spanish one only stands there until then. */
export function useComingTranslation(
  html: string | undefined,
): [text: string | undefined, isComing: boolean] {
  const provider = useTranslation()
  const texts = useMemo(() => provider?.textsOf([html ?? ''], 'html'), [provider, html])
  const find = () => texts?.shown()?.[0] ?? texts?.isComing() ?? false
  const found = useSyncExternalStore(texts?.follow ?? neverChanges, find, find)
  return typeof found === 'string' ? [found, false] : [html, found]
}

/** What is said of a control, such as "Guardar: Baja el dólar": the text that it concerns stands beside it and is known. */
export function useTranslatedLabel(label: string): string {
  const [, action = label, subject] = /^([^:]*): (.*)$/s.exec(label) ?? []
  const parts = subject === undefined ? [label] : [action, subject]
  return useTranslations(parts)?.join(': ') ?? label
}

/** What is said in several parts, of which each may be known already. */
export function useTranslatedParts(parts: readonly string[], between: string): string {
  const said = parts.filter((part) => part !== '')
  return (useTranslations(said) ?? said).join(between)
}

/** One text in the reader's language; the text itself until there is a translation. */
export function useTranslated(source: string, kind?: 'text' | 'html'): string
export function useTranslated(source: string | undefined, kind?: 'text' | 'html'): string | undefined
export function useTranslated(source: string | undefined, kind: 'text' | 'html' = 'text') {
  const translated = useTranslations([source ?? ''], kind)?.[0]
  return source && (translated ?? source)
}
