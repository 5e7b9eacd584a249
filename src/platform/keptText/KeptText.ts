/**
 * One long text that the device keeps until it needs the room, apart from the small settings, which are read as a
 * whole at every start. It is there at once, or not at all.
 */
export interface KeptText {
  read(): string | undefined
  write(text: string): void
}
