import { useSyncExternalStore } from 'react'

/** Letters are measured in `rem`: one is as wide as sixteen points at the browser's usual size. */
const usualRem = 16

let scale: number | undefined

const measure = () => Number.parseFloat(getComputedStyle(document.documentElement).fontSize) / usualRem || 1

/** Browsers tell of larger letters only by what grows with them. */
function subscribe(onChange: () => void) {
  const probe = document.createElement('div')
  probe.style.cssText = 'position:absolute;visibility:hidden;width:1rem;height:0'
  document.body.append(probe)
  const watcher = new ResizeObserver(() => {
    const now = measure()
    if (now === scale) return
    scale = now
    onChange()
  })
  watcher.observe(probe)
  return () => {
    watcher.disconnect()
    probe.remove()
  }
}

/** One watcher for all who ask. */
const listeners = new Set<() => void>()
let stop: (() => void) | undefined

function listen(listener: () => void) {
  listeners.add(listener)
  stop ??= subscribe(() => {
    for (const each of listeners) each()
  })
  return () => {
    listeners.delete(listener)
    if (listeners.size > 0) return
    stop?.()
    stop = undefined
  }
}

const current = () => {
  scale ??= measure()
  return scale
}

/** How much larger than usual the reader has asked the browser to write. */
export const useTextScale = () => useSyncExternalStore(listen, current, () => 1)
