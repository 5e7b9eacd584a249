import { firstComers } from '@/core/async/firstComers'
import type { Environment } from '@/core/config/environment'
import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import { log } from '@/core/diagnostics/log'
import type { ApiClient } from '@/core/network/client/ApiClient'
import { withTimeLimit } from '@/core/network/client/withTimeLimit'
import { ApiException } from '@/core/network/failures/ApiException'
import { failureMessages } from '@/core/network/failures/readerMessages'
import { parseJsonLeniently } from '@/core/text/json'
import { minutes, seconds } from '@/core/time/durations'
import { keepsAnswers } from '@/platform/freshRequest/freshRequest'
import type { ElectionResults, ToldResults } from '../model/ElectionResults'
import { builtInRoster } from './builtInRoster'
import { parseLivePayload } from './parseLivePayload'
import { parsePlanBPayload } from './parsePlanBPayload'
import { parseResultsJson } from './parseResultsJson'
import { toFields } from './readers'

interface RepositoryNeeds {
  api: Pick<ApiClient, 'get'>
  environment: Pick<Environment, 'get'>
  config: Pick<RemoteConfigService, 'getFlag' | 'getString' | 'forceRefresh'>
}

/** The next look is 45 seconds away: a server that keeps one waiting must not hold it up. */
const timeLimit = 20 * seconds
/** Where one has told results, readers don't wait for the other much longer. */
const patience = 5 * seconds

const liveFiles = ['colombiaglobal.json', 'departamentos.json', 'departamentosglobal.json', 'boletin.json']

/** A plain request, which browsers may send to another host without asking it first. */
const headers = { Accept: 'application/json' }

const note = (line: string) => log.debug(`[ElectionResultsRepository] ${line}`)

/** When the files of the night fail, the newsroom may just have decided what stands in for them. */
const decisionAge = 5 * minutes

/** The newest bulletin of each place that may tell the results. */
export class ElectionResultsRepository {
  /** What the newsroom sent last, by address. Most looks find nothing newer: then it needn't send that again. */
  private readonly answers = new Map<string, { tag: string; text: string }>()

  constructor(private readonly needs: RepositoryNeeds) {}

  /** Fails when nobody has results: nothing stands in for them. */
  async fetchResults(): Promise<ToldResults> {
    const { config, environment } = this.needs
    const isElsewhere = config.getFlag('elecciones_2026_fallback_enabled')
    const night = normalizeBaseUrl(
      isElsewhere
        ? config.getString('elecciones_2026_fallback_url')
        : environment.get('ELECTION_RESULTS_LIVE_JSON_BASE_URL'),
    )
    const planB = environment.get('ELECTION_RESULTS_PLAN_B_PRESIDENCIA_URL') ?? ''
    const written = config.getString('elecciones_2026_json').trim()
    const hasPlanB = config.getFlag('elecciones_2026_plan_b_section_enabled')

    let failure: unknown = new ApiException(failureMessages.timeout, { kind: 'timeout' })
    const ofNight = async () => {
      try {
        return await this.fetchFiles(night)
      } catch (error) {
        note(`error consumiendo ${isElsewhere ? 'elecciones_2026_fallback_url' : 'endpoints'}: ${error}`)
        failure = error
      }
    }
    const ofPlanB = async () => {
      try {
        return await this.fetchPlanB(planB)
      } catch (error) {
        note(`error consumiendo Plan B: ${error}`)
      }
    }
    const found = await firstComers(hasPlanB ? [ofNight(), ofPlanB()] : [ofNight()], patience)
    if (!found[0]) {
      void config.forceRefresh(decisionAge)
      found.push(readWritten(written))
    }
    const told = found.filter((each) => each !== undefined)
    if (told.length === 0) throw failure
    const places = [night, ...(hasPlanB ? [planB] : []), written]
    return { told, places, failure: found[0] ? undefined : failure }
  }

  private async fetchFiles(base: string): Promise<ElectionResults> {
    if (base === '') throw new Error('No hay resultados live disponibles desde endpoints ni Remote Config.')
    const texts = await this.ask(liveFiles.map((file) => `${base}/${file}`))
    const [country, departmentNames, departments] = texts.slice(0, 3).map((text) => JSON.parse(text))
    const bulletin = parseJsonLeniently(texts[3]!)
    const files = { country, departmentNames, departments, bulletin }
    return { ...parseLivePayload(files, builtInRoster()), place: base }
  }

  private async fetchPlanB(address: string): Promise<ElectionResults> {
    if (address === '') throw new Error('Plan B sin dirección')
    const [text] = await this.ask([address])
    return { ...parsePlanBPayload(JSON.parse(text!), builtInRoster()), place: address }
  }

  /** All at once, and all of them or none. */
  private ask(addresses: readonly string[]): Promise<string[]> {
    return withTimeLimit(timeLimit, async (signal) => {
      try {
        return await Promise.all(addresses.map((address) => this.textAt(address, signal)))
      } catch (error) {
        if (!signal.aborted) throw error
        throw new ApiException(failureMessages.timeout, { kind: 'timeout', cause: error })
      }
    })
  }

  private async textAt(address: string, signal: AbortSignal): Promise<string> {
    const known = this.answers.get(address)
    const options = { headers, forceRefresh: true, timeout: timeLimit, signal }
    const answer = await this.needs.api.get(address, { ...options, tag: known?.tag })
    if (known && answer.status === 304) return known.text
    if (!answer.ok) throw ApiException.forStatus(answer.status)
    const tag = keepsAnswers ? null : answer.headers.get('ETag')
    if (tag) this.answers.set(address, { tag, text: answer.text })
    else this.answers.delete(address)
    return answer.text
  }
}

/** What the newsroom has written by hand. Once it writes something else, that counts. */
function readWritten(document: string): ElectionResults | undefined {
  if (document === '') return undefined
  try {
    const results = parseResultsJson(toFields(parseJsonLeniently(document)), builtInRoster())
    if (results.candidates.length === 0) throw new TypeError('No candidates')
    note('usando Remote Config elecciones_2026_json')
    return { ...results, place: document, isWritten: true }
  } catch {
    note('Remote Config invalido, sin fallback local para resultados live')
  }
}

function normalizeBaseUrl(address = ''): string {
  const text = address.trim().replace(/\/+$/, '')
  if (text === '' || text.includes('://')) return text
  return text.startsWith('//') ? `https:${text}` : `https://${text}`
}
