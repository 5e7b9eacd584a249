export interface PictureAnswer {
  readonly status: number
  /** Where the picture came from in the end, after all redirects. */
  readonly finalUrl: string
}

/** Where the device keeps downloaded pictures. It keeps, finds and forgets them by their address. */
export interface PictureCache {
  /** Downloads a picture, so that it is there when a screen shows it. Fails when there was no answer. */
  download(url: string): Promise<PictureAnswer>
  empty(): Promise<void>
}
