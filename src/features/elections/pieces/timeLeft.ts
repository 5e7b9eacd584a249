import { days, hours, minutes } from '@/core/time/durations'

export interface TimeLeft {
  days: number
  hours: number
  minutes: number
}

export function timeLeft(until: number, now: number): TimeLeft {
  const left = Math.max(0, until - now)
  return {
    days: Math.floor(left / days),
    hours: Math.floor((left % days) / hours),
    minutes: Math.floor((left % hours) / minutes),
  }
}
