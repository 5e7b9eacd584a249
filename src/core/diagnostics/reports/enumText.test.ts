import { expect, test } from 'vitest'
import { enumText } from './enumText'
import { ErrorOriginLayer } from './reportWords'

test.each([
  ['ErrorOriginLayer', ErrorOriginLayer, ErrorOriginLayer.nativeBridge, 'ErrorOriginLayer.nativeBridge'],
  ['_NotificationCenterTab', { unread: 1 }, 1, '_NotificationCenterTab.unread'],
  ['ErrorOriginLayer', ErrorOriginLayer, undefined, 'ErrorOriginLayer.undefined'],
])('a value of %s reads as its name in the code', (type, members, value, text) => {
  expect(enumText(type, members, value)).toBe(text)
})
