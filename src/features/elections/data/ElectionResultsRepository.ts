import type { Environment } from '@/core/config/environment'
import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import { log } from '@/core/diagnostics/log'
import type { ApiClient } from '@/core/network/client/ApiClient'
import { timeLimitSignal } from '@/core/network/client/timeLimitSignal'
import { ApiException } from '@/core/network/failures/ApiException'
import { failureMessages } from '@/core/network/failures/readerMessages'
import { parseJsonLeniently } from '@/core/text/json'
import { seconds } from '@/core/time/durations'
import { keepsAnswers } from '@/platform/freshRequest/freshRequest'
import type { ElectionResults, ElectionResultsSource } from '../model/ElectionResults'
import { builtInRoster } from './builtInRoster'
import { parseLivePayload } from './parseLivePayload'
import { parsePlanBPayload } from './parsePlanBPayload'
import { parseResultsJson } from './parseResultsJson'
import { toFields } from './readers'

interface RepositoryNeeds {
  api: Pick<ApiClient, 'get'>
  environment: Pick<Environment, 'get'>
  config: Pick<RemoteConfigService, 'getFlag' | 'getString'>
}

/** The next look is 45 seconds away: a server that keeps one waiting must not hold it up. */
const timeLimit = 20 * seconds

const liveFiles = ['colombiaglobal.json', 'departamentos.json', 'departamentosglobal.json', 'boletin.json']

/** A plain request, which browsers may send to another host without asking it first. */
const headers = { Accept: 'application/json' }

const note = (line: string) => log.debug(`[ElectionResultsRepository] ${line}`)

/** The newest bulletin, from whichever source the newsroom has chosen. */
export class ElectionResultsRepository {
  /** What the newsroom sent last, by address. Most looks find nothing newer: then it needn't send that again. */
  private readonly answers = new Map<string, { tag: string; text: string }>()

  constructor(private readonly needs: RepositoryNeeds) {}

  /** Fails when no source has results: nothing stands in for them. */
  fetchResults(source: ElectionResultsSource): Promise<ElectionResults> {
    return source === 'live' ? this.fetchLive() : this.fetchPlanB()
  }

  private async fetchLive(): Promise<ElectionResults> {
    const { config, environment } = this.needs
    const isElsewhere = config.getFlag('elecciones_2026_fallback_enabled')
    const base = isElsewhere
      ? config.getString('elecciones_2026_fallback_url')
      : environment.get('ELECTION_RESULTS_LIVE_JSON_BASE_URL')
    let failure: unknown
    try {
      return await this.fetchFiles(normalizeBaseUrl(base))
    } catch (error) {
      note(`error consumiendo ${isElsewhere ? 'elecciones_2026_fallback_url' : 'endpoints'}: ${error}`)
      failure = error
    }
    const written = config.getString('elecciones_2026_json').trim()
    if (written !== '') {
      try {
        const results = parseResultsJson(toFields(parseJsonLeniently(written)), builtInRoster())
        if (results.candidates.length === 0) throw new TypeError('No candidates')
        note('usando Remote Config elecciones_2026_json')
        return results
      } catch {
        note('Remote Config invalido, sin fallback local para resultados live')
      }
    }
    throw failure
  }

  private async fetchFiles(base: string): Promise<ElectionResults> {
    if (base === '') throw new Error('No hay resultados live disponibles desde endpoints ni Remote Config.')
    const texts = await this.ask(liveFiles.map((file) => `${base}/${file}`))
    const [country, departmentNames, departments] = texts.slice(0, 3).map((text) => JSON.parse(text))
    const bulletin = parseJsonLeniently(texts[3]!)
    return parseLivePayload({ country, departmentNames, departments, bulletin }, builtInRoster())
  }

  private async fetchPlanB(): Promise<ElectionResults> {
    const address = this.needs.environment.get('ELECTION_RESULTS_PLAN_B_PRESIDENCIA_URL') ?? ''
    if (address === '') throw new Error('Plan B sin dirección')
    const [text] = await this.ask([address])
    return parsePlanBPayload(JSON.parse(text!), builtInRoster())
  }

  /** All at once, and all of them or none. */
  private async ask(addresses: readonly string[]): Promise<string[]> {
    const limit = timeLimitSignal(timeLimit)
    try {
      return await Promise.all(
        addresses.map(async (address) => {
          const known = this.answers.get(address)
          const options = { headers, forceRefresh: true, timeout: timeLimit, signal: limit.signal }
          const answer = await this.needs.api.get(address, { ...options, tag: known?.tag })
          if (known && answer.status === 304) return known.text
          if (!answer.ok) throw ApiException.forStatus(answer.status)
          const tag = keepsAnswers ? null : answer.headers.get('ETag')
          if (tag) this.answers.set(address, { tag, text: answer.text })
          else this.answers.delete(address)
          return answer.text
        }),
      )
    } catch (error) {
      if (!limit.signal.aborted) throw error
      throw new ApiException(failureMessages.timeout, { kind: 'timeout', cause: error })
    } finally {
      limit.end()
    }
  }
}

function normalizeBaseUrl(address = ''): string {
  const text = address.trim().replace(/\/+$/, '')
  if (text === '' || text.includes('://')) return text
  return text.startsWith('//') ? `https:${text}` : `https://${text}`
}
