/** Room at both sides of the centre and its settings. */
export const centreMargin = (width: number) => (width >= 900 ? 48 : width >= 600 ? 32 : 16)

/** On wide screens both stand in one column, margins included. */
export const centreWidth = 820

/** A phone held sideways keeps its room for what is listed. */
export const isLowWindow = (height: number) => height < 480
