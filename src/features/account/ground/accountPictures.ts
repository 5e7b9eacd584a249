export const accountPictures = {
  upright: { uri: '/account/login_background.webp' },
  landscape: { uri: '/account/backgroundland.webp' },
}
