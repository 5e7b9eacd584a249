import { describe, expect, it } from 'vitest'
import { ApiException, requestFailure } from './ApiException'
import { classifyApiFailure, isActionableApiFailure } from './apiFailureClassification'

const offline = requestFailure(new TypeError('Failed to fetch'))
const timeout = new ApiException('…', { kind: 'timeout', cause: 'no answer in 15000 ms' })
const article = 'https://api.example/servicios/feeds/articulo/1'
const profile = 'https://api.example/V2/Me'

describe('classifyApiFailure', () => {
  it.each([
    { status: 500, policy: 'reportToCrashlytics', reason: 'server_error' },
    { status: 404, recovered: true, policy: 'breadcrumbOnly', reason: 'recoverable_auth_or_not_found' },
    { status: 409, recovered: true, policy: 'logOnly', reason: 'recoverable_http_status' },
    { status: 409, policy: 'reportToCrashlytics', reason: 'unexpected_api_failure' },
    { status: 0, error: offline, policy: 'breadcrumbOnly', reason: 'recoverable_network_or_timeout' },
    { status: 0, error: timeout, policy: 'breadcrumbOnly', reason: 'recoverable_network_or_timeout' },
    {
      status: 200,
      responseBody: 'Formato de Respuesta Inválido',
      policy: 'breadcrumbOnly',
      reason: 'recoverable_payload_validation',
    },
    { status: 200, url: profile, policy: 'breadcrumbOnly', reason: 'recoverable_user_profile_sync' },
    { status: 200, policy: 'reportToCrashlytics', reason: 'unexpected_api_failure' },
  ])(
    'status $status at $url gives $reason',
    ({
      status,
      recovered = false,
      error = new Error('odd'),
      url = article,
      responseBody,
      policy,
      reason,
    }) => {
      const outcome = classifyApiFailure({ error, recovered, responseBody, status, url })
      expect(outcome).toEqual({
        policy,
        failureReason: reason,
        recoverable: policy !== 'reportToCrashlytics',
      })
    },
  )
})

describe('isActionableApiFailure', () => {
  it.each([
    { status: 422, actionable: false },
    { status: 503, actionable: true },
    { status: 503, responseBody: 'System.Net.Sockets.SocketException (111)', actionable: false },
    { status: 503, url: 'https://x/api/Beneficiario/InvitacionBeneficiario', actionable: false },
    { status: 200, error: new SyntaxError('Unexpected token'), actionable: false },
    { status: 200, responseBody: '<!DOCTYPE html><p>', actionable: false },
    { status: 0, error: offline, actionable: false },
    { status: 200, error: new TypeError('x is undefined'), actionable: true },
  ])(
    '$status $error $responseBody $url: $actionable',
    ({ status, error, url = article, responseBody, actionable }) => {
      expect(isActionableApiFailure({ status, error: error ?? new Error('odd'), url, responseBody })).toBe(
        actionable,
      )
    },
  )
})
