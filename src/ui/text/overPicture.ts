/** Keeps white words readable where a picture is as light as they are. */
export const overPicture = { textShadowColor: 'rgba(0, 0, 0, 0.8)', textShadowRadius: 4 }
