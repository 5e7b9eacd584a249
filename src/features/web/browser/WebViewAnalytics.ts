import type { AnalyticsService, EventParameters } from '@/core/analytics/AnalyticsService'
import { log } from '@/core/diagnostics/log'
import { isJsonObject } from '@/core/text/json'

type Answer = { status: 'success' } | { status: 'error'; message: string }
type Value = string | number | boolean
type Json = Record<string, unknown>

interface WebEvent {
  name: string
  parameters: Record<string, Value>
}

const nameKeys = ['event_name', 'eventName', 'name', 'event', 'firebase_event']
const parameterKeys = ['parameters', 'params', 'event_params', 'eventParameters']
const wrapperKeys = ['payload', 'analytics', 'ga4', 'firebase', 'firebaseAnalytics', 'message', 'data']
const reservedKeys = new Set([...nameKeys, ...parameterKeys, ...wrapperKeys, 'type'])

/** Browsers name a screen so. Phones drop whatever begins with "firebase_". */
const phoneNames: Readonly<Record<string, string>> = {
  firebase_screen: 'screen_name',
  firebase_screen_class: 'screen_class',
}

/** What pages inside the app report is counted beside what the app reports. */
export class WebViewAnalytics {
  constructor(private readonly analytics: Pick<AnalyticsService, 'logSiteEvent' | 'setUserProperty'>) {}

  /** Handler "AnalyticsWebInterface": `logEvent`, `setUserProperty` or `postMessage` with what belongs to them. */
  readonly handleAnalyticsCall = (...args: unknown[]): Answer => {
    const [method, name, value] = args
    if (args.length === 0) return refuse('Empty arguments')
    if (typeof method !== 'string') return refuse('Invalid method type')
    if (method === 'postMessage') {
      if (args.length < 2) return refuse('Insufficient arguments')
      const event = parseWebEvent(name)
      if (event) this.analytics.logSiteEvent(event.name, asParameters(event.parameters))
      return { status: 'success' }
    }
    if (method !== 'logEvent' && method !== 'setUserProperty') return refuse('Unknown method')
    if (args.length < 3) return refuse('Insufficient arguments')
    if (typeof name !== 'string' || typeof value !== 'string') return refuse('Invalid argument types')
    if (method === 'logEvent') this.analytics.logSiteEvent(name, asParameters(parametersFrom(value)))
    else this.analytics.setUserProperty(name, value)
    return { status: 'success' }
  }
}

function refuse(message: string): Answer {
  log.debug(`WebView Analytics: ${message}`)
  return { status: 'error', message }
}

function parametersFrom(text: string): Record<string, Value> {
  if (text === '' || text === 'null') return {}
  const parameters = decoded(text)
  if (isJsonObject(parameters) && Object.values(parameters).every((value) => value !== null))
    return copied(parameters)
  log.debug('WebView Analytics: Error parsing JSON parameters')
  return {}
}

const asParameters = (parameters: Record<string, Value>): EventParameters =>
  Object.fromEntries(
    Object.entries(parameters).map(([key, value]) => [
      phoneNames[key] ?? key,
      typeof value === 'boolean' ? String(value) : value,
    ]),
  )

/** A text may be JSON, or just a text. */
function decoded(value: unknown): unknown {
  if (typeof value !== 'string') return value
  try {
    return JSON.parse(value)
  } catch {
    return value.trim()
  }
}

/** The event in whatever a page of the election results posts; nothing for all that the app doesn't pass on. */
export function parseWebEvent(payload: unknown): WebEvent | undefined {
  const value = decoded(payload)
  if (typeof value === 'string') return forwarded(value.trim(), {})
  if (Array.isArray(value)) {
    for (const each of value) {
      const event = parseWebEvent(each)
      if (event) return event
    }
    return undefined
  }
  return isJsonObject(value) ? eventOf(value) : undefined
}

function eventOf(json: Json): WebEvent | undefined {
  const name = nameIn(json)
  const event = name && forwarded(name, parametersOf(json))
  if (event) return event
  for (const key of wrapperKeys) {
    const inner = json[key] === undefined ? undefined : parseWebEvent(json[key])
    if (inner) return inner
  }
  return undefined
}

const nameIn = (json: Json) =>
  nameKeys
    .map((key) => json[key])
    .find((name): name is string => typeof name === 'string' && name.trim() !== '')
    ?.trim()

function parametersOf(json: Json): Record<string, Value> {
  const named = parameterKeys.map((key) => json[key]).find(isJsonObject)
  if (named) return copied(named)
  if (isJsonObject(json.data) && !nameIn(json.data)) return copied(json.data)
  return copied(Object.fromEntries(Object.entries(json).filter(([key]) => !reservedKeys.has(key))))
}

function copied(json: Json): Record<string, Value> {
  const isPlain = (value: unknown): value is Value => ['string', 'number', 'boolean'].includes(typeof value)
  return Object.fromEntries(
    Object.entries(json)
      .filter(([key, value]) => key.trim() !== '' && value !== null && value !== undefined)
      .map(([key, value]) => [key.trim(), isPlain(value) ? value : JSON.stringify(value)]),
  )
}

/** Only what tells about the elections. */
function forwarded(name: string, parameters: Record<string, Value>): WebEvent | undefined {
  const isElections =
    name.startsWith('elections_') ||
    (name === 'menu' && String(parameters.select_menu).trim().toLowerCase() === 'mapa interactivo') ||
    (name === 'screen_view' && parameters.firebase_screen === 'Elections_Interactive_Map')
  return isElections ? { name, parameters: { ...parameters, event_origin: 'app' } } : undefined
}
