import { useEffect } from 'react'

/**
 * Browsers have no clock over the page. But an iPhone held sideways shows the ground of the whole beside it, at both edges:
 * next to what is dark, that is dark too.
 */
export function useDarkHead() {
  useEffect(() => {
    const ground = document.createElement('style')
    ground.textContent = 'body{background:#000!important}'
    document.head.append(ground)
    return () => ground.remove()
  }, [])
}
