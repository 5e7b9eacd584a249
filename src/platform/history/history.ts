import type { AddressBar } from './AddressBar'
import { BrowserAddressBar } from './BrowserAddressBar'

export const history: AddressBar = new BrowserAddressBar(window)
