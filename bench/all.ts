import './productionBuild'

import { measureArticleMemory } from './articleMemory'
import { measureClientOverhead } from './clientOverhead'
import { measureDecoding } from './decoding'
import { measureElectionMap } from './electionMap'
import { measureElectionNight } from './electionNight'
import { measureEmbedScroll } from './embedScroll'
import { measureFirstContent } from './firstContent'
import { measureFirstJavaScript } from './firstJavaScript'
import { measureHomeScroll } from './homeScroll'
import { measureLinkToHeadline } from './linkToHeadline'
import { measureLiveCoverage } from './liveCoverage'
import { measureShortVideos } from './shortVideos'

const line = (name: string, value: string) => console.log(`${name.padEnd(64)}${value}`)
const ms = (value: number) => `${value.toFixed(0)} ms`
const times = (value: number) => `${value.toFixed(2)} x`

async function main() {
  const script = await measureFirstJavaScript()
  line(
    'JavaScript loaded first',
    `${script.plain.toFixed(0)} kB (${script.gzip.toFixed(0)} gzip, ${script.brotli.toFixed(0)} brotli)`,
  )

  const content = await measureFirstContent()
  line('First headline, processor slowed 4 times', ms(content.app))
  line('  the same, returning reader', ms(content.returning))
  line('  plain page with the same content', ms(content.plain))
  line(
    '  app against plain page',
    `${times(content.app / content.plain)}, returning ${times(content.returning / content.plain)}`,
  )

  const link = await measureLinkToHeadline()
  line('From a link to the headline of its article, the same phone', ms(link.app))
  line('  plain page with the same article', ms(link.plain))
  line('  app against plain page', times(link.app / link.plain))

  const scroll = await measureHomeScroll()
  line('Whole front page scrolled, slowed 4 times: longest frame', ms(scroll.later.longest))
  line('  frames over 50 ms', `${scroll.later.slow} of ${scroll.later.count}`)
  line('  begun with the first headline: longest time without a new picture', ms(scroll.atOnce.longest))
  line('  frames over 50 ms', `${scroll.atOnce.slow} of ${scroll.atOnce.count}`)
  const { later, atOnce } = scroll.largestBlank
  line('  largest blank part of the screen', `${(later * 100).toFixed(0)} %, ${(atOnce * 100).toFixed(0)} %`)

  const videos = await measureShortVideos()
  line('20 swipes through short videos, slowed 4 times: longest frame', ms(videos.longestFrame))
  line('  frames over 50 ms', `${(videos.slowShare * 100).toFixed(1)} %`)
  line('  memory that 50 more videos cost', `${videos.growth.toFixed(1)} MB`)
  line('  players at once', String(videos.players))

  const embeds = await measureEmbedScroll()
  line('Article with twenty pieces of others scrolled: longest frame', ms(embeds.longestFrame))
  line('  frames over 50 ms', `${(embeds.slowShare * 100).toFixed(1)} %`)
  line('  pieces alive at once, at most', `${embeds.mostAlive}`)
  line(
    '  memory at the top, after all of them',
    `${embeds.memoryBefore.toFixed(1)} MB, ${embeds.memoryAfter.toFixed(1)} MB`,
  )

  const coverage = await measureLiveCoverage()
  line('Running coverage of 800 entries: laying out the page', ms(coverage.layout))
  line('  longest standstill', ms(coverage.longestStandstill))

  for (const [gesture, frames] of Object.entries(await measureElectionMap())) {
    line(`Map of the country ${gesture}, slowed 4 times: longest frame`, ms(frames.longestFrame))
    line('  frames that came late', `${(frames.lateShare * 100).toFixed(1)} %`)
    line(
      '  work on a frame, the middle one and one in twenty',
      `${frames.usual.toFixed(1)} ms, ${frames.dear.toFixed(1)} ms`,
    )
  }
  const night = await measureElectionNight()
  line(
    `Night of an election, ${night.readers} readers at once: the newsroom's work on one request`,
    ms(night.median),
  )
  line('  slowest answer, with all readers in one process', ms(night.slowest))
  line('  requests in two looks, failed', `${night.requests}, ${night.failed}`)

  const client = await measureClientOverhead()
  line('Request through our client against a bare fetch', times(client.uncachedRatio))
  line('  answered from memory', times(client.cachedRatio))

  const decoding = await measureDecoding()
  line('Reading a long article against JSON.parse', times(decoding.article))
  line('Reading the home feed against JSON.parse', times(decoding.home))

  const memory = await measureArticleMemory()
  line(
    'Memory after 10 articles, after 100',
    `${memory.after10.toFixed(1)} MB, ${memory.after100.toFixed(1)} MB`,
  )
}

main().catch((error) => {
  console.error(error)
  process.exit(1)
})
