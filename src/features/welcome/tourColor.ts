/** The dark navy of the tour, opaque or as a veil over its pictures. */
export const tourColor = (opacity = 1) => `rgba(0, 34, 65, ${opacity})`
