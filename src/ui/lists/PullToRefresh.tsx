import { createElement, type ReactNode, type RefObject, useEffect, useRef, useState } from 'react'
import { ActivityIndicator } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useTheme } from '@/ui/theme'

interface PullToRefreshProps {
  scroller: RefObject<HTMLElement | null>
  onRefresh: () => Promise<unknown>
  children: ReactNode
}

/** How far the finger pulls before letting go refreshes, and where the list rests meanwhile. */
const threshold = 72
const rest = 56

/** Browsers have no pull to refresh for a list of their own; this is ours, for touch screens. */
export function PullToRefresh({ scroller, onRefresh, children }: PullToRefreshProps) {
  const { roles } = useTheme()
  const moving = useRef<HTMLDivElement>(null)
  const sign = useRef<HTMLDivElement>(null)
  const [isRefreshing, setIsRefreshing] = useState(false)
  const refresh = useRef(onRefresh)
  refresh.current = onRefresh

  useEffect(() => {
    const list = scroller.current
    const content = moving.current
    if (!list || !content) return
    let start: Touch | undefined
    let isPull = false
    let pulled = 0
    let busy = false

    const place = (distance: number, animated: boolean) => {
      content.style.transition = animated ? 'transform 200ms ease-out' : ''
      content.style.transform = distance ? `translateY(${distance}px)` : ''
      if (!sign.current) return
      sign.current.style.opacity = `${Math.min(distance / rest, 1)}`
      sign.current.style.transform = `rotate(${distance * 3}deg)`
    }
    const onStart = (event: TouchEvent) => {
      // A second finger wants something else than to pull.
      if (start && pulled > 0) place(0, true)
      start = !busy && list.scrollTop <= 0 && event.touches.length === 1 ? event.touches[0] : undefined
      isPull = false
      pulled = 0
    }
    const onMove = (event: TouchEvent) => {
      if (!start) return
      const touch = event.touches[0]!
      const distance = touch.clientY - start.clientY
      if (!isPull) {
        // Whoever moves sideways turns pages, however crooked the finger goes.
        if (Math.abs(touch.clientX - start.clientX) > distance) {
          start = undefined
          return
        }
        isPull = true
        // What the finger rests on is let go of, as when a list scrolls.
        list.dispatchEvent(new Event('scroll'))
      }
      if (distance <= 0 || list.scrollTop > 0) {
        if (pulled) place(0, false)
        pulled = 0
        return
      }
      // The further it is pulled, the less it gives way.
      pulled = distance * 0.5
      event.preventDefault()
      place(Math.min(pulled, threshold * 1.5), false)
    }
    const onEnd = async () => {
      if (!start) return
      start = undefined
      if (pulled < threshold) return place(0, true)
      busy = true
      setIsRefreshing(true)
      place(rest, true)
      try {
        await refresh.current()
      } finally {
        busy = false
        setIsRefreshing(false)
        place(0, true)
      }
    }
    const off = new AbortController()
    const { signal } = off
    list.addEventListener('touchstart', onStart, { passive: true, signal })
    list.addEventListener('touchmove', onMove, { passive: false, signal })
    list.addEventListener('touchend', onEnd, { signal })
    list.addEventListener('touchcancel', onEnd, { signal })
    return () => off.abort()
  }, [scroller])

  const column = { flex: 1, minHeight: 0, display: 'flex', flexDirection: 'column' as const }
  return createElement(
    'div',
    { style: { ...column, position: 'relative', overflow: 'hidden' } },
    createElement(
      'div',
      {
        role: 'status',
        'aria-label': useTranslated(isRefreshing ? 'Actualizando' : undefined),
        style: {
          position: 'absolute',
          top: 16,
          left: 0,
          right: 0,
          display: 'flex',
          justifyContent: 'center',
        },
      },
      createElement(
        'div',
        { ref: sign, style: { opacity: 0 } },
        isRefreshing ? (
          <ActivityIndicator color={roles.accent} />
        ) : (
          <Icon name="refresh" size={22} color={roles.accent} />
        ),
      ),
    ),
    createElement('div', { ref: moving, style: column }, children),
  )
}
