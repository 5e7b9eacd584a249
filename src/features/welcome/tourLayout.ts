interface Screen {
  width: number
  height: number
  isTablet: boolean
  isLandscapeTablet: boolean
  /** How much larger the reader's letters are than usual. */
  growth: number
}

interface TourLayout {
  title: number
  description: number
  sideMargin: number
  /** Between the lower edge of the screen and the texts. */
  textBottom: number
  spaceUnderDots: number
  spaceUnderButtons: number
  buttonHeight: number
  /** Side by side, where the screen is too low for one over the other. */
  buttonsInRow: boolean
}

/** Lower screens show words and buttons beside the picture, or side by side. */
export const lowWelcome = 560

const gapBetweenButtons = 20
const dots = 10

/** Sizes of the tour. Its texts stand over its buttons on every screen, however low that is. */
export function tourLayout({ width, height, isTablet, isLandscapeTablet, growth }: Screen): TourLayout {
  const isLow = isTablet && height < lowWelcome
  // The longest word has to fit in a line, on an enlarged page and with large letters too.
  const largestTitle = Math.round(width / 9.6 / growth)
  if (isLow) {
    return {
      title: Math.min(26, largestTitle),
      description: 15,
      sideMargin: 40,
      textBottom: 112,
      spaceUnderDots: 10,
      spaceUnderButtons: 16,
      buttonHeight: 44,
      buttonsInRow: true,
    }
  }
  const buttonHeight = isTablet ? 66 : 44
  const spaceUnderButtons = isTablet ? 60 : 40
  const share = Math.round(height * (isTablet ? 0.35 : 0.32))
  const controls = spaceUnderButtons + buttonHeight * 2 + gapBetweenButtons + dots
  const room = share - controls - 16
  const spaceUnderDots = Math.max(15, Math.min(isLandscapeTablet ? 15 : 70, room))
  return {
    // It is large enough already: letters of twice the size must leave room for what follows.
    title: Math.min(isTablet ? Math.max(33, Math.round(50 / growth)) : 33, largestTitle),
    description: isTablet ? 19 : 15,
    sideMargin: isTablet ? Math.round(Math.min(150, width * 0.2) / growth) : 20,
    textBottom: Math.max(share, controls + spaceUnderDots + 16),
    spaceUnderDots,
    spaceUnderButtons,
    buttonHeight,
    buttonsInRow: false,
  }
}
