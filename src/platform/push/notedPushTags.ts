import type { DiagnosticsNotebook } from '../diagnosticsNotebook/DiagnosticsNotebook'
import type { PushTags } from './PushTags'

/** In browsers a developer sees what the push service is told, also where there is none. */
export function notedPushTags({ tags: noted }: DiagnosticsNotebook, told: PushTags | undefined): PushTags {
  return {
    isSubscribed: async () => told?.isSubscribed() ?? true,
    async add(tags) {
      Object.assign(noted, tags)
      await told?.add(tags)
    },
    async remove(names) {
      for (const name of names) delete noted[name]
      await told?.remove(names)
    },
    read: async () => told?.read() ?? { ...noted },
  }
}
