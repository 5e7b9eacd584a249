import { reaction } from 'mobx'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { translatorAt } from './askTranslator'
import { keepFromTranslator } from './keepFromTranslator'
import { TranslationService } from './TranslationService'
import { type AskTranslator, Untranslatable } from './TranslatorLine'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

const shout: AskTranslator = async (_target, text) => text.toUpperCase()

function open(answer: AskTranslator = shout) {
  const ask = vi.fn(answer)
  const service = new TranslationService(ask)
  return { ask, service, asked: () => ask.mock.calls.map(([, text]) => text) }
}

const failing = async () => {
  throw new Error('timed out')
}

it('asks for what a page shows at once in one request, for equal texts once, and never again', async () => {
  const { service, asked } = open()
  const texts = ['Sube el café', 'Baja el dólar', 'Sube el café']
  const translate = () => Promise.all(texts.map((text) => service.translate('en', text)))
  expect(await translate()).toEqual(['SUBE EL CAFÉ', 'BAJA EL DÓLAR', 'SUBE EL CAFÉ'])
  await translate()
  expect(asked()).toEqual(['Sube el café\nBaja el dólar'])
  expect(service.lookupCached('en', 'Baja el dólar')).toBe('BAJA EL DÓLAR')
})

it.each([
  ['keeps the blanks around a text', '  Hola a todos ', '  HOLA A TODOS '],
  ['keeps empty lines', 'Una cosa\r\n\r\nOtra cosa', 'UNA COSA\n\nOTRA COSA'],
  ['reads written line breaks', 'Una cosa\\r\\nOtra cosa', 'UNA COSA\nOTRA COSA'],
  ['leaves one letter alone', 'a', 'a'],
  ['leaves prices and telephone numbers alone', '(601) 426-8000', '(601) 426-8000'],
  ['leaves addresses alone', 'https://kovarelo.example/a', 'https://kovarelo.example/a'],
])('%s', async (_what, text, expected) => {
  expect(await open().service.translate('en', text)).toBe(expected)
})

it('asks for the words before a name, and tells nobody the name', async () => {
  const { service, asked } = open()
  const texts = ['Autor: Ana Ríos', 'Autor: Blas Rojas', 'Foto: AFP']
  const translated = await Promise.all(texts.map((text) => service.translate('ja', text)))
  expect(translated).toEqual(['AUTOR: Ana Ríos', 'AUTOR: Blas Rojas', 'FOTO: AFP'])
  expect(asked()).toEqual(['Autor\nFoto'])
})

it('hears of nobody whom a server has named to a reader', async () => {
  const { service, asked } = open()
  const named = [
    'Ya la invitó Pedro Gómez.',
    'El documento 52000111 ya existe.',
    'Ya le escribimos a ana@a.co',
  ]
  const plain = 'Esta persona ya hace parte del Club Brisala.'
  const said = [...named, plain].map((text) => service.translate('en', keepFromTranslator(text)))
  expect(await Promise.all(said)).toEqual([...named, plain.toUpperCase()])
  const joined = keepFromTranslator('Ya participas en “Agua para Todos”.', 'Agua para Todos')
  expect(await service.translate('en', joined)).toBe(joined.toUpperCase())
  const told = `Error en autenticación: ${named[2]}`
  expect(await service.translate('en', told)).toBe(told)
  expect(asked()).toEqual([plain, joined])
})

it('asks once for a text that is told anew with every figure', async () => {
  const { service, asked } = open(async (_target, text) =>
    text === 'Hace 25 min' ? '۲۵ دقیقه پیش' : 'چند باتری',
  )
  const ages = [3, 12, 25].map((age) => service.translate('fa', `Hace ${age} min`))
  expect(await Promise.all(ages)).toEqual(['3 دقیقه پیش', '12 دقیقه پیش', '25 دقیقه پیش'])
  expect(service.lookupCached('fa', 'Hace 4 min')).toBe('4 دقیقه پیش')
  expect(await service.translate('fa', '3 audios')).toBe('3 audios')
  expect(asked()).toEqual(['Hace 25 min', '25 audios'])
})

it('asks text by text when the answer has other lines than the question', async () => {
  const { service, asked } = open(async (_target, text) => text.replace('\n', ' ').toUpperCase())
  const both = Promise.all(['Uno solo', 'Dos cosas'].map((text) => service.translate('en', text)))
  expect(await both).toEqual(['UNO SOLO', 'DOS COSAS'])
  expect(asked()).toEqual(['Uno solo\nDos cosas', 'Uno solo', 'Dos cosas'])
})

it('lets one text that nobody can translate spoil nothing but itself', async () => {
  const { service } = open(async (target, text, signal) => {
    if (text.includes('Malo')) throw new Untranslatable()
    return shout(target, text, signal)
  })
  const both = Promise.all(['Malo de veras', 'Bueno'].map((text) => service.translate('en', text)))
  expect(await both).toEqual(['Malo de veras', 'BUENO'])
  expect(service.remoteFallback).toBe(false)
})

