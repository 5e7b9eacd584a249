/** Something that whoever starts the newsroom can change: its message says all there is to say. */
export class Problem extends Error {}
