/**
 * For what grows in a row that wraps, and needs so much of a line. It may not shrink: on phones the only one in a row that
 * grows and shrinks is held for as narrow as can be, and never gets a line of its own.
 */
export const growsFrom = (width: number) => ({ flexGrow: 1, width, maxWidth: '100%' }) as const
