import { keepInlineImages } from '../scripts/keepInlineImages.text'

/** Web views of phones can't save what a page has drawn itself. */
export const ownImages: string[] = [keepInlineImages()]
