import { KeptPlaces } from './KeptPlaces'

/** Phones never load the app anew under the reader's eyes. */
class PlacesOfVisit extends KeptPlaces {
  beforeReload(_keep: () => void): () => void {
    return () => {}
  }
}

export const placesOfVisit = new PlacesOfVisit()
