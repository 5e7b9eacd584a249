/** Browsers say by themselves what they can draw. Phones don't, and would get the same picture at half as much weight again. */
export const pictureHeaders = { Accept: 'image/webp,image/*,*/*;q=0.8' }
