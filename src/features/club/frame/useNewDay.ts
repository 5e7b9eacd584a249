import { useTimely } from '@/navigation/useTimely'

/** Draws what is on offer anew at midnight, when benefits end. */
export const useNewDay = () => useTimely(() => new Date().toDateString())
