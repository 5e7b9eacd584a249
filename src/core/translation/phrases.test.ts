import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { expect, it } from 'vitest'
import { lookupUiPhrase } from './fixedRenderings'

const source = join(import.meta.dirname, '../..')
const written = /'((?:[^'\\\n]|\\.)+)'|"([^"\n]+)"|>\s*([^<>{}]+?)\s*<\//g
/** How this app says that something didn't work, or isn't there. */
const ofFailure =
  /^(?:No (?:pudimos|se pudo|fue posible|logramos|encontramos|tenemos|hay)|Sin (?:conexión|datos)|Tuvimos|Lo sentimos|Ups|La (?:respuesta|solicitud|información que)|Error (?:al|en|técnico|procesando|verificando|obteniendo|consultando|cerrando)|Tu sesión|Volvió|Puede ser tu|Verifica tu|Esta (?:página|pregunta)|Se requiere|Seguimos|La página tarda|Puedes esperar|Estos los puedes) ?/

function textsOfFailure(): string[] {
  const files = readdirSync(source, { recursive: true, encoding: 'utf8' }).filter(
    (file) => /\.tsx?$/.test(file) && !/\.(?:test|text|page)\.tsx?$|diagnostics|analytics/.test(file),
  )
  return files.flatMap((file) => {
    const code = readFileSync(join(source, file), 'utf8').replace(/.*\blog\.debug\(.*/g, '')
    const texts = [...code.matchAll(written)].map(([, ...found]) => found.find((text) => text !== undefined)!)
    return texts.map((text) => text.replace(/\\n|\s+/g, ' ')).filter((text) => ofFailure.test(text))
  })
}

it('tells of failures in the reader’s language also where no translator can be asked', () => {
  const texts = textsOfFailure()
  expect(texts.length).toBeGreaterThan(100)
  for (const language of ['en', 'de', 'fr', 'it', 'pt'])
    expect(texts.filter((text) => lookupUiPhrase(text, language) === undefined)).toEqual([])
})
