import { readFile } from 'node:fs/promises'
import { createContext, runInContext } from 'node:vm'
import { Newsroom } from '../../Newsroom'

interface View {
  type: string
  props: { text?: string }
  children: View[]
}

/** A busy machine takes its time. */
const patience = 120_000

/**
 * Runs the bundle that a phone gets, as it is, in a context without anything that phones lack, until it shows the news of
 * the front page. Journeys run the same code, but translated for Node and with Node's own globals around it.
 */
async function openFrontPage(platform: string, bundle: string, newsroom: Newsroom) {
  const readContracts: (platform: string) => object = require('../native/contracts')
  const timers = new Set<NodeJS.Timeout>()
  const start = (timer: NodeJS.Timeout) => {
    timers.add(timer)
    return Number(timer)
  }
  const phone = createContext({
    setTimeout: (work: () => void, delay?: number) => start(setTimeout(work, delay)),
    setInterval: (work: () => void, delay?: number) => start(setInterval(work, delay)),
    setImmediate: (work: () => void) => start(setTimeout(work, 0)),
    clearTimeout: (timer?: number) => clearTimeout(timer),
    clearInterval: (timer?: number) => clearInterval(timer),
    // The phones' engine brings these, and nothing else from here on.
    atob,
    btoa,
    TextDecoder,
    TextEncoder,
  })
  let news = ''
  const answer = async (address: string) => {
    const { pathname, search } = new URL(address)
    const response = await fetch(newsroom.origin + pathname + search)
    const text = await response.text()
    if (pathname.endsWith('/feeds/home')) news = text
    return { status: response.status, address, headers: [...response.headers], text }
  }
  try {
    await new Promise<void>((resolve, reject) => {
      let shown: string[] = []
      const draw = (views: View[]) => {
        shown = views.flatMap(textsIn)
        if (shown.some((text) => text.length > 30 && news.includes(text))) resolve()
      }
      const giveUp = () => reject(new Error(`There is no news on ${platform}, only: ${shown.join(' | ')}`))
      start(setTimeout(giveUp, patience))
      const side = require.resolve('./phoneSide.js')
      Promise.all([readFile(side, 'utf8'), readFile(bundle, 'utf8')])
        .then(([phoneSide, code]) => {
          const moduleNames = Object.keys(readContracts(platform))
          const begin = runInContext(phoneSide, phone, { filename: side })({
            moduleNames,
            startLink: 'kovarelo://app/home',
            answer,
            draw,
            fail: reject,
          })
          runInContext(code, phone, { filename: bundle })
          begin()
        })
        .catch(reject)
    })
  } finally {
    timers.forEach(clearTimeout)
  }
}

const textsIn = ({ type, props, children }: View): string[] =>
  type === 'RCTRawText' && props.text ? [props.text] : children.flatMap(textsIn)

async function openAll(bundles: string[]) {
  const newsroom = await Newsroom.open()
  try {
    for (const bundle of bundles) await openFrontPage(/\/(android|ios)\//.exec(bundle)![1]!, bundle, newsroom)
  } finally {
    await newsroom.close()
  }
}

openAll(process.argv.slice(2)).then(
  // The app would go on for ever.
  () => process.exit(),
  (error) => {
    console.error(error)
    process.exit(1)
  },
)
