/** Keeps white words readable where a picture is as light as they are. iOS draws no shadow without an offset. */
export const overPicture = {
  textShadowColor: '#000000',
  textShadowRadius: 3,
  textShadowOffset: { width: 0, height: 0 },
}
