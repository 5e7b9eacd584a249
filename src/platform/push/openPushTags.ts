import type { DiagnosticsNotebook } from '../diagnosticsNotebook/DiagnosticsNotebook'
import type { PushTags } from './PushTags'

/** Browsers have no push service to choose them by tags: a developer sees what it would be told. */
export function openPushTags({ tags }: DiagnosticsNotebook): PushTags {
  return {
    isSubscribed: async () => true,
    add: async (added) => void Object.assign(tags, added),
    async remove(names) {
      for (const name of names) delete tags[name]
    },
    read: async () => ({ ...tags }),
  }
}
