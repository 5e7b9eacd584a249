import { KeptHeights } from './KeptHeights'

export const heightsOfVisit = new KeptHeights()
