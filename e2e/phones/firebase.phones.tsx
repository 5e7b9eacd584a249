import { waitFor } from '@testing-library/react-native'
import { firebase } from './native/firebase'
import { Phone } from './Phone'

test('a build that was made with the files of its project reports to it, and heeds what is published there', async () => {
  firebase.hasFiles = true
  firebase.published = { home_express_video: 'false', a_new_key: 'a new value' }
  const phone = await Phone.open()
  expect(firebase.events).toContain('app_open')
  const { config, errorReporter } = phone.services
  expect(config.getString('a_new_key')).toBe('a new value')
  await errorReporter.recordError(new Error('the tower fell over'))
  // Once, though the library would report by itself too.
  await waitFor(() => expect(firebase.crashes).toEqual(['the tower fell over']))
})
