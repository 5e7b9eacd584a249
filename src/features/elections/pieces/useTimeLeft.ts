import { useEffect, useState } from 'react'
import { days, hours, minutes } from '@/core/time/durations'
import { useIsUncovered } from '@/navigation/RouterScope'

export function timeLeft(until: number, now: number) {
  const left = Math.max(0, until - now)
  return {
    days: Math.floor(left / days),
    hours: Math.floor((left % days) / hours),
    minutes: Math.floor((left % hours) / minutes),
  }
}

/** Told anew with every minute that is over, for as long as somebody sees it. */
export function useTimeLeft(date: Date) {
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
