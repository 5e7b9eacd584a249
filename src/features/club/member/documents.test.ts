import { expect, test } from 'vitest'
import {
  fittingDocument,
  joiningDocumentError,
  typeDocumentFromText,
  typeDocuments,
  validateClubDocument,
} from './documents'

const [ce, cc] = typeDocuments

test.each([
  ['', cc, 'El número de documento es requerido'],
  ['   ', cc, 'El número de documento debe contener solo números'],
  ['123', cc, 'La cédula de ciudadanía debe tener mínimo 4 caracteres'],
  ['12345678901', cc, 'La cédula de ciudadanía debe tener máximo 10 caracteres'],
  ['1234567890', cc, undefined],
  ['1234567', ce, 'La cédula de extranjería debe tener máximo 6 caracteres'],
  ['123456', undefined, 'Debe seleccionar un tipo de documento'],
])('whoever identifies with "%s" is told what is wrong', (text, type, error) => {
  expect(validateClubDocument(text, type)).toBe(error)
})

test.each([
  ['', cc, 'Por favor, completa los datos de tu documento.'],
  ['1234', undefined, 'Selecciona un tipo de documento.'],
  ['12.34', cc, 'Ingresa solo números, sin puntos ni espacios.'],
  ['123', cc, 'Revisa que el número de documento esté completo.'],
  ['123456', ce, undefined],
])('whoever joins with "%s" is told what is wrong', (text, type, error) => {
  expect(joiningDocumentError(text, type)).toBe(error)
})

test('a foreigner’s card is known by both of its numbers, and has six digits', () => {
  expect(typeDocumentFromText('{"id":2}')).toBe(ce)
  expect(typeDocumentFromText('')).toBeUndefined()
  expect(fittingDocument('52.000.111', ce)).toBe('520001')
})
