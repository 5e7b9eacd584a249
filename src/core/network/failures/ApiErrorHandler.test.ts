import { describe, expect, it, vi } from 'vitest'
import { ApiErrorHandler } from './ApiErrorHandler'
import { ApiException, requestFailure } from './ApiException'
import { messageForStatusCode } from './readerMessages'

const badInput = 'La información que intentas ingresar no cumple con el formato correcto o está incompleta.'

it.each([
  [200, 'Operación exitosa'],
  [400, badInput],
  [401, badInput],
  [403, 'Acceso denegado.'],
  [404, 'Recurso no encontrado.'],
  [405, 'Error desconocido. Código: 405'],
  [406, badInput],
  [408, 'Lo sentimos, algo salió mal. Inténtalo de nuevo.'],
  [409, 'El número de documento que intentas ingresar corresponde a un usuario que ya está registrado.'],
  [431, 'La información que intentas ingresar tiene más campos de los requeridos'],
  [500, 'Lo sentimos, algo salió mal. Inténtalo de nuevo.'],
  [503, 'Lo sentimos, algo salió mal. Inténtalo de nuevo.'],
])('status %i reads "%s"', (status, message) => {
  expect(messageForStatusCode(status)).toBe(message)
})

function handler() {
  const banners = { showOffline: vi.fn(), showError: vi.fn(), hideError: vi.fn() }
  const reporter = { recordError: vi.fn(async () => {}), logEventWithFields: vi.fn() }
  return { banners, reporter, errors: new ApiErrorHandler(banners, reporter) }
}

describe('handleError', () => {
  const offline = 'No hay conexión a internet. Por favor, verifica tu conexión.'
  it.each([
    { error: 'Ya estás registrado', message: 'Ya estás registrado', banner: 'showError', reported: true },
    {
      error: new TypeError('Network request failed'),
      message: offline,
      banner: 'showOffline',
      reported: false,
    },
    {
      error: requestFailure(new TypeError('fetch failed'), true),
      message: offline,
      banner: 'showOffline',
      reported: false,
    },
    {
      error: new ApiException('La solicitud tardó demasiado.', { kind: 'timeout' }),
      message: 'La solicitud tardó demasiado.',
      banner: 'showOffline',
      reported: false,
    },
    {
      error: new SyntaxError('Unexpected token <'),
      message:
        'Formato de respuesta inválido. Por favor, intenta más tarde. El servidor retornó una respuesta que no pudo ser procesada.',
      banner: 'showError',
      reported: false,
    },
    {
      error: ApiException.forStatus(404),
      message: 'Recurso no encontrado.',
      banner: 'showError',
      reported: true,
    },
  ])('$error tells the reader "$message"', ({ error, message, banner, reported }) => {
    const { banners, reporter, errors } = handler()
    expect(errors.handleError(error)).toBe(message)
    expect(banners.showOffline).toHaveBeenCalledTimes(banner === 'showOffline' ? 1 : 0)
    expect(banners.showError).toHaveBeenCalledTimes(banner === 'showError' ? 1 : 0)
    expect(reporter.recordError).toHaveBeenCalledTimes(reported ? 1 : 0)
  })

  it('says nothing about a request that its caller gave up', () => {
    const { banners, errors } = handler()
    errors.handleError(new ApiException('…', { kind: 'cancelled' }))
    expect(banners.showError).not.toHaveBeenCalled()
  })
})
