import type { Advertiser } from '../content/advertisers'

export const drawPoster = ({ ground, drawing }: Advertiser) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="500" viewBox="0 0 300 250"><rect width="300" height="250" fill="${ground}"/>${drawing}</svg>`
