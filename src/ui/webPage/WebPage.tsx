import { createElement, useImperativeHandle, useLayoutEffect, useRef } from 'react'
import { useTheme } from '@/ui/theme'
import { answerCall } from './answerCall'
import { followDocuments } from './followDocuments'
import type { WebPageProps } from './WebPageProps'

const style = { border: 0, width: '100%', height: '100%', display: 'block' }
/** What others may do: all but lead the app's own window away. */
const sandbox = 'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox allow-presentation'

/** A text frame is closed to the app too: there it asks for the script to be run. */
const runOrders =
  "addEventListener('message',e=>{if(e.source===parent&&e.data&&typeof e.data.run=='string')(0,eval)(e.data.run)})"

/**
 * Pages of the app's own origin get the scripts. Text is a page of no origin, with the scripts written into it.
 * Foreign pages are closed to us: they are only shown.
 */
export function WebPage(props: WebPageProps) {
  const { source, scripts = [], title } = props
  const { isDark } = useTheme()
  const frame = useRef<HTMLIFrameElement>(null)
  const followed = useRef<ReturnType<typeof followDocuments>>(undefined)
  const latest = useRef(props)
  latest.current = props
  const address = 'address' in source ? new URL(source.address, location.href) : undefined
  const { href, origin = 'null' } = address ?? {}
  const isOwn = origin === location.origin
  const target = origin === 'null' ? '*' : origin
  const post = (message: unknown) => frame.current?.contentWindow?.postMessage(message, target)
  useImperativeHandle(props.ref, () => ({
    send: post,
    run(script) {
      if (isOwn) (frame.current?.contentWindow as (Window & typeof globalThis) | null)?.eval(script)
      else if (!address) post({ run: script })
    },
    open: (next, options) => followed.current?.open(next, options),
    goBack: () => followed.current?.goBack(),
  }))

  // In the same task that brings the frame: its page may have something to say at once.
  useLayoutEffect(() => {
    const hear = async (event: MessageEvent) => {
      const page = frame.current?.contentWindow
      if (!page || event.source !== page || event.origin !== origin) return
      const { handlers, mayCall, onMessage } = latest.current
      if (mayCall?.(origin) === false) return
      const answer = await answerCall(event.data, handlers)
      if (answer) page.postMessage(answer, target)
      else onMessage?.(event.data)
    }
    addEventListener('message', hear)
    return () => removeEventListener('message', hear)
  }, [origin, target])

  // biome-ignore lint/correctness/useExhaustiveDependencies: another address has another frame
  useLayoutEffect(() => {
    if (!isOwn) return
    followed.current = followDocuments(frame.current!, latest)
    return followed.current.stop
  }, [isOwn, href])

  const content =
    'html' in source
      ? { srcDoc: withScripts(source.html, [runOrders, ...scripts]), sandbox }
      : { src: href, sandbox: isOwn ? undefined : `${sandbox} allow-same-origin` }
  return createElement('iframe', {
    // Another address in the same frame would be a step for the browser's back button.
    key: href,
    ref: frame,
    title,
    // Pages that have a dark dress wear it with the app, not with the system.
    style: { ...style, colorScheme: isDark ? 'dark' : 'light' },
    allow: `${props.maySound ? 'autoplay; ' : ''}fullscreen; encrypted-media; picture-in-picture`,
    scrolling: props.isStill ? 'no' : undefined,
    // The video platform shows nothing to pages that don't say who they are.
    referrerPolicy: 'strict-origin-when-cross-origin',
    onLoad: isOwn
      ? undefined
      : () => {
          props.onReady?.()
          props.onLoad?.({ address: href ?? '', title: '', canGoBack: false })
        },
    ...content,
  })
}

/** After the doctype: before it the page would be shown as those of the nineties. */
function withScripts(html: string, scripts: readonly string[]): string {
  const tags = scripts.map((script) => `<script>${script.replace(/<(?=\/script|!--)/gi, '\\x3c')}</script>`)
  const start = /^\s*(?:<!doctype[^>]*>)?\s*(?:<html[^>]*>)?\s*(?:<head[^>]*>)?/i.exec(html)?.[0] ?? ''
  return start + tags.join('') + html.slice(start.length)
}
