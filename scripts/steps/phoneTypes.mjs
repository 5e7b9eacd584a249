import { relative } from 'node:path'
import { Problem, root, run, StepFailed } from './run.mjs'

/**
 * Everything that the app loads on phones, checked without what only browsers and newer engines have. Scripts that the app
 * hands to web pages come along, because their callers know their types: those have a check of their own.
 */
export async function checkPhoneTypes() {
  const [found, pages] = await Promise.all([
    run('tsc', ['--project', 'tsconfig.phones.json', '--pretty', 'false']).catch((error) => {
      if (error instanceof StepFailed) return error.output
      throw error
    }),
    run('tsc', ['--project', 'tsconfig.pages.json', '--listFilesOnly']),
  ])
  const inPages = new Set(pages.split('\n').map((file) => relative(root, file.trim())))
  const faults = found
    .split('\n')
    .filter((line) => /^\S.*: error TS/.test(line) && !inPages.has(line.split('(')[0]))
  if (faults.length > 0) throw new Problem(faults.join('\n'))
}
