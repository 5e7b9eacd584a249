/** A picture that a page has drawn itself. */
export interface KeptPicture {
  name: string
  mimeType: string
  base64: string
}
