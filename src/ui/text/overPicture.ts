/** Keeps white words readable where a picture is as light as they are. */
export const overPicture = { textShadowColor: '#000000', textShadowRadius: 3 }