it.each([
  [414, '', false],
  [200, '[null,null,"es"]', false],
  [200, '{}', true],
  [403, '', true],
  [429, '', true],
])('after status %i with "%s" the translator is left in peace: %s', async (status, body, isSuspended) => {
  vi.stubGlobal('fetch', async () => new Response(body, { status }))
  const service = new TranslationService(translatorAt('https://a.example'))
  const text = service.translate('en', 'Hola a todos')
  await vi.advanceTimersByTimeAsync(4_000)
  expect([await text, service.remoteFallback]).toEqual(['Hola a todos', isSuspended])
  // Only what nobody can translate is known from then on.
  expect(service.lookupCached('en', 'Hola a todos')).toBe(isSuspended ? undefined : 'Hola a todos')
  vi.unstubAllGlobals()
})

it('gives Spanish while the translator is gone, leaves it in peace, and comes back by itself', async () => {
  let isGone = true
  const { service, ask } = open(async (target, text, signal) =>
    isGone ? failing() : shout(target, text, signal),
  )
  const listener = vi.fn()
  reaction(() => service.remoteFallback, listener)
  const text = service.translate('en', 'Hola a todos')
  await vi.advanceTimersByTimeAsync(4_000)
  expect(await text).toBe('Hola a todos')
  expect(service.remoteFallback).toBe(true)
  const attempts = ask.mock.calls.length
  expect(await service.translate('en', 'Otra cosa')).toBe('Otra cosa')
  expect(ask).toHaveBeenCalledTimes(attempts)
  isGone = false
  await vi.advanceTimersByTimeAsync(20_000)
  expect(listener).toHaveBeenCalledTimes(2)
  expect(await service.translate('en', 'Hola a todos')).toBe('HOLA A TODOS')
})

it('a short failure costs nobody anything', async () => {
  let attempts = 0
  const { service } = open(async (target, text, signal) =>
    ++attempts < 3 ? failing() : shout(target, text, signal),
  )
  const text = service.translate('en', 'Hola a todos')
  await vi.advanceTimersByTimeAsync(2_000)
  expect(await text).toBe('HOLA A TODOS')
  expect(service.remoteFallback).toBe(false)
})

it('drops what was asked for in a language that the reader has left', async () => {
  const { service, ask } = open(
    (target, text, signal) =>
      new Promise((resolve, reject) => {
        if (target === 'fr') resolve(text.toUpperCase())
        signal.addEventListener('abort', () => reject(new Error('aborted')))
      }),
  )
  const left = [1, 2, 3].map((each) => service.translate('en', `Noticia larga ${each}`))
  await Promise.resolve()
  service.clearCaches()
  expect(await service.translate('fr', 'Noticia')).toBe('NOTICIA')
  expect(await Promise.all(left)).toEqual(['Noticia larga 1', 'Noticia larga 2', 'Noticia larga 3'])
  expect(ask).toHaveBeenCalledTimes(2)
  expect(service.remoteFallback).toBe(false)
})

it.each([
  ['<p>Hola <b>a todos</b>, 2026</p>', '<p>HOLA <b>A TODOS</b>, 2026</p>'],
  ['<p>Menos de &lt; 5 casos</p>', '<p>MENOS DE &lt; 5 CASOS</p>'],
  ['&lt;b&gt;Nuevo&lt;/b&gt; <i>aquí</i>', '<b>NUEVO</b> <i>AQUÍ</i>'],
  [
    '<p>&lt;a href=&quot;/hola?a=1&amp;amp;b=2&quot;&gt;Nuevo&lt;/a&gt;</p>',
    '<p><a href="/hola?a=1&amp;b=2">NUEVO</a></p>',
  ],
  ['<p>Ríos &amp; mares</p>', '<p>RÍOS &amp; MARES</p>'],
  ['<img src="/hola" alt="Un río" title="">Y nada más', '<img src="/hola" alt="UN RÍO" title="">Y NADA MÁS'],
  ['<p>Una frase\r\nen dos líneas</p>\n', '<p>UNA FRASE EN DOS LÍNEAS</p>\n'],
  ['<p>3 < 5 siempre', '<p>3 &lt; 5 SIEMPRE'],
  ['Escriba a &lt;cartas&gt; &amp; espere', 'ESCRIBA A &lt;CARTAS&gt; &amp; ESPERE'],
  ['Una frase\nen dos líneas', 'UNA FRASE EN DOS LÍNEAS'],
  ['<a title="Ver > más" href="/a">Más</a>', '<a title="VER &gt; MÁS" href="/a">MÁS</a>'],
  ['<!-- <p>Lo de ayer</p> ya no --><p>Hoy sí', '<!-- <p>Lo de ayer</p> ya no --><p>HOY SÍ'],
  ['<p title="abierto>Lo demás</p>', '<p title="abierto>LO DEMÁS</p>'],
])('translates what stands between the tags of %s', async (html, expected) => {
  const { service } = open()
  expect(await service.translateHtml('en', html)).toBe(expected)
  expect(service.lookupCachedHtml('en', html)).toBe(expected)
})

it('reads broken markup in one go', () => {
  vi.useRealTimers()
  const began = performance.now()
  void open().service.translateHtml('en', '<a '.repeat(50_000))
  expect(performance.now() - began).toBeLessThan(1_000)
})
