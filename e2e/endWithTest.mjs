import { isMainThread } from 'node:worker_threads'

// A test that was ended by force can't close its newsroom: without anybody to write to it, it ends by itself.
if (isMainThread) process.stdin.on('end', () => process.exit()).resume()
