/**
 * How near a film is to the reader: before them, about to come and loaded for that, or so far away that its player has
 * nothing to load yet.
 */
export type PlayerSlot = 'active' | 'warm' | 'cold'
