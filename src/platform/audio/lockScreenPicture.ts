/** The site makes pictures in this size for all screens; a lock screen shows none wider. */
const widest = 720

/** A recording's picture for the system's own controls. The front page's would weigh three times as much. */
export const lockScreenPicture = (address: string): string =>
  address.replace(/\/image_(\d+)_(\d+)(?=\/uploads\/)/, (size, width, height) =>
    width > widest ? `/image_${widest}_${Math.round((height * widest) / width)}` : size,
  )
