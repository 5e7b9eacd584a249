import { expect, it } from 'vitest'
import { errorReportProblem } from './errorReport'

const complete = { name: 'Ana', email: ' ana.rojas@correo.example ', message: 'Falta una tilde' }

it.each([
  [{}, undefined],
  [{ name: '', email: '', message: '' }, 'El mensaje es requerido'],
  [{ name: '' }, 'El nombre es requerido'],
  [{ email: ' ' }, 'El correo electrónico es requerido'],
  [{ email: 'ana..rojas@correo.example' }, 'Por favor ingrese un correo electrónico válido'],
])('%j: %s', (change, problem) => {
  expect(errorReportProblem({ ...complete, ...change })).toBe(problem)
})
