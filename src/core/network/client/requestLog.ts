import { log } from '@/core/diagnostics/log'
import { redactSecrets } from '@/core/diagnostics/reports/secretsInText'
import { redactBodyForLog, redactUrl } from './redaction'

/** The framed blocks that a developer reads in the console. Nothing is built while nobody reads. */

const loggableHeaders = ['accept', 'content-type']
const end = '└─────────────────────────────────────────────────────────────'

interface LoggedRequest {
  method: string
  url: string
  headers?: Record<string, string>
  body?: unknown
  isDuplicate: boolean
}

export function logRequest({ method, url, headers = {}, body, isDuplicate }: LoggedRequest) {
  if (!log.isEnabled) return
  const shown = Object.entries(headers).filter(([name]) => loggableHeaders.includes(name.toLowerCase()))
  const lines = [`│ URL: ${method} ${redactUrl(url)}`]
  if (shown.length > 0)
    lines.push(`│ Headers: ${shown.map(([name, value]) => `${name}: ${value}`).join(', ')}`)
  if (body !== undefined && body !== null) lines.push(`│ Body: ${redactBodyForLog(body)}`)
  const mark = isDuplicate ? ' 🚨 DUPLICATE' : ''
  writeBlock(`┌───────────────────────── API REQUEST${mark} ─────────────────────────`, lines)
}

export function logResponse(url: string, status: number, body = '') {
  if (!log.isEnabled) return
  const lines = [`│ URL: ${redactUrl(url)}`, `│ Status: ${status}`]
  if (status >= 400) {
    lines.push(
      '│ Body:',
      ...redactBodyForLog(body)
        .split('\n')
        .map((line) => `│   ${line}`),
    )
  }
  writeBlock('┌───────────────────────── API RESPONSE ────────────────────────', lines)
}

export function logFailure(url: string, error: string, responseBody?: string) {
  if (!log.isEnabled) return
  const lines = [`│ URL: ${redactUrl(url)}`, `│ Error: ${redactSecrets(error)}`]
  if (responseBody !== undefined) lines.push(`│ Response body: ${redactBodyForLog(responseBody)}`)
  writeBlock('┌───────────────────────── API ERROR ──────────────────────────', lines)
}

function writeBlock(title: string, lines: string[]) {
  for (const line of [title, ...lines, end]) log.debug(line)
}
