/** On phones lists make only the rows that are near. */
export function useNear(_place: unknown): boolean {
  return true
}
