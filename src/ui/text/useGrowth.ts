import { useTextScale } from '@/platform/textScale/useTextScale'

/**
 * How frames follow the size of letters that the reader has chosen:
 * - What can be as high as its words is: it has a `minHeight`, never a `height`.
 * - What needs a height, such as the pages of a pager and pictures with words on them, multiplies it by this growth.
 * - Bars and signs that can't grow keep their letters: `allowFontScaling={false}`.
 */
export const useGrowth = () => Math.max(1, useTextScale())
