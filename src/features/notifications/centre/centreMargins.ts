/** Room at both sides of the centre and its settings. */
export const centreMargin = (width: number) => (width >= 900 ? 48 : width >= 600 ? 32 : 16)

/** On wide screens both stand in one column, margins included. */
export const centreWidth = 820
