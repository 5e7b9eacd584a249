/** Marks a place on the map. */
export const placePicture = { uri: '/club/lugar@3x.png' }
