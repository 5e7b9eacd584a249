import { isMainThread } from 'node:worker_threads'

/**
 * `node --import` this, with a pipe as input: whoever started the process may be ended by force, and can't end it then. The
 * pipe closes all the same.
 */
if (isMainThread) {
  process.stdin.on('end', () => process.kill(process.pid, 'SIGKILL')).resume()
  process.stdin.unref()
}

// The next ones have parents of their own.
const { NODE_OPTIONS } = process.env
if (NODE_OPTIONS) process.env.NODE_OPTIONS = NODE_OPTIONS.replace(`--import=${import.meta.url}`, '')
