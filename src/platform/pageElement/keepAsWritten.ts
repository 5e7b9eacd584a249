import { elementOf } from './elementOf'

/** For the `ref` of what a browser that translates the page must leave alone. */
export const keepAsWritten = (view: unknown) => elementOf(view)?.setAttribute('translate', 'no')
