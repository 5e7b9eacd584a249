import { plainLetters } from '@/core/text/plainLetters'

/** Lower-case, without accents, with single blanks. */
export function plainText(text: string | null | undefined): string {
  return plainLetters(text ?? '')
    .replace(/\s+/g, ' ')
    .trim()
}

/** What a button says, to the eye or to a screen reader. */
export function labelOf(element: Element): string {
  const { value } = element as HTMLInputElement
  return plainText([element.getAttribute('aria-label'), value, element.textContent].filter(Boolean).join(' '))
}

export const controls =
  'a,button,[role="button"],input[type="button"],input[type="submit"],input[type="reset"]'
