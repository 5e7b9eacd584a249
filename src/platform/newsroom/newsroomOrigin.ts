/** In a browser the newsroom that serves the app serves its content too. */
export function newsroomOrigin(): string {
  return location.origin
}
