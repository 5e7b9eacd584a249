import { useEffect, useState } from 'react'
import { minutes } from '@/core/time/durations'
import { useIsUncovered } from '@/navigation/RouterScope'
import { type TimeLeft, timeLeft } from './timeLeft'

/** Told anew with every minute that is over, for as long as somebody sees it. */
export function useTimeLeft(date: Date): TimeLeft {
  const until = date.getTime()
  const isSeen = useIsUncovered()
  const [now, setNow] = useState(Date.now)
  useEffect(() => {
    if (!isSeen || until <= now) return
    // A phone that slept is told at once.
    const wait = now + ((until - now) % minutes) + 50 - Date.now()
    const timer = setTimeout(() => setNow(Date.now()), Math.max(wait, 0))
    return () => clearTimeout(timer)
  }, [until, now, isSeen])
  return timeLeft(until, now)
}
