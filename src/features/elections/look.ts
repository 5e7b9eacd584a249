/** The ground of whatever speaks for the whole election, light or dark; white words stand on it. */
export const electionBlue = '#0B5891'

/** The country's flag, with the width of each colour. */
export const flag = [
  ['#FCD116', 2],
  ['#1D5FBF', 1],
  ['#CE1126', 1],
] as const
