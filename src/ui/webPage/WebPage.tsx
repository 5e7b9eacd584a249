import { createElement, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useTheme } from '@/ui/theme'
import { answerCall } from './answerCall'
import { followDocuments } from './followDocuments'
import { frameRules, sandboxOf } from './frameRules'
import { noteTouch } from './noteTouch'
import { setStrangersAside } from './setStrangersAside'
import { useFrameLife } from './useFrameLife'
import type { WebPageProps } from './WebPageProps'
import { wakeScrolling } from './wakeScrolling'
import { watchWishes } from './watchWishes'

const style = { border: 0, width: '100%', height: '100%' }

/** A text frame is closed to the app too: there it asks for the script to be run, and is told of touches. */
const runOrders = `addEventListener('message',e=>{if(e.source===parent&&e.data&&typeof e.data.run=='string')(0,eval)(e.data.run)});
addEventListener('pointerdown',({clientX,clientY})=>parent.postMessage({touch:{clientX,clientY}},'*'),true)`

/**
 * Pages of the app's own origin get the scripts. Text is a page of no origin, with the scripts written into it.
 * Foreign pages are closed to us: they are only shown.
 */
export function WebPage(props: WebPageProps) {
  const life = useFrameLife(props.kind)
  const isGone = life === 'ends' || (life === 'alone' && !isReachable(props.source))
  return isGone ? null : <Frame {...props} life={life} />
}

const speakers = new WeakMap<MessageEventSource, HTMLIFrameElement>()

/** Whose page another frame is known to hold need not be looked at: a frame that has only begun pays for the look. */
function isFrom(source: MessageEventSource | null, frame: HTMLIFrameElement | null): boolean {
  if (!source || !frame) return false
  if (!speakers.has(source) && frame.contentWindow === source) speakers.set(source, frame)
  return speakers.get(source) === frame
}

/** Out of a page that is not at the app's own address nobody can take the strangers in it. */
const isReachable = (source: WebPageProps['source']) =>
  'address' in source && new URL(source.address, location.href).origin === location.origin

function Frame(props: WebPageProps & { life: ReturnType<typeof useFrameLife> }) {
  const { kind, source, scripts = [], life } = props
  const title = useTranslated(props.title)
  const { isDark } = useTheme()
  const frame = useRef<HTMLIFrameElement>(null)
  const followed = useRef<ReturnType<typeof followDocuments>>(undefined)
  const [isAtTap] = useState(() => watchWishes(() => document.activeElement === frame.current))
  const latest = useRef(props)
  latest.current = props
  const address = 'address' in source ? new URL(source.address, location.href) : undefined
  const { href, origin = 'null' } = address ?? {}
  const isHere = origin === location.origin
  /** Open to the app, as the app is to it. */
  const isOwn = isHere && kind === 'site'
  // At the app's own address others are shut in without any origin.
  const speaker = isHere && !isOwn ? 'null' : origin
  const target = speaker === 'null' ? '*' : speaker
  const post = (message: unknown) => frame.current?.contentWindow?.postMessage(message, target)
  useImperativeHandle(props.ref, () => ({
    send: post,
    run(script) {
      if (!address) return post({ run: script })
      // What the browser shows in place of a page that could not be reached is closed to us.
      const page = isOwn && frame.current?.contentDocument?.defaultView
      if (page) page.eval(script)
    },
    open: (next, options) => followed.current?.open(next, options),
    reload: () => followed.current?.reload(),
    goBack: () => followed.current?.goBack(),
    isAtTap,
  }))

  // In the same task that brings the frame: its page may have something to say at once.
  useLayoutEffect(() => {
    const hear = async (event: MessageEvent) => {
      if (event.origin !== speaker || !isFrom(event.source, frame.current)) return
      const page = frame.current!.contentWindow!
      if (event.data?.touch) return noteTouch(frame.current!, event.data.touch)
      const { handlers, mayCall, onMessage } = latest.current
      if (mayCall?.(speaker) === false) return
      const answer = frameRules[kind].calls ? await answerCall(event.data, handlers) : undefined
      if (answer) page.postMessage(answer, target)
      else onMessage?.(event.data)
    }
    addEventListener('message', hear)
    return () => removeEventListener('message', hear)
  }, [kind, speaker, target])

  // biome-ignore lint/correctness/useExhaustiveDependencies: another address has another frame
  useLayoutEffect(() => {
    if (!isOwn) return
    followed.current = followDocuments(frame.current!, latest)
    return followed.current.stop
  }, [isOwn, href])

  // biome-ignore lint/correctness/useExhaustiveDependencies: another address has another frame
  useEffect(() => wakeScrolling(frame.current!), [href])

  // biome-ignore lint/correctness/useExhaustiveDependencies: another address has another frame
  useLayoutEffect(
    () => (isOwn && life === 'alone' ? setStrangersAside(frame.current!) : undefined),
    [isOwn, href, life],
  )

  const content =
    'html' in source
      ? { srcDoc: withScripts(source.html, [runOrders, ...scripts]), sandbox: sandboxOf(kind, false) }
      : { src: href, sandbox: isOwn ? undefined : sandboxOf(kind, !isHere) }
  return createElement('iframe', {
    // Another address in the same frame would be a step for the browser's back button.
    key: href,
    ref: frame,
    title,
    inert: props.isAhead,
    // Pages that have a dark dress wear it with the app, not with the system.
    style: {
      ...style,
      display: life === 'sleeps' ? 'none' : 'block',
      colorScheme: isDark ? 'dark' : 'light',
    },
    // Safari finds no frame to be the one that is meant whose page has no origin.
    allow: `${props.maySound ? 'autoplay; ' : ''}fullscreen${speaker === 'null' ? ' *' : ''}; encrypted-media; picture-in-picture`,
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
