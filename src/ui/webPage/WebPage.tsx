import { createElement, useImperativeHandle, useLayoutEffect, useRef } from 'react'
import { answerCall } from './answerCall'
import { followDocuments } from './followDocuments'
import type { WebPageProps } from './WebPageProps'

const style = { border: 0, width: '100%', height: '100%' }
/** What others may do: all but lead the app's own window away. */
const sandbox = 'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox allow-presentation'

/**
 * Pages of the app's own origin get the scripts. Text is a page of no origin, with the scripts written into it.
 * Foreign pages are closed to us: they are only shown.
 */
export function WebPage(props: WebPageProps) {
  const { source, scripts = [], title } = props
  const frame = useRef<HTMLIFrameElement>(null)
  const latest = useRef(props)
  latest.current = props
  const address = 'address' in source ? new URL(source.address, location.href) : undefined
  const { href, origin = 'null' } = address ?? {}
  const isOwn = origin === location.origin
  const target = origin === 'null' ? '*' : origin
  useImperativeHandle(props.ref, () => ({
    send: (message) => frame.current?.contentWindow?.postMessage(message, target),
  }))

  // In the same task that brings the frame: its page may have something to say at once.
  useLayoutEffect(() => {
    const hear = async (event: MessageEvent) => {
      const page = frame.current?.contentWindow
      if (!page || event.source !== page || event.origin !== origin) return
      const answer = await answerCall(event.data, latest.current.handlers)
      if (answer) page.postMessage(answer, target)
      else latest.current.onMessage?.(event.data)
    }
    addEventListener('message', hear)
    return () => removeEventListener('message', hear)
  }, [origin, target])

  // biome-ignore lint/correctness/useExhaustiveDependencies: another address has another frame
  useLayoutEffect(() => (isOwn ? followDocuments(frame.current!, latest) : undefined), [isOwn, href])

  const content =
    'html' in source
      ? { srcDoc: withScripts(source.html, scripts), sandbox }
      : { src: href, sandbox: isOwn ? undefined : `${sandbox} allow-same-origin` }
  return createElement('iframe', {
    // Another address in the same frame would be a step for the browser's back button.
    key: href,
    ref: frame,
    title,
    style,
    allow: `${props.maySound ? 'autoplay; ' : ''}fullscreen; encrypted-media; picture-in-picture`,
    // The video platform shows nothing to pages that don't say who they are.
    referrerPolicy: 'strict-origin-when-cross-origin',
    onLoad: isOwn ? undefined : () => props.onLoad?.(),
    ...content,
  })
}

/** After the doctype: before it the page would be shown as those of the nineties. */
function withScripts(html: string, scripts: readonly string[]): string {
  const tags = scripts.map((script) => `<script>${script.replace(/<(?=\/script|!--)/gi, '\\x3c')}</script>`)
  const start = /^\s*(?:<!doctype[^>]*>)?\s*(?:<html[^>]*>)?\s*(?:<head[^>]*>)?/i.exec(html)?.[0] ?? ''
  return start + tags.join('') + html.slice(start.length)
}
