const { existsSync, readdirSync, readFileSync } = require('node:fs')
const { join } = require('node:path')

const root = join(__dirname, '../../..')
const libraries = Object.keys(require(join(root, 'package.json')).dependencies)

/**
 * What the native sides in this build are called on one kind of phone, which functions they have and what those take:
 * `{ CookieManager: { clearByName: ['string', 'string', 'boolean?'] } }`. Read from the libraries' own sources, since
 * their types and their JavaScript only tell what they hope for. A function that the sources write in some other way
 * has no types here, and takes everything.
 */
module.exports = function readContracts(platform) {
  const folders = [
    ...libraries.map((name) => join(root, 'node_modules', name)),
    ...readdirSync(join(root, 'modules')).map((name) => join(root, 'modules', name)),
  ]
  return Object.assign(
    {},
    ...folders.flatMap((folder) => [...specsOf(folder), ...expoModulesOf(folder, platform)]),
  )
}

/**
 * Of views, what each of their properties takes: `{ RNCWebView: { decelerationRate: ['number?'] } }`, or the only words that
 * it knows: `['=push|pop?']`.
 */
function* viewsIn(folder) {
  for (const file of filesIn(folder, /NativeComponent\.[jt]sx?$/)) {
    const { modules } = parserFor(file).parseString(readFileSync(file, 'utf8'), file)
    for (const { components = {} } of Object.values(modules))
      for (const [name, { props }] of Object.entries(components))
        yield {
          [name]: Object.fromEntries(
            props.map(({ name, typeAnnotation: { type, options } }) => [
              name,
              [`${options ? `=${options.join('|')}` : kindOf(type)}?`],
            ]),
          ),
        }
  }
}

function* specsOf(folder) {
  const description = join(folder, 'package.json')
  const { codegenConfig } = existsSync(description) ? JSON.parse(readFileSync(description, 'utf8')) : {}
  for (const { jsSrcsDir } of codegenConfig?.libraries ?? (codegenConfig ? [codegenConfig] : [])) {
    yield* viewsIn(join(folder, jsSrcsDir))
    for (const file of filesIn(join(folder, jsSrcsDir), /(^|\/)Native\w+(?<!\.d)\.[jt]sx?$/)) {
      const source = readFileSync(file, 'utf8')
      if (!/TurboModuleRegistry\s*\.?\s*\.get/.test(source)) continue
      const { modules } = parserFor(file).parseString(source, file)
      for (const { moduleName, spec } of Object.values(modules))
        yield {
          [moduleName]: Object.fromEntries([
            ...spec.methods.map(({ name, typeAnnotation }) => [name, takenBy(typeAnnotation)]),
            ...spec.eventEmitters.map(({ name }) => [name, ['function']]),
          ]),
        }
    }
  }
}

function parserFor(file) {
  const parsers = '@react-native/codegen/lib/parsers'
  if (/\.tsx?$/.test(file)) return new (require(`${parsers}/typescript/parser`).TypeScriptParser)()
  return new (require(`${parsers}/flow/parser`).FlowParser)()
}

const takenBy = (method) =>
  (method.type === 'NullableTypeAnnotation' ? method.typeAnnotation : method).params.map(
    ({ optional, typeAnnotation: type }) => {
      const isOptional = optional || type.type === 'NullableTypeAnnotation'
      const { type: kind } = type.type === 'NullableTypeAnnotation' ? type.typeAnnotation : type
      return kindOf(kind) + (isOptional ? '?' : '')
    },
  )

function kindOf(type) {
  const plain = {
    String: 'string',
    Number: 'number',
    Double: 'number',
    Float: 'number',
    Int32: 'number',
    Boolean: 'boolean',
    Function: 'function',
    Array: 'array',
  }
  return plain[type.replace('TypeAnnotation', '')] ?? 'any'
}

/** Modules of Expo are described in Kotlin and in Swift, in nearly the same words. */
function* expoModulesOf(folder, platform) {
  const [place, ending] = platform === 'ios' ? ['ios', /\.swift$/] : ['android', /\.kt$/]
  for (const file of filesIn(join(folder, place), ending)) {
    const source = readFileSync(file, 'utf8')
    const [, written, constant] = /\n\s*Name\((?:"(\w+)"|(\w+))\)/.exec(source) ?? []
    const name = written ?? new RegExp(`val ${constant} = "(\\w+)"`).exec(source)?.[1]
    if (name) yield { [name]: functionsIn(withoutClasses(source)) }
    const [, marked] = /@ExpoModule\("(\w+)"\)/.exec(source) ?? []
    if (marked) yield { [marked]: markedFunctionsIn(source) }
  }
}

function functionsIn(definition) {
  const functions = {}
  const starts =
    /\b(?:Async)?Function(?:<[^(]*>)?\("(\w+)"\)(?: Coroutine)?(?:\s*\{([^{}\n]*?)(?:->|\bin\b))?/g
  for (const [, name, taken] of definition.matchAll(starts))
    functions[name] = taken === undefined ? null : typesIn(taken)
  return functions
}

/** Newer modules mark theirs: `@JS suspend fun digestAsync(…)`. */
function markedFunctionsIn(source) {
  const starts = /@JS(?:\([^)]*\))?\s+(?:\w+\s+)*func?\s+(\w+)\(([^)]*)\)/g
  return Object.fromEntries(
    [...source.matchAll(starts)].map(([, name, taken]) => [name, typesIn(taken.trim().replace(/,$/, ''))]),
  )
}

function typesIn(taken) {
  const plain = {
    String: 'string',
    Int: 'number',
    Long: 'number',
    Float: 'number',
    Double: 'number',
    Bool: 'boolean',
    Boolean: 'boolean',
  }
  return [...taken.replace(/\)\s*->.*/, '').matchAll(/\w+: ([\w.<>[\], ]+?\??)(?=\s*(?:,\s*\w+:|\)|$))/g)]
    .filter(([, type]) => type !== 'Promise')
    .map(([, type]) => (plain[type.replace('?', '')] ?? 'any') + (type.endsWith('?') ? '?' : ''))
}

/** What they say of the objects that a module makes: their functions aren't the module's. */
function withoutClasses(source) {
  let rest = source
  for (let start = rest.search(/\bClass\(/); start >= 0; start = rest.search(/\bClass\(/)) {
    let depth = 0
    let end = rest.indexOf('{', start)
    do {
      if (rest[end] === '{') depth++
      if (rest[end] === '}') depth--
      end++
    } while (depth > 0 && end < rest.length)
    rest = rest.slice(0, start) + rest.slice(end)
  }
  return rest
}

const filesIn = (folder, name) =>
  existsSync(folder)
    ? readdirSync(folder, { recursive: true })
        .filter((file) => name.test(file))
        .map((file) => join(folder, file))
    : []
