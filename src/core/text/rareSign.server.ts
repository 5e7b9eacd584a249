/** Nothing there knows them by itself either. */
export { rareSign } from './rareSign.native'
