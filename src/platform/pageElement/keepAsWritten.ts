import { elementOf } from './elementOf'

/** For the `ref` of what a browser that translates the page must leave alone: codes, and people who would change their name. */
export const keepAsWritten = (view: unknown) => elementOf(view)?.setAttribute('translate', 'no')
