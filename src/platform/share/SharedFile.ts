export interface SharedFile {
  /** Where the device keeps it. */
  address: string
  /** What it is called for the one who gets it: "informe.pdf". */
  name: string
  mimeType: string
  title: string
  /** Goes along on phones. */
  text?: string
}
