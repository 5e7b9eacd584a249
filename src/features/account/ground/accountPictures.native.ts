export const accountPictures = {
  upright: require('../../../../public/account/login_background.webp'),
  landscape: require('../../../../public/account/backgroundland.webp'),
}
