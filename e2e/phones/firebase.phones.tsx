import { act, waitFor } from '@testing-library/react-native'
import { ErrorDescriptor } from '@/core/diagnostics/reports/ErrorDescriptor'
import { firebase, project } from './native/firebase'
import { nativeSide } from './native/state'
import { Phone } from './Phone'

test('a build with the files of its project reports to it, and heeds what is published there', async () => {
  firebase.running.push(project)
  firebase.published = { app_update_dialog_title: 'Hay una nueva versión' }
  const { services } = await Phone.open()
  expect(nativeSide.counted).toContainEqual(expect.objectContaining({ name: 'app_open' }))
  expect(services.config.getString('app_update_dialog_title')).toBe('Hay una nueva versión')
  const descriptor = new ErrorDescriptor({
    feature: 'tower',
    action: 'stand',
    originLayer: 'app_data',
  })
  await act(() => services.errorReporter.recordError(new Error('The tower fell over'), descriptor))
  await waitFor(() => expect(firebase.crashes).toEqual([expect.stringContaining('The tower fell over')]))
})
