import { tellApp } from '@/ui/webPage/page/callHandler'
import { whenReady } from '@/ui/webPage/page/whenReady'
import { elementHeight } from './elementHeight'

/** What the debate service reads from the page around it. */
export interface DebateSettings {
  shortname: string
  /** Lets its owner write; empty for everybody else. */
  remote_auth: string
  resource: { id: string; name: string; url?: string; title?: string }
  source: { source_url?: string; title?: string; published_date: string; publisher: string }
}

/** How the debate is doing. */
export interface DebateStatus {
  event: string
  childCount: number
  iframeCount: number
  htmlLength: number
  textLength: number
  containerHeight: number
}

/** Loads the service's script, and tells the app what becomes of it. */
export default function startDebate({
  script,
  settings,
}: {
  script: string
  settings: DebateSettings
}): void {
  Object.assign(window, { logora_config: settings })
  const container = () => document.getElementById('logora_comments')

  const emitStatus = (event: string) => {
    const box = container()
    const status: DebateStatus = {
      event,
      childCount: box?.childElementCount ?? 0,
      iframeCount: box?.querySelectorAll('iframe').length ?? 0,
      htmlLength: box?.innerHTML.length ?? 0,
      textLength: box?.textContent?.trim().length ?? 0,
      containerHeight: elementHeight(box),
    }
    tellApp('CommentsInlineStatus', status)
  }

  whenReady(() => {
    emitStatus('DOMContentLoaded')
    const service = Object.assign(document.createElement('script'), { async: true, src: script })
    service.onerror = () => emitStatus('comments_js_error')
    service.onload = () => {
      emitStatus('comments_js_loaded')
      const box = container()
      if (!box) return
      // The first words count; how tall it gets is measured elsewhere.
      const watcher = new MutationObserver(() => {
        emitStatus('container_mutation')
        if (box.childElementCount > 0) watcher.disconnect()
      })
      watcher.observe(box, { childList: true, subtree: true, characterData: true })
    }
    document.head.append(service)
  })
  addEventListener('load', () => emitStatus('window_load'))
  for (const seconds of [1, 3, 5]) setTimeout(() => emitStatus(`watchdog_${seconds}s`), seconds * 1000)
}
