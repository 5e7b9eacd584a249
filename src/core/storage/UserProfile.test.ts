import { expect, test } from 'vitest'
import { userProfileFromJson } from './UserProfile'

test('whose account has numbers for texts, or texts for numbers, can sign in; anything else is no reader', () => {
  const json = {
    uid: 7,
    firstname: 'Ana',
    telefono: 3001234567,
    email: false,
    document_type_id: '1',
    document: 1010,
  }
  expect(userProfileFromJson(json)).toMatchObject({
    uid: '7',
    phone: '3001234567',
    documentTypeId: 1,
    document: '1010',
    email: '',
  })
  for (const odd of [{ uid: {} }, { document_type_id: 'cc' }])
    expect(() => userProfileFromJson(odd)).toThrow(TypeError)
})
