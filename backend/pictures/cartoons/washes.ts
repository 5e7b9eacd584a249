/** The cartoonist owns four little pans of colour. */
export const blue = '#8fb3bb'
export const ochre = '#e3b465'
export const brick = '#cf7d63'
export const green = '#a9b380'
