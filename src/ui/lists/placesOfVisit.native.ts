import { KeptPlaces } from './KeptPlaces'

export const placesOfVisit = new KeptPlaces()
