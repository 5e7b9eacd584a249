import { expect, it } from 'vitest'
import { errorReportProblems } from './errorReport'

const complete = { name: 'Ana', email: ' ana.rojas@correo.example ', message: 'Falta una tilde' }

it.each([
  [{}, {}],
  [
    { name: '', message: '' },
    { name: 'El nombre es requerido', message: 'El mensaje es requerido' },
  ],
  [{ email: ' ' }, { email: 'El correo electrónico es requerido' }],
  [{ email: 'ana..rojas@correo.example' }, { email: 'Por favor ingrese un correo electrónico válido' }],
])('%j: %j', (change, problems) => {
  expect(errorReportProblems({ ...complete, ...change })).toEqual(problems)
})
