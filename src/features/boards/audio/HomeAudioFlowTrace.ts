import { log } from '@/core/diagnostics/log'
import type { Article } from '@/features/news/model/Article'

/** Follows one tap from the card to the first sound, in the developer's log. */
export interface HomeAudioFlowTrace {
  readonly traceId: string
  /** Where the tap was. */
  readonly source: string
  readonly mode: 'home_queue' | 'single'
  readonly startedAtMs: number
  readonly articleId?: number
  readonly articleTitle: string
  readonly audioUrl: string
}

export function startHomeAudioTrace(
  { id, title }: Pick<Article, 'id' | 'title'>,
  { source, mode, audioUrl }: Pick<HomeAudioFlowTrace, 'source' | 'mode' | 'audioUrl'>,
  now = Date.now(),
): HomeAudioFlowTrace {
  const articleId = id || undefined
  const traceId = `home_audio_${articleId ?? 'na'}_${now}`
  return { traceId, source, mode, startedAtMs: now, articleId, articleTitle: title, audioUrl }
}

type Observed = Readonly<Record<string, string | number | boolean | undefined>>

export function logHomeAudioObservation(trace: HomeAudioFlowTrace, stage: string, data: Observed = {}) {
  log.debug(observationLine(trace, stage, data, Date.now()))
}

export function observationLine(trace: HomeAudioFlowTrace, stage: string, data: Observed, now: number) {
  const fields: Observed = {
    trace: trace.traceId,
    stage,
    elapsed_ms: Math.max(0, now - trace.startedAtMs),
    source: trace.source,
    mode: trace.mode,
    article_id: trace.articleId,
    title: trace.articleTitle,
    audio_url: trace.audioUrl,
    ...data,
  }
  const pairs = Object.entries(fields).map(([key, value]) => `${key}=${observedText(value)}`)
  return `[HOME_AUDIO_OBS] ${pairs.join(' ')}`
}

const longest = 160

function observedText(value: Observed[string]): string {
  if (value === undefined) return 'null'
  const text = String(value).replace(/\s+/g, ' ').trim().replaceAll('"', "'")
  if (text === '') return 'empty'
  return `"${text.length > longest ? `${text.slice(0, longest - 3)}...` : text}"`
}
