/** How much larger than usual the reader wants all letters. */
export const useLetterScale = () =>
  Number.parseFloat(getComputedStyle(document.documentElement).fontSize) / 16

/** A length that grows with the letters, for boxes that must hold words. */
export const letterLength = (length: number) => `${length / 16}rem` as unknown as number
