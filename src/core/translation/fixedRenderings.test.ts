import { expect, it, vi } from 'vitest'
import { applyFixedRendering, applyProperNameGlossary } from './fixedRenderings'
import { isSupportedLanguage, supportedLanguages } from './supportedLanguages'

it.each([
  ['en', 'Idioma', 'Language'],
  ['de', 'IDIOMA  ', 'SPRACHE  '],
  ['pt', 'Versión:', 'Versão:'],
  ['fr', 'En\n3 minutos', 'En 3 minutes'],
  ['en', ' *Ahora ', ' *Now '],
  ['en', 'Hace 5 min', '5 min ago'],
  ['de', 'hace 5 min', 'Vor 5 Min.'],
  ['zh-cn', 'Hace 5 min', '5分钟前'],
  ['en', 'Hace 5min', '5 min ago'],
  ['ja', 'Hace 5 min', undefined],
  ['en', 'Lunes, 9 de marzo de 2026', 'Monday, March 9, 2026'],
  ['ja', '05 de marzo de 2026 10:35 p.\u00a0m.', '2026年3月5日 22:35'],
  ['fa', 'Marzo de\u00a02026', 'مارس 2026'],
  ['pt', '10:40 a. m.', '10:40'],
  ['ay', '5 de marzo', undefined],
  ['en', 'Domingo, 31 de mayo', undefined],
  ['en', 'Bogotá, 5 de marzo', undefined],
  ['en', 'Mayo 68', undefined],
  ['de', '3 de 12', '3 von 12'],
  ['ja', '3 de 12', '3 / 12'],
  ['ja', 'Noticia 3 de 12', '3 / 12'],
  ['en', 'Notificaciones, 12 notificaciones pendientes', 'Notifications, 12 unread'],
  ['de', 'lugar 3 de 12', 'Platz 3 von 12'],
  ['en', 'En 5 minutos', undefined],
  ['fr', 'Foto: Ana Rojas', 'Photo : Ana Rojas'],
  ['it', 'ERES Preferente', 'SEI Preferente'],
  [
    'en',
    'Error en autenticación: No hay conexión a internet. Por favor, verifica tu conexión.',
    'The sign-in failed: No internet connection. Please check your connection.',
  ],
  ['en', 'Error en autenticación: algo que nadie ha dicho', undefined],
  ['zh-tw', 'Idioma', undefined],
  ['en', 'Algo que nadie ha dicho', undefined],
])('in %s, %j is %j without asking anybody', (target, text, expected) => {
  expect(applyFixedRendering(target, text)).toBe(expected)
})

it('a day that the phone would tell by another calendar is left to the translator', () => {
  class OnIphones extends Intl.DateTimeFormat {
    constructor(locale: string, options: Intl.DateTimeFormatOptions) {
      super(locale.replace(/-u-.*/, ''), options)
    }
  }
  vi.stubGlobal('Intl', { DateTimeFormat: OnIphones })
  expect(applyFixedRendering('fa', 'Marzo de 2026')).toBeUndefined()
  expect(applyFixedRendering('th', '9 de marzo de 2026')).toBeUndefined()
  expect(applyFixedRendering('de', '9 de marzo de 2026')).toBe('9. März 2026')
  vi.unstubAllGlobals()
})

it('writes names in Chinese as they are written there', () => {
  expect(applyProperNameGlossary('La NASA espera', 'zh-cn', 'nasa 正在等待')).toBe(
    '美国国家航空航天局 正在等待',
  )
  expect(applyProperNameGlossary('Una canasta', 'zh-cn', 'Canasta')).toBe('Canasta')
})

it('lists every language once, by its Spanish name', () => {
  const languages = supportedLanguages()
  expect(languages).toHaveLength(134)
  expect(languages.slice(0, 3).map(({ name }) => name)).toEqual(['Afrikáans', 'Aimara', 'Akan'])
  expect(languages.filter(({ isSuggested }) => isSuggested).map(({ code }) => code)).toEqual(['en'])
  expect([isSupportedLanguage('ZH-CN'), isSupportedLanguage('pt-br')]).toEqual([true, false])
})
