import { log } from '@/core/diagnostics/log'
import { redactBody } from '@/core/diagnostics/secrets/redact'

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
  const lines = [`│ URL: ${method} ${url}`]
  if (shown.length > 0)
    lines.push(`│ Headers: ${shown.map(([name, value]) => `${name}: ${value}`).join(', ')}`)
  if (body !== undefined && body !== null) lines.push(`│ Body: ${redactBody(body)}`)
  const mark = isDuplicate ? ' 🚨 DUPLICATE' : ''
  writeBlock(`┌───────────────────────── API REQUEST${mark} ─────────────────────────`, lines)
}

export function logResponse(url: string, status: number, body = '') {
  if (!log.isEnabled) return
  const lines = [`│ URL: ${url}`, `│ Status: ${status}`]
  if (status >= 400) {
    lines.push(
      '│ Body:',
      ...redactBody(body)
        .split('\n')
        .map((line) => `│   ${line}`),
    )
  }
  writeBlock('┌───────────────────────── API RESPONSE ────────────────────────', lines)
}

export function logFailure(url: string, error: string, responseBody?: string) {
  if (!log.isEnabled) return
  const lines = [`│ URL: ${url}`, `│ Error: ${error}`]
  if (responseBody !== undefined) lines.push(`│ Response body: ${redactBody(responseBody)}`)
  writeBlock('┌───────────────────────── API ERROR ──────────────────────────', lines)
}

function writeBlock(title: string, lines: string[]) {
  for (const line of [title, ...lines, end]) log.debug(line)
}
