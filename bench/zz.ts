import './productionBuild'
import { measureArticleMemory } from './articleMemory'
import { measureDecoding } from './decoding'
async function main() { console.log(await measureArticleMemory()); console.log(await measureDecoding()); console.log(await measureDecoding()); process.exit(0) }
main()
