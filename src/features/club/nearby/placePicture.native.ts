export const placePicture = require('../../../../public/club/lugar.png')
