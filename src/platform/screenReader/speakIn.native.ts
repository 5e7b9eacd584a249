/** Phones read with the voice that their reader has chosen. */
export function speakIn(_: string) {}
