import { textOf } from './json'

/** A figure or an id as it is written: there 0 is a value like any other. */
export const figureOf = (value: unknown): string => (value === 0 ? '0' : textOf(value))
