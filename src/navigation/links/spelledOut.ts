const blanks = / /g
const withoutScheme = /^(?:\/\/|(?=www\.|(?:[a-z\d-]+\.)+[a-z]{2,}(?:[/?#]|$)))/i

/**
 * An address as browsers and phones take it. People leave out how a page comes, "//other.example" and "other.example/a", and
 * have blanks in the names of their files.
 */
export const spelledOut = (written: string): string =>
  written.trim().replace(blanks, '%20').replace(withoutScheme, 'https://')
