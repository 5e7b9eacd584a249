import { redactForReport } from '../secrets/redact'

export function normaliseRequestId(requestId: string | undefined): string | undefined {
  return requestId && (redactForReport(requestId).trim().slice(0, 128) || undefined)
}
