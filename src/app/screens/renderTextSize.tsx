import { LatePiece } from './LatePiece'
import { lateScreens } from './lateScreens'

/** The sheet for the size of the letters, which belongs to the articles and is opened from the profile as well. */
export const renderTextSize = (isOpen: boolean, onClose: () => void) => (
  <LatePiece screen={lateScreens.textSize} given={{ isOpen, onClose }} />
)
