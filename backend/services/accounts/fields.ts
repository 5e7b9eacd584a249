import { z } from 'zod'
import { shortestPassword } from '../../readers/secrets'

/** What readers write about themselves, and what they are told when it can't be right. */
export const email = z.email('Escribe un correo válido.').max(200)
export const name = z.string('Escribe tu nombre.').trim().min(1, 'Escribe tu nombre.').max(100)
export const password = z
  .string('Escribe una contraseña.')
  .min(shortestPassword, `La contraseña debe tener al menos ${shortestPassword} caracteres.`)
  .max(200, 'La contraseña es demasiado larga.')
export const phone = z.string().regex(/^[\d +-]{0,20}$/, 'Escribe un teléfono válido.')
export const phoneCode = z.string().regex(/^[\d+-]{0,5}$/, 'Escribe un indicativo válido.')
export const documentType = z.coerce.number().int().min(0).max(3, 'Tipo de documento desconocido.')
export const document = z
  .string()
  .trim()
  .regex(/^[\dA-Za-z]{0,20}$/, 'Escribe el documento sin puntos ni espacios.')
