/** Texts that a reader wants to have without a connection. They stay until the app takes them away. */
export interface KeptFiles {
  read(name: string): Promise<string | undefined>
  /** False when the device has no room. */
  write(name: string, text: string): Promise<boolean>
  names(): Promise<string[]>
  remove(name: string): Promise<void>
  clear(): Promise<void>
}
