import { Linking } from 'react-native'
import type { Mail } from './composeMail'
import { mailtoAddress } from './mailtoAddress'

export type { Mail } from './composeMail'

export async function composeMail(mail: Mail): Promise<boolean> {
  try {
    await Linking.openURL(mailtoAddress(mail))
    return true
  } catch {
    return false
  }
}
