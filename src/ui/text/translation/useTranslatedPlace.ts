import { useTranslated } from './useTranslated'

/** "1:05 de 3:20" in the reader's language. Both parts are put in afterwards: no translator sees them. */
export function useTranslatedPlace(): (place: string, whole: string) => string {
  const pattern = useTranslated('1 de 2')
  return (place, whole) => pattern.replace(/[12]/g, (part) => (part === '1' ? place : whole))
}
