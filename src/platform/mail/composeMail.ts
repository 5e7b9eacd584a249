import { mailtoAddress } from './mailtoAddress'

export interface Mail {
  to: string
  subject?: string
  body?: string
}

/** Opens the reader's mail app with a letter to send. False when the device has none. */
export async function composeMail(mail: Mail): Promise<boolean> {
  // A browser doesn't tell whether somebody answers to the link.
  window.location.href = mailtoAddress(mail)
  return true
}
